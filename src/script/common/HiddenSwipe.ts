import { icon } from '../../art/icon';
import { Component, Node, Particles, type Props, TOUCH_CANCEL, TOUCH_END, type Touch } from '../../engine';

/** How far a finger has to go, and how often. */
const FAR = 20;
const OFTEN = 5;

/** A fountain of sparks and stars. */
export const sparks: Props<Particles> = {
  pictures: [icon('sparkles'), icon('star'), icon('glowing-star')],
  count: 60,
  interval: 0.05,
  lifetime: 2,
  speed: 1300,
  spread: 60,
  size: 70,
};

/** Five quick swipes on its node, which nothing on the screen announces, set off an effect, once. */
export abstract class HiddenSwipe extends Component {
  protected swipes = 0;

  /** 1 counts swipes up, −1 swipes down. */
  protected abstract readonly direction: 1 | -1;
  protected abstract reward(): void;

  protected override start(): void {
    this.clickdragitemEvent(this.node);
    // The count begins anew every 3 s, whenever the first swipe was.
    this.schedule(() => {
      this.swipes = 0;
    }, 3);
  }

  clickdragitemEvent(node: Node): void {
    node.on(TOUCH_END, this.onSwipe, this);
    node.on(TOUCH_CANCEL, this.onSwipe, this);
  }

  private onSwipe({ location, startLocation, currentTarget }: Touch): void {
    if (this.direction * (location.y - startLocation.y) < FAR || ++this.swipes < OFTEN) return;
    currentTarget.off(TOUCH_END, this.onSwipe, this);
    currentTarget.off(TOUCH_CANCEL, this.onSwipe, this);
    this.reward();
  }

  /** Plays for ten seconds beside the node, also when that has gone by then. */
  protected play(effect: Props<Particles>): Node {
    const eff = new Node('eff');
    eff.addComponent(Object.assign(new Particles(), effect));
    this.node.parent?.addChild(eff);
    eff.after(10, () => eff.destroy());
    return eff;
  }
}
