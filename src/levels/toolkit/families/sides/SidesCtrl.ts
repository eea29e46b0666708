import { onSoles } from '../../../../art/figure';
import { angerMark } from '../../../../art/marks';
import { picture } from '../../../../art/nodes';
import type { Mood, Person, PoseName } from '../../../../art/people';
import { beating } from '../../../../art/things/moving';
import { at, type Node, type NodeDef, type Place, TOUCH_END, tween } from '../../../../engine';
import { hop } from '../../../../script/common/signs';
import { errAnim } from '../../drag';
import { CLOSESETTIME, LevelCtrl } from '../../LevelCtrl';
import type { Line } from '../../lines';
import { breaction, jellyCurveanim, showOnly } from '../../motion';
import { choice, lookOf } from '../../scene';
import { LEFT, RIGHT, type Side } from '../../sides';
import { become, type TokenItem, tokenItems, tokens } from '../../tokens';

/** How the two look while things are handed out. */
const feelings = { glad: 'delighted', jealous: 'suspicious', cross: 'angry' } as const;
type Feeling = 'calm' | keyof typeof feelings;

/** Equal things are handed out to what two rivals own. Both say thanks for each, and both count. */
export abstract class SidesCtrl extends LevelCtrl {
  /** The stack of what is handed out. */
  target!: Node;
  breatheItems!: Node[];
  /** The two, made by `rival`. */
  roles!: readonly [left: Node, right: Node];

  /** How many things are the left one's; they come first. */
  protected abstract readonly leftItems: number;
  /** The lines in which the two say thanks. */
  protected abstract readonly thanks: readonly [left: Line, right: Line];
  /** The lines in which the two complain, in place of the other's thanks, once that one is two ahead. */
  protected readonly complaints: readonly [left: Line, right: Line] | null = null;
  /** The lines in which the two say how many tokens each thing takes. */
  protected readonly refusals: readonly [left: Line, right: Line] | null = null;
  protected readonly breath: number = 1.01;
  /** What each side has got. */
  protected readonly given: [left: number, right: number] = [0, 0];

  /** Whether a thing takes one more. */
  protected abstract opens(item: TokenItem): boolean;
  /** Once the thanks for the last one are over. */
  protected abstract allGiven(): unknown;

  /** Where things lie close together, the first in the list takes what is dropped. */
  protected handOut(items: readonly TokenItem[] = tokenItems(this), grow = 1.1): void {
    const opens = (item: TokenItem) => this.opens(item);
    tokens(this, this.target, { items, grow, opens, take: (item) => this.onItemEvent(item), miss: (hand) => this.refuse(hand) });
    for (const figure of this.breatheItems) breaction(figure, this.breath);
  }

  protected sideOf({ id }: TokenItem): Side {
    return id < this.leftItems ? LEFT : RIGHT;
  }

  private async onItemEvent(item: TokenItem): Promise<void> {
    const side = this.sideOf(item);
    this.given[side]++;
    void this.change(item);
    const isLast = this.given[LEFT] + this.given[RIGHT] === this.target.children.length;
    this.feel(side === LEFT ? 'glad' : 'jealous', side === LEFT ? 'jealous' : 'glad');
    const other = side === LEFT ? RIGHT : LEFT;
    const complaint = this.given[side] - this.given[other] < 2 ? null : this.complaints?.[other];
    await this.playDialog(complaint ?? this.thanks[side]);
    if (isLast) this.allGiven();
  }

  protected change(item: TokenItem): Promise<void> {
    return become(item);
  }

  protected async refuse(hand: Node): Promise<void> {
    this.feel('cross', 'cross');
    if (this.refusals) this.showDialog(this.refusals[hand.toStage().x < 0 ? LEFT : RIGHT]);
    await errAnim(this, hand);
  }

  private feel(left: Feeling, right: Feeling): void {
    this.look(left, right);
    this.scheduleOnce(this.calmDown, 2);
  }

  private calmDown(): void {
    this.look('calm', 'calm');
  }

  protected look(left: Feeling, right: Feeling): void {
    this.unschedule(this.calmDown);
    showOnly(this.roles[LEFT].get('plain/mood'), left);
    showOnly(this.roles[RIGHT].get('plain/mood'), right);
  }

  /** The left one speaks from bubbles 0 and 2, the right one from 1 and 3. */
  protected override mouthOf(bubble: number): Node | null {
    const look = this.roles[bubble % 2 === 0 ? LEFT : RIGHT].children.find(({ active }) => active);
    return look?.getChildByName('mouth') ?? null;
  }
}

/** The lines in which one of the two answers: after a fair share, after more than the other got, and after less. */
export interface Answers {
  readonly even: Line;
  readonly more: Line;
  readonly less: Line;
}

/** In the end both are asked for a favour in return, with a button for each. */
export abstract class FavourCtrl extends SidesCtrl {
  Btns!: Node;
  /** What each does after a fair share. */
  ends!: readonly [left: Node, right: Node];

  protected abstract readonly answers: readonly [left: Answers, right: Answers];
  /** The lines in which who has not been asked yet calls for it. */
  protected abstract readonly calls: readonly [left: Line, right: Line];
  /** Somebody has been asked. */
  private hasAsked = false;
  /** Answers that are over. */
  private Btncount = 0;

  protected bindButtons(): void {
    for (const side of [LEFT, RIGHT] as const) this.Btns.child(side).once(TOUCH_END, () => void this.gameEnd(side), this);
  }

  protected allGiven(): void {
    this.Btns.active = true;
  }

  private async gameEnd(side: Side): Promise<void> {
    this.node.emit(CLOSESETTIME);
    this.hasAsked = true;
    this.Btns.child(side).active = false;
    const other = side === LEFT ? RIGHT : LEFT;
    const more = this.given[side] - this.given[other];
    if (more === 0) await this.SccAnim(this.ends[side]);
    if (more > 0) {
      showOnly(this.roles[side], 'spoilt');
      void jellyCurveanim(this.roles[side].get('spoilt'));
    }
    if (more < 0) this.look(side === LEFT ? 'cross' : 'glad', side === LEFT ? 'glad' : 'cross');
    const answers = this.answers[side];
    await this.playDialog(more === 0 ? answers.even : more > 0 ? answers.more : answers.less);
    this.Btncount++;
    if (this.Btncount < 2) {
      const button = this.Btns.child(other);
      if (!button.active) return;
      hop(button);
      this.showDialog(this.calls[other]);
      return;
    }
    await this.wait(1);
    if (more === 0) this.onGameSucc();
    else this.onGameFail();
  }

  protected async SccAnim(end: Node): Promise<void> {
    end.active = true;
    end.scale = 1;
    await tween(end).to(0.2, { scale: 1.05 }).to(0.2, { scale: 1 }).run();
  }

  protected override onLost(): void {
    // The countdown stands as soon as somebody has been asked.
    if (this.hasAsked) return;
    for (const thing of [this.target, this.Btns]) thing.active = false;
    this.tooLate();
  }

  /** What the scene makes of a player who hands out too little in time. */
  protected abstract tooLate(): void;
}

/** One of the two: "plain", with a face for each feeling, and whatever becomes of them. */
export function rival(name: string, place: Place, who: Person, pose: PoseName, scale: number, calm: Mood, ...looks: NodeDef[]): NodeDef {
  const faces = Object.entries({ calm, ...feelings }).map(([feeling, mood]) =>
    picture(feeling, who.head(mood), {}, feeling === 'jealous' && picture('mark', angerMark(70), at(88, 116), beating())),
  );
  return choice(name, place, 0, lookOf('plain', who, [choice('mood', {}, 0, ...faces), pose], onSoles(scale)), ...looks);
}
