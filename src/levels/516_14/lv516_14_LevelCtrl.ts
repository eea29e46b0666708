import { distance, type Node, overlaps, type Point, Sprite, tween } from '../../engine';
import { bringBubble } from '../toolkit/bubbles';
import { areaOf, drag, errAnim, moveItem } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, runOff, showOnly } from '../toolkit/motion';
import { stretch } from '../toolkit/taps';
import { lines } from './lines';

type Hand = 'left' | 'right';

/**
 * What the groom has to offer: what he says to it, how many brides that costs him, and in which hand he shows it. Some of
 * it is a present for the brides.
 */
const offers: readonly { readonly line: Line; readonly runs: number; readonly hand?: Hand; readonly forBrides?: true }[] = [
  { line: lines.ring, runs: 3, forBrides: true },
  { line: lines.rod, runs: 1, hand: 'right' },
  { line: lines.kiss, runs: 2 },
  { line: lines.rules, runs: 2, forBrides: true },
  { line: lines.socks, runs: 1, hand: 'left' },
  { line: lines.spider, runs: 1, hand: 'right' },
  { line: lines.radio, runs: 2, forBrides: true },
  { line: lines.wallet, runs: 2, hand: 'right' },
  { line: lines.pan, runs: 1, forBrides: true },
  // His mother is on the line.
  { line: lines.phone, runs: 2 },
];
const [KISS, RADIO, PHONE] = [2, 6, 9];
/** Lips that are longer than this have been pulled by the player. */
const PULLED = 100;
/** From the middle of her face. */
const CHEEK: Point = { x: -56, y: -38 };

/** A groom with a heart and a mouth as large as the sea. Only one bride hears him out. */
export class lv516_14_LevelCtrl extends LevelCtrl {
  /** The groom, with "face" and "arms". */
  xn!: Node;
  /** Things by the number of their offer. The kiss is none: its place holds the groom's lips. */
  itemlist!: Node[];
  shouitem1!: Node;
  shouitem2!: Node;
  mouth!: Node;
  /** His lips while they are being pulled. */
  mouth2!: Node;
  mouthrect!: Node;
  /** The cheek that they have to reach. */
  xnrect!: Node;
  /** The groom when he dances. */
  role!: Node;
  /** His mother. */
  mm!: Node;
  brides!: Node;
  /** Where things are dropped for the brides, however many are left. */
  bridesRect!: Node;
  /** The one who stays, with "here": where a kiss belongs. */
  zhenai!: Node;
  end!: Node;
  /** Ends a wedding that takes too long. */
  tide!: Node;
  /** Offers that have had their effect. */
  private gamestep = 0;
  /** The brides who still want him. */
  private standing: Node[] = [];

  protected override start(): void {
    for (const figure of [this.xn, this.mm, ...this.brides.children]) breaction(figure);
    this.standing = [...this.brides.children];
    this.gudiemove();
    this.itemlist.forEach((thing, id) => {
      if (id === KISS) return;
      drag(this, thing, {
        ...moveItem(this),
        onto: [this.xn, this.zhenai, this.bridesRect],
        accepts: (target) => this.isFor(target, id),
        take: () => void this.onItemEvent(id, thing),
        miss: (hand) => this.refuse(hand),
      });
    });
    // A kiss counts at any time, also while somebody speaks.
    stretch(this.mouthrect, this.mouth2, {
      goal: this.xnrect,
      along: 'right',
      counts: () => !this.decided,
      held: (isHeld) => {
        showOnly(this.xn.get('face'), isHeld ? 'kissing' : 'beaming');
        this.zhenai.get('here').active = isHeld;
        if (!isHeld && this.isFree && !this.touchesCheek) this.showDialog(this.mouth2.width > PULLED ? lines.kissesNobody : lines.praisesLips);
      },
      done: () => {
        this.landOnCheek();
        this.playsound('lv516_14_kiss', true);
        void this.onItemEvent(KISS);
        return true;
      },
    });
  }

  /** Whoever refuses a thing says whose it is. */
  private isFor(target: Node, id: number): boolean {
    const forBrides = offers[id]?.forBrides ?? false;
    if (forBrides === (target !== this.xn)) return true;
    const [bride] = this.standing.toSorted((one, other) => one.y - other.y);
    if (bride) bringBubble(this.dialogs.child(2), { x: bride.x, y: bride.y + 150 });
    this.showDialog(forBrides ? lines.isForBrides : lines.isForGroom);
    return false;
  }

  private get touchesCheek(): boolean {
    return overlaps(areaOf(this.mouth2), areaOf(this.xnrect));
  }

  /** Makes the lips end on her cheek, so that they don't cover her face. */
  private landOnCheek(): void {
    const { mouth2, xnrect } = this;
    const to = (mouth2.parent as Node).pointOf(xnrect, CHEEK);
    mouth2.width = distance(mouth2, to);
    mouth2.angle = (Math.atan2(to.y - mouth2.y, to.x - mouth2.x) * 180) / Math.PI;
  }

  private async refuse(hand: Node): Promise<void> {
    showOnly(this.xn.get('face'), 'puzzled');
    await errAnim(this, hand);
    showOnly(this.xn.get('face'), 'beaming');
  }

  private async onItemEvent(id: number, thing?: Node): Promise<void> {
    const { line, runs, hand } = offers[id] as (typeof offers)[number];
    this.node.emit(CLOSEGUIDE);
    if (id === PHONE) Object.assign(this.mm, { active: true, opacity: 255 });
    const leaving = this.standing.splice(0, runs);
    for (const bride of leaving) this.shownode(bride, 1);
    await this.perform(async () => {
      // A touch may end the line early, but not what he shows.
      await Promise.all([this.playDialog(line), thing && hand && this.showitem(thing, hand)]);
      if (id === RADIO) await this.dance();
    });
    if (id === PHONE) void Nodefadeanim(this.mm, false);
    void this.bridesrun(leaving);
  }

  private async showitem(thing: Node, hand: Hand): Promise<void> {
    const held = hand === 'left' ? this.shouitem1 : this.shouitem2;
    (held.getComponent(Sprite) as Sprite).picture = thing.getComponent(Sprite)?.picture ?? null;
    held.active = true;
    showOnly(this.xn.get('arms'), hand);
    await this.wait(2);
    held.active = false;
    showOnly(this.xn.get('arms'), 'resting');
  }

  private async dance(): Promise<void> {
    this.playsound('lv516_14_dance', true);
    this.xn.active = false;
    this.role.active = true;
    await this.wait(2);
    this.xn.active = true;
    this.role.active = false;
  }

  private async bridesrun(leaving: readonly Node[]): Promise<void> {
    this.playsound('lv516_14_run', true);
    for (const bride of leaving) void runOff(bride).then(() => bride.destroy());
    await this.wait(1);
    this.gamestep++;
    if (this.gamestep === offers.length) await this.marry();
    else if (this.isFree && this.itemlist.every((thing, id) => id === KISS || !thing.active)) this.showDialog(lines.hasOneMore);
  }

  private async marry(): Promise<void> {
    this.node.emit(CLOSESETTIME);
    this.xn.active = false;
    this.zhenai.active = false;
    await jellyCurveanim(this.end);
    await this.playDialog(lines.heardNothing);
    this.onGameSucc();
  }

  protected override onLost(): void {
    showOnly(this.xn.get('face'), 'crying');
    this.tide.active = true;
    tween(this.tide).by(1, { y: 650 }, { easing: 'sineOut' }).start();
  }
}
