import type { Look, Mood } from '../../../../art/people';
import type { Node, Picture } from '../../../../engine';
import { CENTRE, SwipeCtrl, type SwipeRound, type Way } from './SwipeCtrl';

export interface DressRound extends SwipeRound {
  /** The piece that changes: its right version is child 0, the wrong one child 1. */
  readonly piece?: string;
  readonly from?: Way;
}

/** Each round changes one piece of what she wears. What was wrong shows in the end. */
export abstract class DressCtrl extends SwipeCtrl<DressRound> {
  /** The right and the wrong picture of each round. */
  skin_1!: readonly Picture[];
  skin_2!: readonly Picture[];

  /** What the level makes of a choice before she has it on. */
  protected abstract judged(right: boolean): void;

  protected override onLoad(): void | Promise<void> {
    for (const mood of this.moods) {
      mood.active = false;
      this.shownode(mood, mood.children.length - 1);
    }
    return super.onLoad();
  }

  protected showOptions(): void {
    this.offerAnswer(this.skin_1[this.gamestep], this.skin_2[this.gamestep]);
  }

  protected async selectWc(): Promise<void> {
    const { piece, from } = this.round;
    const right = this.answer === this.rolePostype;
    if (!right) this.isfail = true;
    this.judged(right);
    if (piece && this.rolePostype !== CENTRE) {
      const version = right ? 0 : 1;
      if (/^make_?up$/.test(piece)) for (const mood of this.moods) this.shownode(mood, version);
      await this.dress(this.role.get(piece), version, from);
    }
    this.gamestep++;
    await this.next();
  }

  protected dress(piece: Node, version: number, from?: Way): Promise<void> {
    return this.changeskin(piece, version, from);
  }

  /** Her faces after a wrong and after a right choice: see `moodsIn`. */
  private get moods(): readonly [Node, Node] {
    return [this.role.get('face'), this.role.get('joy')];
  }

  /** She is glad for a while, or horrified. */
  protected react(right: boolean, seconds = 2): void {
    const [sorry, glad] = this.moods;
    sorry.active = !right;
    glad.active = right;
    this.rearm(this.calmDown, seconds);
  }

  private calmDown(): void {
    for (const mood of this.moods) mood.active = false;
  }

  protected override createrole(holder: Node): Node {
    const copy = super.createrole(holder);
    copy.get('joy').active = !this.isfail;
    return copy;
  }
}

/** Pieces of a `doll` for her moods: in the right make-up, in the wrong one, and as she came. */
export function moodsIn(makeUps: readonly [Look, Look], plain: Look = {}) {
  const faces = (mood: Mood) => ['head', { ...makeUps[0], mood }, { ...makeUps[1], mood }, { ...plain, mood }] as const;
  return { joy: faces('happy'), face: faces('sad') };
}
