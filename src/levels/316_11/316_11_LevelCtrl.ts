import { gameEvents, Label, type Node } from '../../engine';
import { FloatCount_316 } from '../toolkit/316/sys/316_FloatCount';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { PileCtrl } from '../toolkit/families/PileCtrl';
import { breaction, jellyCurveanim } from '../toolkit/motion';
import type { TokenItem } from '../toolkit/tokens';

/** The thing that is no thing, and speaks for himself. */
const HUSBAND = 10;

/** A worn flat under the roof, where a banknote does away with each worry. */
export class LevelCtrl_316_11 extends PileCtrl {
  count!: FloatCount_316;
  /** Shows what to do until the first note is spent. */
  guideNode!: Node;
  /** Wife and husband. */
  couple!: readonly Node[];
  /** Looks in at the window as soon as there is nothing left to mend. */
  landlord!: Node;
  party!: Node;

  // What stands in front comes first; wall and floor are behind everything.
  protected override readonly searchOrder = [4, 6, 5, 10, 9, 2, 3, 8, 7, 1];

  protected override onLoad(): void {
    super.onLoad();
    for (const person of this.couple) breaction(person, 1.01, { rest: person.scaleY });
    this.count.on(FloatCount_316.EventType.FLOAT_SHOW, this._onFloatShow, this);
  }

  protected override async start(): Promise<void> {
    this.count.init(this.searchOrder.length);
    await super.start();
    this.guideNode.active = true;
  }

  protected override _triggerItem(item: TokenItem): Promise<void> {
    this.guideNode.active = false;
    void this.count.showFloat(1);
    // One speaks at a time.
    gameEvents.emit(DialogSys.EventType.HIDE_DIALOG_IMMED, item.id + 1 === HUSBAND ? 0 : 1);
    const told = super._triggerItem(item);
    if (item.effectType === 'jellyCurve') void jellyCurveanim(item.node.get('rich'), 1);
    return told;
  }

  private _onFloatShow(float: Node, amount: number): void {
    const label = float.getComponent(Label);
    if (label) label.text = `+${amount}`;
  }

  protected override celebrate(): void {
    this.party.active = true;
    this.landlord.after(0.8, () => void jellyCurveanim(this.landlord));
  }
}
