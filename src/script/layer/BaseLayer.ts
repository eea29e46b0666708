import { Component, type Node, type Point, stage, stopTweens, type Touch, tween } from '../../engine';
import { onTap } from '../common/onTap';

export type AnimationState = 'moveTo' | 'scaleTo';

const ANIMATION = 'layer';

/** Seconds that a body stands at scale 0 before it grows: so its pictures are drawn for its full size. */
const BEFORE_GROWING = 0.05;

/** What popups and list screens share: a body that comes and goes. */
export abstract class BaseLayer extends Component {
  /** The panel that the animations move or scale, if not the whole node; it rests where the template puts it. */
  animationNode: Node | null = null;
  animationState: AnimationState = 'moveTo';
  private rest: (Point & { readonly scale: number }) | null = null;
  private closing = false;
  /** On its way out for good. */
  private ending = false;

  protected setAnimationState(state: AnimationState): void {
    this.animationState = state;
  }

  protected getAnimationState(): AnimationState {
    return this.animationState;
  }

  /** Whether the layer still answers: false from the moment it begins to leave. */
  get isOpen(): boolean {
    return !this.closing && !this.destroyed;
  }

  protected override onEnable(): void {
    this.animationIn();
  }

  /** Binds a button of the layer. One that is leaving answers no taps, not even those that had begun before. */
  protected onTap(button: Node, answer: (touch: Touch) => void): void {
    onTap(button, this, (touch) => {
      if (this.isOpen) answer.call(this, touch);
    });
  }

  /** Showing a layer also ends an exit that is still running, unless it leaves for good. */
  animationIn(): void {
    if (this.ending) return;
    const { body, rest } = this.settle();
    this.closing = false;
    if (this.animationState === 'moveTo') {
      body.y = rest.y + stage.height;
      tween(body).to(0.3, { y: rest.y }, { easing: 'backOut' }).tagged(ANIMATION).start();
    } else {
      body.scale = 0;
      tween(body).wait(BEFORE_GROWING).to(0.3, { scale: rest.scale }, { easing: 'backOut' }).tagged(ANIMATION).start();
    }
  }

  /** Leaves and destroys the layer's node; the caller goes on at once. */
  animationOut(): void {
    this.exit(() => this.node.destroy());
    this.ending = true;
  }

  /** Leaves and keeps the node for the next time. */
  animationOutActive(): void {
    this.exit(() => {
      this.node.active = false;
      this.settle();
    });
  }

  private exit(gone: () => void): void {
    if (this.closing) return;
    const { body, rest } = this.settle();
    this.closing = true;
    const away = this.animationState === 'moveTo' ? { y: rest.y + stage.height } : { scale: 0 };
    tween(body).to(0.2, away, { easing: 'quadIn' }).call(gone).tagged(ANIMATION).start();
  }

  /** Ends whatever runs and puts the body where it belongs. */
  private settle(): { body: Node; rest: Point & { readonly scale: number } } {
    const body = this.animationNode ?? this.node;
    stopTweens(body, ANIMATION);
    const rest = this.rest ?? { x: body.x, y: body.y, scale: body.scale };
    this.rest = rest;
    body.position = rest;
    body.scale = rest.scale;
    return { body, rest };
  }
}
