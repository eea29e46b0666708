import { type Label, type Node, overlaps, type Picture, Sprite, stopTweens, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, drag } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, swing, type Turns } from '../toolkit/motion';
import { touched } from '../toolkit/taps';
import { lines } from './lines';

/** What each tool takes off. */
const weightlist = [50, 20, 30, 200, 100, 300, 1000, 50, 200, 50] as const;

/** What is said while it is used. */
const words = [
  lines.hammers,
  lines.saws,
  lines.seeksScrews,
  lines.urges,
  lines.rubsStone,
  lines.cheers,
  lines.offersMedicine,
  lines.sweats,
  lines.showsDress,
  lines.wearsSleeves,
] as const;

/** Those for her; he gets all others. */
const HERS: readonly number[] = [3, 5, 8];
const MEDICINE = 6;
/** What he lifts in his right hand, and what she waves, in the order of the pictures there. */
const LIFTED: readonly number[] = [0, 1, 2, 4, 7, MEDICINE];
const WAVED: readonly number[] = [3, 5];
const DRESS = 8;

const refused: Turns = [
  [0.1, 15],
  [0.2, -15],
  [0.2, 15],
  [0.2, -15],
  [0.2, 15],
  [0.1, 0],
];

/** How he looks in a season, resting and hard at work. */
interface Look {
  readonly rest: Picture;
  readonly work: Picture;
}

/** Two thousand pounds of iron become a needle. It takes him a while, and her some encouragement. */
export class Level_77_64 extends LevelCtrl {
  man!: Node;
  woman!: Node;
  /** In the order of their numbers. */
  tools!: readonly Node[];
  ding_lable!: Label;
  seal!: Label;
  guide!: Node;
  /** The bag, to be tapped once, and what is in it. */
  clickbtn!: Node;
  shenbao!: Node;

  bang!: Node;
  rod!: Sprite;
  bang_sprite!: readonly Picture[];
  /** His arms: one on the rod, the same one lifted, the other one, and what it may wear. */
  youshouz!: Node;
  hmyous!: Node;
  yous!: Node;
  zuoshou!: Node;
  torvi!: Node;
  power!: Node;
  /** One of him for each season, and the trees that go with it. */
  years!: Node;
  seasons!: Node;
  seasonNames!: readonly string[];
  st_sprite!: readonly Look[];

  yongyi1!: Node;
  yongyi2!: Node;
  chashou!: Node;
  zhaoshou!: Node;
  haixiu!: Node;
  /** What she has wanted the needle for. */
  ending!: Node;

  private allplan = 2000;
  private used = 0;
  /** The tool that was given last. */
  private latest = -1;
  private bangpos = { x: 0, y: 0 };
  /** Seconds of each way of the rod. */
  private step = 0;

  protected override onLoad(): void {
    super.onLoad();
    this.bangpos = this.bang.position;
    this.InitAni(0.5);
    this.tools.forEach((tool, k) => {
      const [taker, other] = HERS.includes(k) ? [this.woman, this.man] : [this.man, this.woman];
      drag(this, tool, {
        onto: taker,
        takenSound: null,
        take: () => void this.BtnOnClick(k),
        miss: (hand) => {
          if (overlaps(areaOf(hand.child(0)), areaOf(other))) this.showDialog(other === this.woman ? lines.onlyCheers : lines.hasNoHand);
          return swing(hand, refused);
        },
      });
    });
    // All else is dragged: whoever pulls at the bag opens it, too.
    void touched(this.clickbtn).then(() => this.BtnOnClick6());
  }

  protected override mouthOf(bubble: number): Node {
    return bubble === 0 ? this.years.child(this.year).get('mouth') : this.woman.get('mouth');
  }

  override showDialog(line: Line): void {
    super.showDialog(line);
    this.haixiu.active = line.id === 1;
  }
  override closeDialog(): void {
    super.closeDialog();
    this.haixiu.active = false;
  }

  /** In the end both speak, so one bubble doesn't close the other. */
  protected override bubbleOf(id: number): Node | undefined {
    if (this.allplan > 0) return super.bubbleOf(id);
    const bubble = this.dialogs.child(id);
    bubble.active = true;
    return bubble;
  }

  private get year(): number {
    return Math.min(this.seasonNames.length - 1, Math.floor(this.used / 3));
  }

  /** He grinds: `step` is how many seconds each way takes. If he already does so at that pace, he isn't interrupted. */
  private InitAni(step: number): void {
    if (step === this.step) return;
    this.step = step;
    const { bang, zuoshou, bangpos } = this;
    stopTweens(bang);
    bang.position = bangpos;
    tween(bang)
      .to(step, { x: bangpos.x - 20, y: bangpos.y - 20 })
      .to(step, { ...bangpos })
      .forever()
      .start();
    stopTweens(zuoshou);
    zuoshou.angle = 0;
    tween(zuoshou).to(step, { angle: -20 }).to(step, { angle: 0 }).forever().start();
  }

  private hurry(hard: boolean): void {
    this.InitAni(hard ? 0.2 : 0.5);
    const face = this.years.child(this.year).get('st').getComponent(Sprite);
    const look = this.st_sprite[this.year] as Look;
    if (face) face.picture = hard ? look.work : look.rest;
  }

  private async BtnOnClick(tool: number): Promise<void> {
    this.guide.active = false;
    this.isCanCtrl = false;
    this.latest = tool;
    this.playsound(`77_64_tool_${tool + 1}`, true);
    if (!LIFTED.includes(tool) || tool === MEDICINE) this.hurry(true);
    if (LIFTED.includes(tool)) await this.IndexBtnOnClick(LIFTED.indexOf(tool), tool);
    else if (WAVED.includes(tool)) await this.GrilBtnOnClick(WAVED.indexOf(tool), tool);
    else await this.spurOn(tool);
    if (tool === MEDICINE) await this.feelIt();
    // Whoever opened the bag meanwhile may have given the next one already.
    if (this.latest === tool) {
      this.closeDialog();
      this.hurry(false);
    }
    this.Check(tool);
  }

  /** He tries the thing with one hand. */
  private async IndexBtnOnClick(nodeindex: number, tool: number): Promise<void> {
    const things = this.yous.get('things');
    const lift = (up: boolean) => {
      things.child(nodeindex).active = up;
      const busy = things.children.some(({ active }) => active);
      for (const arm of [this.hmyous, this.youshouz]) arm.active = !busy;
      this.yous.active = busy;
    };
    lift(true);
    await this.playDialog(words[tool] as Line);
    lift(false);
  }

  private async GrilBtnOnClick(nodeindex: number, tool: number): Promise<void> {
    const things = this.zhaoshou.get('things');
    const wave = (up: boolean) => {
      things.child(nodeindex).active = up;
      const busy = things.children.some(({ active }) => active);
      this.chashou.active = !busy;
      this.zhaoshou.active = busy;
    };
    wave(true);
    await this.playDialog(words[tool] as Line);
    wave(false);
  }

  private async spurOn(tool: number): Promise<void> {
    if (tool === DRESS) {
      this.yongyi1.active = true;
      this.yongyi2.active = false;
      void jellyCurveanim(this.yongyi1);
    }
    this.torvi.active = tool === 9;
    await this.playDialog(words[tool] as Line);
    this.torvi.active = false;
  }

  private async feelIt(): Promise<void> {
    this.power.active = true;
    await this.playDialog(lines.feelsStrong);
    this.power.active = false;
  }

  private Check(tool: number): void {
    this.allplan -= weightlist[tool] as number;
    this.ding_lable.text = `剩余重量：${this.allplan}斤`;
    void jellyCurveanim(this.ding_lable.node);
    const half = 1000;
    this.rod.picture = this.bang_sprite[this.allplan > half ? 0 : this.allplan > 0 ? 1 : 2] as Picture;
    // Within each half it grows thinner, too.
    this.rod.node.scaleY = this.allplan > half ? this.allplan / (2 * half) : this.allplan > 0 ? 0.3 + (0.8 * this.allplan) / half : 1;
    this.used++;
    const { year } = this;
    this.shownode(this.years, year);
    this.shownode(this.seasons, year);
    this.seal.text = this.seasonNames[year] as string;
    if (this.allplan <= 0) void this.sew();
    else if (this.latest === tool) this.isCanCtrl = true;
  }

  private async sew(): Promise<void> {
    this.isCanCtrl = false;
    for (const part of [this.bang, this.zuoshou]) stopTweens(part);
    this.chashou.active = false;
    this.ending.active = true;
    this.showDialog(lines.needsButtons);
    await this.wait(1);
    this.showDialog(lines.hasNoShirt);
    await this.wait(1);
    this.onGameSucc();
  }

  /** The bag answers at any time. */
  private async BtnOnClick6(): Promise<void> {
    const { clickbtn, shenbao } = this;
    this.isCanCtrl = false;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    clickbtn.active = false;
    for (const outfit of [this.yongyi1, this.yongyi2]) outfit.get('yaojiaojiao').active = false;
    const { x, y } = shenbao;
    Object.assign(shenbao, { active: true, scale: 0 });
    await tween(shenbao)
      .to(0.5, { x: x - 50, y: y + 100, scale: 0.5 })
      .to(0.5, { x: x - 50, y: y - 100, scale: 1 })
      .run();
    this.isCanCtrl = true;
  }
}
