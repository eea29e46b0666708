import { contains, type Node, type ScrollView, tween } from '../../engine';
import { PileCtrl } from '../toolkit/families/piles/PileCtrl';
import type { TokenItem } from '../toolkit/tokens';
import { lines } from './lines';

/** A hamlet in ink, whose scholar cannot afford colours. Every ingot brings some. */
export class LevelCtrl_316_9 extends PileCtrl {
  scrollView!: ScrollView;
  /** The landscape and the table once more, in colours. */
  colours!: readonly Node[];
  /** Looks poor, too, but takes no ingot. */
  table!: Node;
  party!: Node;

  protected override async start(): Promise<void> {
    await super.start();
    this.gudiemove();
  }

  /** How much of the colours shows, up to a half before the last ingot. */
  private bright = 0;

  protected override _triggerItem(item: TokenItem): Promise<void> {
    this.bright += 14;
    this.colour(this.bright, 0.8);
    return super._triggerItem(item);
  }

  protected override refuse(hand: Node): Promise<void> {
    if (contains(this.table.stageBox(), hand.toStage())) void this.playDialogs(lines.table);
    return super.refuse(hand);
  }

  private colour(opacity: number, seconds: number): void {
    for (const layer of this.colours) {
      layer.active = true;
      tween(layer).to(seconds, { opacity }).start();
    }
  }

  protected override celebrate(): void {
    // Before that, one sees what the last ingot has changed.
    this.scheduleOnce(() => this.scrollView.scrollTo({ x: 0.75 }, 0.8), 1.5);
    this.colour(255, 1.5);
    this.party.active = true;
  }
}
