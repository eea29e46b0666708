import { Label, type Node, Sprite, tween } from '../../engine';
import { drag, errAnim, moveItem } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, jellyCurveanim, Nodefadeanim, playanim, runOff, showOnly } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';

/** What comes out about the groom, in the order of his lines: how many brides that costs him, and whether he proudly holds it up. */
const traits: readonly { readonly runs: number; readonly heldUp?: true }[] = [
  // The photo of an old flame.
  { runs: 3, heldUp: true },
  // The game console.
  { runs: 1, heldUp: true },
  // His leg.
  { runs: 2 },
  // The credit card.
  { runs: 2, heldUp: true },
  // The toothbrush.
  { runs: 1, heldUp: true },
  // The garlic.
  { runs: 1 },
  // The alarm clock.
  { runs: 1 },
  // The broom, for the brides.
  { runs: 3 },
  // The bill, for one of them.
  { runs: 1 },
  // His hair.
  { runs: 2 },
];
const [LEG, GARLIC, CLOCK, BROOM, BILL, HAIR] = [2, 5, 6, 7, 8, 9];
const YES = 10;

/** A groom loses one bride after another, until the one is left who does not mind. */
export class lv516_12_LevelCtrl extends LevelCtrl {
  /** The groom, with "face" and "arms". */
  xn!: Node;
  /** What gives each of his traits away: things to hand out, his trouser leg and his hair. */
  itemlist!: Node[];
  shouitem!: Node;
  mouth!: Node;
  stench!: Node;
  /** What he sleeps under. */
  bz!: Node;
  /** Each shows herself happy or not. */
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
    this.itemlist.forEach((thing, id) => {
      const take = () => void this.onItemEvent(id, thing);
      if (id === LEG || id === HAIR) clickdragitemEvent(this, thing, take, { least: 10 });
      else
        drag(this, thing, {
          ...moveItem(this),
          onto: id === BROOM || id === BILL ? [this.bridesRect, this.zhenai] : this.xn,
          take,
          miss: (hand) => this.refuse(hand),
        });
    });
  }

  private async refuse(hand: Node): Promise<void> {
    showOnly(this.xn.get('face'), 'puzzled');
    await errAnim(this, hand, { cuts: true });
    showOnly(this.xn.get('face'), 'proud');
  }

  private async onItemEvent(id: number, thing: Node): Promise<void> {
    const { runs, heldUp } = traits[id] as (typeof traits)[number];
    this.isCanCtrl = false;
    this.node.emit(CLOSEGUIDE);
    if (heldUp) void this.showitem(thing);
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
    await this.playDialog(id);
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
  }

  private async marry(): Promise<void> {
    this.node.emit(CLOSESETTIME);
    this.feng.active = true;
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
    await Promise.all([this.playDialog(YES), this.topple()]);
    this.onGameSucc();
  }

  /** He hears her out, and falls at her feet. */
  private async topple(): Promise<void> {
    await this.wait(1.6);
    await tween(this.shihua).to(0.5, { angle: -84 }, { easing: 'bounceOut' }).run();
  }

  private sign(name: string): void {
    (this.hers.getComponent(Label) as Label).text = name;
  }

  protected override mouthOf(bubble: number): Node | null {
    return bubble === 0 ? this.mouth : null;
  }

  protected override onLost(): void {
    showOnly(this.xn.get('face'), 'crying');
    this.tooLate.active = true;
    this.sign('下班');
  }
}
