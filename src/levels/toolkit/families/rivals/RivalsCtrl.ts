import { type Node, overlaps, type Picture } from '../../../../engine';
import { drag, errAnim, nodAnim } from '../../drag';
import type { Line } from '../../lines';
import { breaction, jellyCurveanim, Nodefadeanim, playanim, showOnly, showSplash } from '../../motion';
import { LEFT, RIGHT, type Side } from '../../sides';
import { offerItem, throwAway } from '../../sorting';
import { PairCtrl } from '../pairs/PairCtrl';

export interface Reaction {
  readonly line: Line;
  readonly mood?: string;
  /** Comes before the words. */
  readonly change?: () => unknown;
  /** Comes while they are read. */
  readonly meanwhile?: () => unknown;
  /** The date is spoilt, though nobody notices yet. */
  readonly trap?: true;
  /** It is not even tried on, which spoils the date too. */
  readonly thrown?: true;
}

/** As many things lie in the scene; the others come one by one. */
const AT_HAND = 4;

/** Two who fight all day dress up for a date in the evening. Neither knows that it is with the other. */
export abstract class RivalsCtrl extends PairCtrl {
  /** Their working day. */
  startScene!: Node;
  /** Puts on whatever is thrown away: a child for each such thing, by its number. */
  catcher!: Node;
  /** Where they meet: the "couple", with a place for each, and in "cg" what becomes of it. */
  end!: Node;
  /** What the two see if they are never ready. */
  late!: Node;

  /** What is of no use before something else has been given. */
  private readonly closed = new Set([1, 3]);
  private readonly feelings: [left: number, right: number] = [0, 0];

  /** Who takes each thing, and what comes of it. */
  protected abstract readonly reactions: readonly { readonly [side in Side]?: Reaction }[];
  /** Where a thing counts as given. */
  protected abstract readonly targets: readonly [left: Node, right: Node];
  /** The last words of their working day. */
  protected abstract readonly opening: readonly Line[];
  /** What they say to each other's things. */
  protected abstract readonly refusals: readonly [left: Line, right: Line];
  /** When they meet: if all is well, and if not. */
  protected abstract readonly joy: readonly Line[];
  protected abstract readonly horror: readonly Line[];
  /** Things that are not offered in their own size. */
  protected readonly sizes: Readonly<Record<number, number>> = {};
  /** How far a thing turns that he, or she, throws away. */
  protected readonly spins: readonly [left: number, right: number] = [360, 360];
  /** Seconds between the last word and the first blow. */
  protected readonly pause: number = 0;

  protected override async start(): Promise<void> {
    this.startScene.active = true;
    breaction(this.startScene.get('role1'));
    breaction(this.startScene.get('role2'));
    for (const line of this.opening) await this.playDialog(line);
    await showSplash(this);
    this.startScene.active = false;
    for (const role of this.people) breaction(role);
    for (let id = 0; id < AT_HAND; id++) this.dragitemEvent(this.sceneOf(id < 2 ? LEFT : RIGHT).get(`${id}`), id);
    this.gudiemove();
  }

  private async additem(): Promise<void> {
    const id = this.gamestep;
    this.shownode(this.names, id - AT_HAND);
    const item = await offerItem(this.items, this.pictureOf(id), { scale: this.sizes[id] ?? 1, seconds: 0.25 });
    this.dragitemEvent(item, id);
  }

  private pictureOf(id: number): Picture {
    return this.items_sp[id - AT_HAND] as Picture;
  }

  private dragitemEvent(item: Node, id: number): void {
    const sideOf = (target: Node): Side => (target === this.targets[LEFT] ? LEFT : RIGHT);
    const wanted = this.reactions[id] as (typeof this.reactions)[number];
    let isEarly = false;
    drag(this, item, {
      onto: this.targets,
      asGrabbed: true,
      accepts: (target) => {
        const side = sideOf(target);
        if (wanted[side] && !this.closed.has(id)) return true;
        isEarly = wanted[side] !== undefined;
        void this.refuse(side, isEarly);
        return false;
      },
      miss: (hand) => {
        if (!isEarly) return errAnim(this, hand);
        isEarly = false;
        return nodAnim(hand);
      },
      take: (target) => void this.react(sideOf(target), id, wanted[sideOf(target)] as Reaction),
    });
  }

  /** From now on a thing can be given. */
  protected open(id: number): void {
    this.closed.delete(id);
  }

  /** Somebody who gets a thing too early thinks of what has to come first. The other's things are refused with a word. */
  private async refuse(side: Side, tooEarly: boolean): Promise<void> {
    if (!tooEarly) return this.feel(side, 'refusing', this.playDialog(this.refusals[side]));
    const wish = this.sceneOf(side).get('wish');
    const isCovered = () => this.dialogs.children.some((bubble) => bubble.active && overlaps(bubble.stageBox(), wish.stageBox()));
    const thinks = this.feel(side, 'refusing', this.wait(1.2));
    wish.active = true;
    if (isCovered()) this.closeDialog();
    await thinks;
    wish.active = false;
  }

  private async react(side: Side, id: number, { line, mood = 'happy', change, meanwhile, trap, thrown }: Reaction): Promise<void> {
    if (trap || thrown) this.isgamefaill = true;
    this.shownode(this.names, -1);
    this.playsound(thrown ? `${this.voice}throw` : `${this.voice}item${id}`, true);
    if (thrown) void this.roleanger(side, id);
    await change?.();
    if (this.decided) return;
    void meanwhile?.();
    await this.feel(side, thrown ? 'throwing' : mood, this.playDialog(line));
    void this.gameStepscc();
  }

  private async roleanger(side: Side, id: number): Promise<void> {
    await throwAway(this.sceneOf(side).get('item'), this.pictureOf(id), { angle: this.spins[side], scale: this.sizes[id] ?? 1 });
    void jellyCurveanim(this.catcher);
    this.catcher.get(`${id}`).active = true;
  }

  private async gameStepscc(): Promise<void> {
    this.gamestep++;
    if (this.gamestep < AT_HAND || this.decided) return;
    if (this.gamestep < this.reactions.length) return this.additem();
    await showSplash(this);
    if (!this.decided) await this.gameEnds();
  }

  /** Shows a mood while something lasts, unless another one comes meanwhile. */
  protected async feel(side: Side, mood: string, meanwhile: Promise<unknown>): Promise<void> {
    const feeling = ++this.feelings[side];
    // A new feeling ends the thought of what has to come first.
    this.sceneOf(side).get('wish').active = false;
    show(this.people[side], mood);
    await meanwhile;
    if (feeling === this.feelings[side]) show(this.people[side], 'calm');
  }

  protected async wear(side: Side, look: string): Promise<void> {
    showOnly(this.people[side].get('boby'), look);
    await jellyCurveanim(this.people[side]);
  }

  private async gameEnds(): Promise<void> {
    const couple = this.end.get('couple');
    this.end.active = true;
    const pair = couple.children.map((holder, side) => {
      breaction(holder);
      const copy = copyOf(this.people[side as Side]);
      holder.addChild(copy);
      return copy;
    });
    if (!this.isgamefaill) {
      for (const one of pair) show(one, 'happy');
      for (const line of this.joy) await this.playDialog(line);
      await showSplash(this);
      couple.active = false;
      const married = this.shownode(this.end.get('cg'), 0) as Node;
      // The picture may have places for the two as they look now.
      for (const [i, one] of pair.entries()) married.find(`couple/role${i + 1}`)?.addChild(one);
      await this.wait(2);
      this.onGameSucc();
      return;
    }
    for (const one of pair) {
      show(one, 'furious');
      one.get('sq2').active = true;
    }
    for (const line of this.horror) await this.playDialog(line);
    await this.wait(this.pause);
    couple.active = false;
    const fight = this.shownode(this.end.get('cg'), 1) as Node;
    fight.get('guest').addChild(copyOf(this.catcher));
    void playanim(fight);
    this.playsound('lv516_43_dj');
    await this.wait(2);
    this.onGameFail();
  }

  protected override onLost(): void {
    if (this.end.active) return;
    this.dialogs.active = false;
    for (const side of [LEFT, RIGHT] as const) {
      this.feelings[side]++;
      show(this.people[side], 'sorry');
    }
    void Nodefadeanim(this.late);
  }
}

/** As somebody looks now, for another place. */
function copyOf(node: Node): Node {
  const copy = node.clone();
  copy.position = { x: 0, y: 0 };
  return copy;
}

/** A look that lacks the mood stays calm. */
function show(role: Node, mood: string): void {
  for (const look of role.get('boby').children) showOnly(look, look.getChildByName(mood) ? mood : 'calm');
}
