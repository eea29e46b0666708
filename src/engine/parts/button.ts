import { Component } from '../component';
import type { Node } from '../node';
import { TOUCH_CANCEL, TOUCH_END, TOUCH_START, type Touch } from '../touch';
import { stopTweens, tween } from '../tween';

/** What a template names to be called: a member of a component, with a text of its own. */
export interface Handler {
  readonly target: Component;
  readonly method: string;
  readonly data?: string;
}

export const callHandlers = (handlers: readonly Handler[], ...args: readonly unknown[]): void => {
  for (const { target, method, data } of handlers) {
    const member = (target as unknown as Record<string, unknown>)[method];
    if (typeof member === 'function') member.call(target, ...args, data);
    else console.warn(`"${method}" is no member of ${target.constructor.name}`);
  }
};

/** Sinks while it is pressed. A click is a touch that ends inside; raw listeners on the node hear the touch in any case. */
export class Button extends Component {
  interactable = true;
  /** Scale while pressed, as a share of the scale at rest; 1 leaves the node alone. */
  pressedScale = 0.92;
  clicked: readonly Handler[] = [];
  private pressed = false;
  /** The scale at rest, kept until the button is back at it. */
  private rest: { readonly x: number; readonly y: number } | null = null;

  protected override onLoad(): void {
    const how = { fixed: true };
    this.node.events.on(TOUCH_START, this.onPress, this, how);
    this.node.events.on(TOUCH_END, this.onRelease, this, how);
    this.node.events.on(TOUCH_CANCEL, this.onRelease, this, how);
  }

  protected override onDisable(): void {
    this.pressed = false;
    if (!this.rest) return;
    stopTweens(this.node, PRESS);
    this.node.scaleX = this.rest.x;
    this.node.scaleY = this.rest.y;
    this.rest = null;
  }

  private onPress(): void {
    if (!this.running || !this.interactable || this.pressedScale === 1) return;
    this.pressed = true;
    this.rest ??= { x: this.node.scaleX, y: this.node.scaleY };
    this.scaleTo(this.rest, this.pressedScale);
  }

  private onRelease(touch: Touch): void {
    if (this.pressed && this.rest) this.scaleTo(this.rest, 1);
    this.pressed = false;
    if (touch.type === TOUCH_END && this.running && this.interactable) callHandlers(this.clicked, touch);
  }

  private scaleTo({ x, y }: { readonly x: number; readonly y: number }, share: number): void {
    stopTweens(this.node, PRESS);
    tween<Node>(this.node)
      .to(0.08, { scaleX: x * share, scaleY: y * share })
      .call(() => {
        if (!this.pressed) this.rest = null;
      })
      .tagged(PRESS)
      .start();
  }
}

const PRESS = 'press';
