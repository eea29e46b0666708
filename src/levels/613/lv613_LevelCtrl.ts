import { Clips, type Node, overlaps, type Picture, Sprite, TOUCH_END, type Touch, tween } from '../../engine';
import { isTap, notYet } from '../../script/common/signs';
import { areaOf, drag, errAnim } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, mouthIn, Nodefadeanim } from '../toolkit/motion';
import { type TokenItem, tokenItems, tokens } from '../toolkit/tokens';
import { answers, lines } from './lines';

/** Those who take a sheet in a way of their own, by their ids. */
const [BED, FATHER, FISH, MOTHER, DOG] = [0, 1, 6, 8, 9] as const;

const WOBBLE = [
  [0.1, 15],
  [0.1, -15],
  [0.1, 0],
] as const;

/** Ten sheets of homework, and ten places where one of them can vanish. Two of the places are covered. */
export class lv613_LevelCtrl extends LevelCtrl {
  /** The stack of homework. */
  target!: Node;
  breatheItem!: readonly Node[];
  /** Whatever rocks to and fro. */
  jiaoanim!: readonly Node[];
  /** The newspaper in front of the father, and the sheet that hides what is under the bed. */
  moveshownode!: readonly [Node, Node];
  /** None of them wants a sheet. */
  bed!: Node;
  parrot!: Node;
  rug!: Node;
  boy!: Node;
  /** The mother as always, and proud. */
  pt!: readonly [Picture, Picture];
  /** Who speaks from each bubble. */
  speakers!: readonly Node[];
  /** The teacher rings. */
  call!: Node;
  /** The ending when time is over: a night at the desk. */
  caught!: Node;

  private items: readonly TokenItem[] = [];
  /** Sheets that are gone. */
  private plan = 0;

  protected override async start(): Promise<void> {
    // Where two are hit, the later one takes the sheet.
    this.items = tokenItems(this).reverse();
    tokens(this, this.target, {
      items: this.items,
      hit: 'boxes',
      takenSound: null,
      opens: (item) => item.interactable && !this.isCovered(item.id),
      take: (item) => this.onitemEvent(item),
      miss: (hand) => this.refuse(hand),
    });
    for (const cover of this.moveshownode) {
      const uncover = () => void this.uncover(cover);
      // It goes wherever it is let go of.
      drag(this, cover, { onto: this.Movetarget, grow: 1, takenSound: null, take: uncover });
      cover.get('TouchNode').on(TOUCH_END, (touch: Touch) => isTap(touch) && this.whenFree(cover, uncover));
    }
    this.rug.on(TOUCH_END, () => {
      if (this.isFree) this.showDialog(lines.sweepsRug);
    });
    for (const node of this.breatheItem) breaction(node);
    for (const node of this.jiaoanim) this.titui(node);

    await this.perform(() => this.playDialog(lines.hides));
    this.gudiemove();
    this.showDialog(lines.advises);
  }

  private isCovered(id: number): boolean {
    const [newspaper, bedSheet] = this.moveshownode;
    return (id === FATHER && newspaper.active) || (id === BED && bedSheet.active);
  }

  private async refuse(hand: Node): Promise<void> {
    const sheet = areaOf(hand.child(0));
    const isHit = (thing: Node) => thing.active && overlaps(sheet, areaOf(thing));
    const [newspaper, bedSheet] = this.moveshownode;
    const reasons: readonly (readonly [Node, Line])[] = [
      [newspaper, lines.readsOn],
      [bedSheet, lines.missesGap],
      [this.parrot, lines.cannotRead],
      ...this.items.map(({ node }) => [node, lines.countsToOne] as const),
      [this.bed, lines.seesBed],
      [this.boy, lines.wantsNone],
      [this.rug, lines.sweepsRug],
    ];
    const [thing, reason] = reasons.find(([place]) => isHit(place)) ?? [];
    if (reason) this.showDialog(reason);
    const isCover = thing === newspaper || thing === bedSheet;
    if (isCover) notYet(thing);
    await errAnim(this, hand, { turns: WOBBLE, ...(isCover && { sound: null }) });
  }

  private async uncover(cover: Node): Promise<void> {
    cover.get('TouchNode').active = false;
    await Nodefadeanim(cover, false);
    cover.active = false;
  }

  private titui(node: Node): void {
    tween(node).to(0.5, { angle: -3 }).to(0.5, { angle: 3 }).forever().start();
  }

  private onitemEvent({ id, node }: TokenItem): void {
    const kept = node.child(0).getChildByName('kept');
    if (kept) kept.active = true;
    else this.shownode(node, 1);
    this.showDialog(answers[id] as Line);
    if (id === FISH) this.swallow(node.child(0).child(1));
    else if (id === MOTHER) this.praise(node.child(0));
    else if (id === DOG) node.child(1).getComponent(Clips)?.play();
    this.checkcucess();
  }

  private swallow(fish: Node): void {
    const swimming = fish.getComponent(Clips);
    swimming?.stop();
    fish.scale = 1.3;
    this.scheduleOnce(() => {
      fish.scale = 1;
      swimming?.play();
    }, 0.2);
  }

  private praise(mother: Node): void {
    const sprite = mother.getComponent(Sprite) as Sprite;
    const [usual, proud] = this.pt;
    sprite.picture = proud;
    this.scheduleOnce(() => {
      sprite.picture = usual;
    }, this.Dialogday);
  }

  private checkcucess(): void {
    this.plan++;
    if (this.plan < this.items.length) return;
    this.scheduleOnce(this.ring, this.Dialogday - 1);
    this.scheduleOnce(this.onGameSucc, this.Dialogday);
  }

  /** The teacher rings, who has counted the sheets. */
  private ring(): void {
    this.playsound('lv613_phone', true);
    void jellyCurveanim(this.call);
  }

  protected override onLost(): void {
    this.caught.active = true;
  }

  protected override mouthOf(bubble: number): Node | null {
    return mouthIn(this.speakers[bubble]);
  }
}
