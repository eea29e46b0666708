import { type Label, type Node, type Picture, tween } from '../../engine';
import { CENTRE, SwipeCtrl, type SwipeRound } from '../toolkit/families/swiping/SwipeCtrl';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, Nodefadeanim, playanim, showSplash } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { throwAway } from '../toolkit/sorting';
import { joys, lines, warning } from './lines';

interface Goods {
  readonly name: string;
  /** What it costs; words are for what money does not buy. */
  readonly price: number | string;
}

/** What the right things do for her; most are parts of her picture. */
type Gain = 'leg' | 'coat' | 'cure' | 'feast' | 'youth' | 'fur' | 'shoe' | 'beau';

interface Round extends SwipeRound {
  readonly gain: Gain;
  readonly right: Goods;
  readonly wrong: Goods;
  /** The wrong thing loses the level at once. */
  readonly fatal?: boolean;
}

export const rounds: readonly Round[] = [
  { answer: RIGHT, gain: 'leg', right: { name: '假肢', price: 20000 }, wrong: { name: '拐杖', price: 9 } },
  { answer: RIGHT, gain: 'coat', right: { name: '棉大衣', price: 388 }, wrong: { name: '草席', price: 5 } },
  { answer: LEFT, gain: 'cure', right: { name: '特效药', price: 500 }, wrong: { name: '菩萨像', price: '心诚则灵' }, fatal: true },
  { answer: LEFT, gain: 'feast', right: { name: '海鲜大餐', price: 3000 }, wrong: { name: '馒头', price: 1 } },
  { answer: RIGHT, gain: 'youth', right: { name: '仙丹', price: 50000 }, wrong: { name: '保健品', price: '买一送十' }, fatal: true },
  { answer: LEFT, gain: 'fur', right: { name: '貂皮大衣', price: 9999 }, wrong: { name: '旧围裙', price: '祖传' } },
  { answer: RIGHT, gain: 'shoe', right: { name: '红色高跟鞋', price: 4998 }, wrong: { name: '布鞋', price: '自己纳' } },
  { answer: RIGHT, gain: 'beau', right: { name: '新舞伴', price: 3 }, wrong: { name: '老伴照片', price: '不花钱' }, fatal: true },
];

const SAVINGS = 88888;
/** Her faces, first the old ones and then the young. */
const [GLAD, CROSS] = [0, 1] as const;

/** Grandmother spends what she has saved, and her heirs look on over the wall. */
export class lv516_60_LevelCtrl extends SwipeCtrl<Round> {
  /** The right and the wrong thing of each round. */
  skin_1!: Picture[];
  skin_2!: Picture[];
  startScene!: Node;
  /** How she looks in both endings: old, and young again. */
  selves!: readonly Node[];
  /** Her son and his wife: from greedy to beside themselves, and last how they rejoice. */
  heirs!: Node[];
  savings!: Label;
  /** Grandfather's portrait, from the front and from the rear. */
  portrait!: Node;
  protected readonly rounds = rounds;
  protected override readonly herBubble = 2;
  private money = SAVINGS;
  private bought = 0;
  private errcount = 0;
  private young = false;
  private ending = false;

  protected async opening(): Promise<void> {
    this.startScene.active = true;
    await this.playDialog(lines.isTired);
    await showSplash(this);
    this.startScene.active = false;
    await this.walkIn();
  }

  /** The instruction stands where the guiding finger is, so it shows only without that. */
  protected override update(): void {
    super.update();
    this.node.get('instruction').opacity = this.gudie.active ? 0 : 255;
  }

  private part(name: string): Node {
    return this.role.get(`role/${name}`);
  }

  protected showOptions(): void {
    const { right, wrong } = this.round;
    const price = ({ price }: Goods) => (typeof price === 'number' ? `${price}元` : price);
    this.offerAnswer(this.skin_1[this.gamestep], this.skin_2[this.gamestep]);
    this.nameAnswer(right.name, wrong.name);
    this.nameAnswer(price(right), price(wrong), 1);
    this.shownode(this.part('face'), -1);
    this.watch(this.bought);
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach({ x: 0, y: 160 }, 0.6, { x: 0, y: 120 }, 1, 3);
  }

  protected async selectWc(): Promise<void> {
    await this.roleStep();
    if (this.ending) return;
    this.gamestep++;
    if (this.gamestep < rounds.length) void this.RunGame();
    else await this.gameEnd();
  }

  private async roleStep(): Promise<void> {
    const right = this.rolePostype === this.answer;
    if (!right) this.errcount++;
    this.playsound(right ? 'lv306_16_2' : 'lv_106_err');
    if (this.rolePostype !== CENTRE) {
      // Steamed buns are a feast, too, for whoever has had nothing else.
      const glad = right || this.round.gain === 'feast';
      this.shownode(this.part('face'), (this.young ? 2 : 0) + (glad ? GLAD : CROSS));
      await (right ? this.enjoy() : this.refuse());
    }
    if (this.errcount > 1) {
      this.isfail = true;
      await this.gameEnd();
    } else if (!right) this.savings.text = warning;
  }

  private async enjoy(): Promise<void> {
    const { gain, right } = this.round;
    this.pay(right.price);
    if (gain === 'coat') void Nodefadeanim(this.shownode(this.part('skin'), 1) as Node);
    else if (gain === 'cure') void Nodefadeanim(this.part('illness'), false);
    else if (gain === 'youth') this.growYoung();
    else if (gain === 'beau') this.meet(this.part(gain));
    else if (gain !== 'feast') void Nodefadeanim(this.part(gain));
    await this.playDialog(joys[this.gamestep] as Line);
    if (gain === 'beau') await this.gameEnd();
  }

  private growYoung(): void {
    this.young = true;
    for (const name of ['leg', 'illness']) this.part(name).active = false;
    this.shownode(this.part('face'), 2 + GLAD);
    void jellyCurveanim(this.shownode(this.part('skin'), 2) as Node);
  }

  /** Her new partner comes in, and grandfather's portrait turns away. */
  private meet(beau: Node): void {
    beau.active = true;
    beau.opacity = 0;
    beau.y = 1000;
    this.portrait.scaleX = 1;
    tween(this.portrait)
      .to(0.2, { scaleX: 0 })
      .call(() => this.shownode(this.portrait, 1))
      .to(0.2, { scaleX: 1 })
      .start();
    tween(beau).to(0.5, { x: -200, y: 0, opacity: 255 }).start();
  }

  private async refuse(): Promise<void> {
    const { gain, fatal } = this.round;
    this.watch(-1);
    if (fatal) {
      this.isfail = true;
      return this.gameEnd();
    }
    if (gain === 'feast') return this.playDialog(lines.lovesFeast);
    if (gain === 'leg' || gain === 'coat') void playanim(this.shownode(this.part('skin'), 0) as Node);
    void throwAway(this.part('item'), this.skin_2[this.gamestep] as Picture, { to: { x: 200, y: 200 }, angle: 720, seconds: 1, fades: true });
    await this.playDialog(lines.rejects);
  }

  private pay(price: number | string): void {
    if (typeof price === 'number') this.money -= price;
    this.savings.text = `存折余额：${this.money}元`;
    this.bought++;
    this.watch(this.bought);
  }

  /** What the heirs make of it; −1 when money was saved. */
  private watch(look: number): void {
    for (const heir of this.heirs) this.shownode(heir, look < 0 ? heir.children.length - 1 : look);
  }

  /** When time runs out, money has been saved, too. */
  protected override onLost(): void {
    this.watch(-1);
  }

  /** Each scene has a figure of her own, old and, after the elixir, young. */
  protected override mouthOf(bubble: number): Node | null {
    const age = this.young ? 1 : 0;
    if (bubble === this.herBubble) return this.part(`mouth${age}`);
    if (this.startScene.active) return this.startScene.get('grandmother/mouth');
    return (this.selves[this.isfail ? 1 : 0] as Node).child(age).get('mouth');
  }

  protected override async gameEnd(): Promise<void> {
    if (this.ending) return;
    this.ending = true;
    this.isCanCtrl = false;
    await showSplash(this);
    this.end.active = true;
    this.node.emit(CLOSESETTIME);
    this.shownode(this.end, this.isfail ? 1 : 0);
    for (const self of this.selves) this.shownode(self, this.young ? 1 : 0);
    await this.playDialog(this.isfail ? lines.isBitter : lines.enjoysLife);
    if (this.isfail) this.onGameFail();
    else this.onGameSucc();
  }
}
