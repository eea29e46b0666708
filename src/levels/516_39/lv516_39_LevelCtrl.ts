import { type Node, TOUCH_END } from '../../engine';
import { FavourCtrl } from '../toolkit/families/sides/SidesCtrl';
import type { Line } from '../toolkit/lines';
import { Nodefadeanim, showOnly } from '../toolkit/motion';
import type { TokenItem } from '../toolkit/tokens';
import { lines } from './lines';

/** What each apprentice owns. */
const THINGS = 4;

/** By the number of the thing that has had a pill. */
const thanks = [
  lines.getsPhoenix,
  lines.getsFlyingSword,
  lines.getsDragon,
  lines.getsMonkey,
  lines.getsLingzhi,
  lines.getsFlyingBroom,
  lines.getsStar,
  lines.getsCloud,
] as const;

/** Eight pills for what two apprentices own: one makes a thing divine, a second one is too much of it. */
export class lv516_39_LevelCtrl extends FavourCtrl {
  /** Their master: "calm", "scolds", "asks", "waves", "forgotten" and "cries". */
  master!: Node;
  /** A furnace that nobody has emptied in time. */
  bang!: Node;

  protected readonly leftItems = THINGS;
  protected override readonly complaints = [lines.elderComplains, lines.youngerComplains] as const;
  protected readonly answers = [
    { less: lines.elderGotLess, more: lines.elderGotMore, even: lines.elderFlies },
    { less: lines.youngerGotLess, more: lines.youngerGotMore, even: lines.youngerFlies },
  ] as const;
  protected readonly calls = [lines.elderCalls, lines.youngerCalls] as const;

  private latest = 0;

  protected get thanks(): readonly [Line, Line] {
    const line = thanks[this.latest] as Line;
    return [line, line];
  }

  protected override start(): void {
    this.handOut();
    for (const button of this.Btns.children) button.once(TOUCH_END, this.forgive, this);
    this.bindButtons();
    this.gudiemove();
  }

  /** Nothing gets a second pill before everything on its side has had one. */
  protected opens(item: TokenItem): boolean {
    return item.statelv === (this.given[this.sideOf(item)] < THINGS ? 0 : 1);
  }

  protected override change(item: TokenItem): Promise<void> {
    this.latest = item.id;
    return super.change(item);
  }

  protected override allGiven(): void {
    super.allGiven();
    showOnly(this.master, 'asks');
  }

  protected override async refuse(hand: Node): Promise<void> {
    showOnly(this.master, 'scolds');
    this.rearm(this.forgive, 1.5);
    await super.refuse(hand);
  }

  private forgive(): void {
    showOnly(this.master, 'calm');
  }

  protected override async SccAnim(end: Node): Promise<void> {
    showOnly(this.roles[end === this.ends[0] ? 0 : 1], 'flies');
    showOnly(this.master, this.ends.some(({ active }) => active) ? 'forgotten' : 'waves');
    await super.SccAnim(end);
    for (const k of [2, 1]) void Nodefadeanim(end.child(k));
  }

  protected override onLost(): void {
    super.onLost();
    showOnly(this.master, 'cries');
  }

  protected tooLate(): void {
    this.bang.active = true;
    this.look('cross', 'cross');
  }
}
