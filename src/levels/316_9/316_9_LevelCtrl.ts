import { type Node, type Picture, type Sprite, tween } from '../../engine';
import { PileCtrl } from '../toolkit/families/PileCtrl';
import type { TokenItem } from '../toolkit/tokens';

/** A hamlet in ink, whose scholar cannot afford colours. Every ingot brings some. */
export class LevelCtrl_316_9 extends PileCtrl {
  /** The scholar's face while he is poor, and how it brightens with each ingot. */
  face!: Sprite;
  moods!: readonly Picture[];
  /** The same landscape in colours. */
  colours!: Node;
  party!: Node;

  protected override async start(): Promise<void> {
    await super.start();
    this.gudiemove();
  }

  protected override _triggerItem(item: TokenItem): Promise<void> {
    this.face.picture = this.moods[this.plan] as Picture;
    return super._triggerItem(item);
  }

  protected override celebrate(): void {
    this.colours.active = true;
    tween(this.colours).to(1.5, { opacity: 255 }).start();
    this.party.active = true;
  }
}
