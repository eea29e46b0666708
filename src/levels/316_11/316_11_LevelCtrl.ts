import { gameEvents, type Node } from '../../engine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { PileCtrl } from '../toolkit/families/piles/PileCtrl';
import { breaction, jellyCurveanim } from '../toolkit/motion';
import type { TokenItem } from '../toolkit/tokens';

/** The number of the husband among the things. He speaks from his own bubble. */
const HUSBAND = 10;

/** A worn flat under the roof, where a banknote does away with each worry. */
export class LevelCtrl_316_11 extends PileCtrl {
  /** Shows what to do until the first note is spent. */
  guideNode!: Node;
  /** Wife and husband. */
  couple!: readonly Node[];
  /** Looks in at the window as soon as there is nothing left to mend. */
  landlord!: Node;
  /** What he says, in front of the money that falls. */
  verdict!: Node;
  party!: Node;

  // What stands in front comes first; wall and floor are behind everything.
  protected override readonly searchOrder = [4, 6, 5, 10, 9, 2, 3, 8, 7, 1];

  protected override onLoad(): void {
    super.onLoad();
    for (const person of this.couple) breaction(person, 1.01, { rest: person.scaleY });
  }

  protected override async start(): Promise<void> {
    await super.start();
    this.guideNode.active = true;
  }

  protected override _triggerItem(item: TokenItem): Promise<void> {
    this.guideNode.active = false;
    // One speaks at a time.
    gameEvents.emit(DialogSys.EventType.HIDE_DIALOG_IMMED, item.id + 1 === HUSBAND ? 0 : 1);
    const told = super._triggerItem(item);
    if (item.effectType === 'jellyCurve') void jellyCurveanim(item.node.get('rich'), 1);
    return told;
  }

  protected override celebrate(): void {
    this.party.active = true;
    const { landlord, verdict } = this;
    landlord.after(0.8, () => {
      verdict.x = (verdict.parent as Node).pointOf(landlord).x;
      for (const each of [landlord, verdict]) void jellyCurveanim(each);
    });
  }
}
