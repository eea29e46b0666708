import { type Node, type ScrollView, tween } from '../../engine';
import { PileCtrl } from '../toolkit/families/PileCtrl';

/** A hamlet in ink, whose scholar cannot afford colours. Every ingot brings some. */
export class LevelCtrl_316_9 extends PileCtrl {
  scrollView!: ScrollView;
  /** The same landscape in colours. */
  colours!: Node;
  party!: Node;

  protected override async start(): Promise<void> {
    await super.start();
    this.gudiemove();
  }

  protected override celebrate(): void {
    this.scrollView.scrollTo({ x: 0.75 }, 0.8);
    this.colours.active = true;
    tween(this.colours).to(1.5, { opacity: 255 }).start();
    this.party.active = true;
  }
}
