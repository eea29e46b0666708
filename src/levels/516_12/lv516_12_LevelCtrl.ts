import { contains, type Node, Sprite, TOUCH_END, tween, write } from '../../engine';
import { areaOf, drag, errAnim, moveItem } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, playanim, runOff, showOnly } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { lines } from './lines';

/** What comes out about the groom: what he says to it, how many brides that costs him, and whether he proudly holds it up. */
const traits: readonly { readonly line: Line; readonly runs: number; readonly heldUp?: true }[] = [
  { line: lines.oldFlame, runs: 3, heldUp: true },
  { line: lines.console, runs: 1, heldUp: true },
  { line: lines.leg, runs: 2 },
  { line: lines.creditCard, runs: 2, heldUp: true },
  { line: lines.toothbrush, runs: 1, heldUp: true },
  { line: lines.garlic, runs: 1 },
  { line: lines.alarmClock, runs: 1 },
  { line: lines.broom, runs: 3 },
  { line: lines.bill, runs: 1 },
  { line: lines.hair, runs: 2 },
];
const [LEG, GARLIC, CLOCK, BROOM, BILL, HAIR] = [2, 5, 6, 7, 8, 9];

/** His trouser leg and his hair are not handed out, but pulled up. */
const isOnHim = (id: number): boolean => id === LEG || id === HAIR;

/** A groom loses one bride after another, until the one is left who does not mind. */
export class lv516_12_LevelCtrl extends LevelCtrl {
  /** The groom, with "face" and "arms"; "him" hears the taps that nothing else of him does. */
  xn!: Node;
  /** What gives each of his traits away: things to hand out, his trouser leg and his hair. */
  itemlist!: Node[];
  /** The cards on which the things lay. */
  tray!: Node;
  shouitem!: Node;
  mouth!: Node;
  stench!: Node;
  /** What he sleeps under. */
  bz!: Node;
  /** Each has two looks: the second one is for when she runs off. */
  brides!: Node;
  /** Where things for the brides are dropped, however many are left. */
  bridesRect!: Node;
  /** True love, with "heart", "head" and "veil". */
  zhenai!: Node;
  feng!: Node;
  /** The groom in stone. */
  shihua!: Node;
  /** The bride's name on the board. */
  hers!: Node;
  tooLate!: Node;
  /** Traits that have had their effect. */
  private gamestep = 0;
  /** The brides who still want him. */
  private standing: Node[] = [];

  protected override start(): void {
    for (const figure of [this.xn, ...this.brides.children]) breaction(figure);
    this.standing = [...this.brides.children];
    this.gudiemove();
    const him = this.xn.get('him');
    him.on(TOUCH_END, () => this.whenFree(this.xn, () => this.advise()));
    const brides = [this.bridesRect, this.zhenai];
    this.itemlist.forEach((thing, id) => {
      const take = () => void this.onItemEvent(id, thing);
      const [takers, others, why] = id === BROOM || id === BILL ? [brides, [this.xn], lines.passesOn] : [[this.xn], brides, lines.wantsIt];
      const miss = (hand: Node) => this.refuse(hand, others, why);
      if (isOnHim(id)) clickdragitemEvent(this, thing, take, { least: 10 });
      else drag(this, thing, { ...moveItem(this), onto: takers, take, miss });
    });
  }

  /** If the thing was tried on those whom it is not for, he says why. */
  private async refuse(hand: Node, others: readonly Node[], why: Line): Promise<void> {
    showOnly(this.xn.get('face'), 'puzzled');
    if (others.some((other) => contains(areaOf(other), hand.child(0).toStage()))) this.showDialog(why);
    await errAnim(this, hand);
    showOnly(this.xn.get('face'), 'proud');
  }

  private async onItemEvent(id: number, thing: Node): Promise<void> {
    const { line, runs, heldUp } = traits[id] as (typeof traits)[number];
    this.isCanCtrl = false;
    this.node.emit(CLOSEGUIDE);
    const shown = heldUp && this.showitem(thing);
    if (id === LEG)
      tween(thing.getComponent(Sprite) as Sprite)
        .to(0.5, { fillStart: 1 })
        .start();
    if (id === HAIR) await Nodefadeanim(thing, false, { x: 0, y: 50, keepPos: true });
    if (id === GARLIC) {
      Object.assign(this.mouth, { active: true, opacity: 255 });
      await playanim(this.stench);
      this.stench.active = false;
    }
    if (id === CLOCK) {
      this.playsound('lv516_12_clock', true);
      this.sleep(true);
    }
    const leaving = this.standing.splice(0, runs);
    for (const bride of leaving) this.shownode(bride, 1);
    // A touch may end the line early, but not what he holds up.
    await Promise.all([this.playDialog(line), shown]);
    if (id === CLOCK) this.sleep(false);
    void this.bridesrun(leaving);
  }

  private async showitem(thing: Node): Promise<void> {
    const picture = thing.getComponent(Sprite)?.picture ?? null;
    (this.shouitem.getComponent(Sprite) as Sprite).picture = picture;
    this.shouitem.active = true;
    showOnly(this.xn.get('arms'), 'showing');
    await this.wait(2);
    this.shouitem.active = false;
    showOnly(this.xn.get('arms'), 'resting');
  }

  private sleep(asleep: boolean): void {
    this.bz.active = asleep;
    showOnly(this.xn.get('face'), asleep ? 'asleep' : 'proud');
  }

  private async bridesrun(leaving: readonly Node[]): Promise<void> {
    this.playsound('lv516_12_run', true);
    for (const bride of leaving) void runOff(bride).then(() => bride.destroy());
    this.isCanCtrl = true;
    await this.wait(1);
    this.gamestep++;
    // The fewer there are, the more she loves him.
    this.zhenai.get('heart').scale += 0.06;
    if (this.gamestep === traits.length) await this.marry();
    else if (this.isFree && (this.hasGivenAll || this.gamestep === traits.length - 1)) this.advise();
  }

  private get hasGivenAll(): boolean {
    return this.itemlist.every((thing, id) => isOnHim(id) || !thing.active);
  }

  /** Says where the next surprise is, as long as there are brides left. */
  private advise(): void {
    if (this.standing.length > 0) this.showDialog(this.hasGivenAll ? lines.hidesMore : lines.hasMore);
  }

  private async marry(): Promise<void> {
    this.node.emit(CLOSESETTIME);
    this.feng.active = true;
    // He is going to fall where the tray is.
    void Nodefadeanim(this.tray, false);
    this.playsound('lv516_12_feng', true);
    await this.wait(0.5);
    const veil = this.zhenai.get('veil');
    tween(veil).by(0.5, { x: 100, y: 100, opacity: -255 }).start();
    await this.wait(0.25);
    // Her hair goes with it.
    veil.get('wig').active = true;
    showOnly(this.zhenai.get('head'), 'bald');
    await this.wait(0.25);
    this.xn.active = false;
    void jellyCurveanim(this.shihua);
    this.sign('同款');
    await Promise.all([this.playDialog(lines.isBald), this.topple()]);
    this.onGameSucc();
  }

  /** He hears her out, and falls at her feet. */
  private async topple(): Promise<void> {
    await this.wait(1.6);
    await tween(this.shihua).to(0.5, { angle: -84 }, { easing: 'bounceOut' }).run();
  }

  private sign(name: string): void {
    write(this.hers, name);
  }

  protected override onLost(): void {
    showOnly(this.xn.get('face'), 'crying');
    this.tooLate.active = true;
    this.sign('下班');
  }
}
