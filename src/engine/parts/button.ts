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

const PRESS = 'press';

type Scales = Pick<Node, 'scaleX' | 'scaleY'>;

/**
 * Sinks while it is pressed, and comes back to the scale that it was loaded with. A click is a touch that ends inside; raw
 * listeners on the node hear the touch in any case.
 */
export class Button extends Component {
  interactable = true;
  /** Scale while pressed, as a share of the scale at rest; 1 leaves the node alone. */
  pressedScale = 0.92;
  clicked: readonly Handler[] = [];
  private pressed = false;
  /** The scale at rest. It is taken once: a button may be pressed while it grows or breathes. */
  private rest!: Scales;

  protected override onLoad(): void {
    const { scaleX, scaleY } = this.node;
    this.rest = { scaleX, scaleY };
    const how = { fixed: true };
    this.node.events.on(TOUCH_START, this.onPress, this, how);
    this.node.events.on(TOUCH_END, this.onRelease, this, how);
    this.node.events.on(TOUCH_CANCEL, this.onRelease, this, how);
  }

  protected override onDisable(): void {
    if (this.pressed) this.stand();
  }

  private get sunk(): Scales {
    return { scaleX: this.rest.scaleX * this.pressedScale, scaleY: this.rest.scaleY * this.pressedScale };
  }

  /** Back to the scale at rest, at once. */
  private stand(): void {
    this.pressed = false;
    stopTweens(this.node, PRESS);
    Object.assign(this.node, this.rest);
  }

  private onPress(): void {
    // What has grown from nothing has no scale at rest to sink from.
    if (!this.running || !this.interactable || this.pressedScale === 1 || this.rest.scaleX === 0) return;
    this.pressed = true;
    stopTweens(this.node, PRESS);
    tween<Node>(this.node).to(0.08, this.sunk).tagged(PRESS).start();
  }

  /** Whoever hears the touch after the button finds it at rest; what shows comes up more slowly. */
  private onRelease(touch: Touch): void {
    if (this.pressed) {
      this.stand();
      tween<Node>(this.node).set(this.sunk).to(0.08, this.rest).tagged(PRESS).start();
    }
    if (touch.type === TOUCH_END && this.running && this.interactable) callHandlers(this.clicked, touch);
  }
}
