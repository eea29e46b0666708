import { type Point, tween } from '../../engine';
import { WhileEnabled } from './loops';

/** From which side a node comes in. */
const sides = {
  up: { x: 0, y: 1 },
  dowm: { x: 0, y: -1 },
  left: { x: -1, y: 0 },
  rigjt: { x: 1, y: 0 },
};

/** Slides its node in each time it is enabled. */
export class UIAni_move extends WhileEnabled {
  effectType: keyof typeof sides = 'left';
  distance = 400;
  time = 0.5;
  /** Where the node rests. */
  private Endpos: Point = { x: 0, y: 0 };

  protected override onLoad(): void {
    // A step later, when whatever aligns the node has placed it, and before the first slide takes it away.
    this.scheduleOnce(() => {
      this.Endpos = this.node.position;
    });
  }

  protected override onEnable(): void {
    this.scheduleOnce(this.animationIn);
  }

  animationIn(): void {
    const { x, y } = sides[this.effectType];
    this.node.x += x * this.distance;
    this.node.y += y * this.distance;
    tween(this.node).to(this.time, this.Endpos, { easing: 'backOut' }).start();
  }
}
