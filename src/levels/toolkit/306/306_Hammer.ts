/*
 * Moves a hammer with the finger that took it last and, on release, strikes the first unbroken
 * item of `LevelCtrl_306.breakItemList` that it overlaps. After two blows the item breaks, and the
 * hammer returns to where it was on loading.
 */
import { Component, type Node, overlaps, type Point, TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch, tween } from '../../../engine';
import { AudioManager } from '../../../script/manager/AudioManager';
import { LevelCtrl_306 } from './306_LevelCtrl';

/** A hammer that the player drags onto things to break them open. */
export class Hammer_306 extends Component {
  /** From the finger. */
  offset: Point = { x: 0, y: 0 };
  private _originPos: Point = { x: 0, y: 0 };
  /** The one that took it last. */
  private finger = 0;

  protected override onLoad(): void {
    this._originPos = this.node.position;
    this.node.on(TOUCH_START, this.onStart, this);
    this.node.on(TOUCH_MOVE, this.onMove, this);
    this.node.on(TOUCH_END, this.onEnd, this);
  }

  private onStart({ finger }: Touch): void {
    this.finger = finger;
  }

  private onMove({ finger, location }: Touch): void {
    if (finger !== this.finger) return;
    const { x, y } = (this.node.parent as Node).fromStage(location);
    this.node.position = { x: x + this.offset.x, y: y + this.offset.y };
  }

  private async onEnd({ finger }: Touch): Promise<void> {
    if (finger !== this.finger) return;
    const { node } = this;
    // Compared on the stage, since hammer and item may have different parents.
    const hit = LevelCtrl_306.breakItemList.find((item) => !item.isBreak && overlaps(item.node.stageBox(), node.stageBox()));
    if (hit) {
      const knock = () => void AudioManager.playEffect('lv306_1_1');
      // A blow turns by 30 - 40 + 10 = 0 degrees, so the hammer ends at its old angle.
      await tween(node)
        .repeat(2, (blow) => blow.by(0.1, { angle: 30 }).call(knock).by(0.1, { angle: -40 }).by(0.1, { angle: 10 }))
        .run();
      hit.beBreak();
    }
    node.position = this._originPos;
    // `every` holds for an empty list too, so without `hit` a mere release could hide the hammer.
    if (hit && LevelCtrl_306.breakItemList.every(({ isBreak }) => isBreak)) node.active = false;
  }
}
