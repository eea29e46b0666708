import { Component } from '../component';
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

/** Shows a little smaller while it is pressed. A click is a touch that ends inside; raw listeners on the node hear the touch in any case. */
export class Button extends Component {
  interactable = true;
  /** The share of its size at which it shows while it is pressed; 1 leaves it alone. */
  pressedScale = 0.92;
  clicked: readonly Handler[] = [];

  get squeeze(): number {
    return this.node.squeeze;
  }
  set squeeze(value: number) {
    this.node.squeeze = value;
  }

  protected override onLoad(): void {
    const how = { fixed: true };
    this.node.events.on(TOUCH_START, this.onPress, this, how);
    this.node.events.on(TOUCH_END, this.onRelease, this, how);
    this.node.events.on(TOUCH_CANCEL, this.onRelease, this, how);
  }

  protected override onDisable(): void {
    stopTweens(this);
    this.squeeze = 1;
  }

  private onPress(): void {
    if (this.running && this.interactable) this.squeezeTo(this.pressedScale);
  }

  private onRelease(touch: Touch): void {
    this.squeezeTo(1);
    if (touch.type === TOUCH_END && this.running && this.interactable) callHandlers(this.clicked, touch);
  }

  /** A tween of the button, not of its node: `stopTweens(node)` leaves it alone. */
  private squeezeTo(squeeze: number): void {
    stopTweens(this);
    if (squeeze !== this.squeeze) tween<Button>(this).to(0.08, { squeeze }).start();
  }
}
