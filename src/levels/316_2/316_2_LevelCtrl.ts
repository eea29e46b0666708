import { type Clip, type Node, type Picture, type ScrollView, Sprite, TOUCH_END, TOUCH_MOVE, type Touch, tween, write } from '../../engine';
import { hop, isTap } from '../../script/common/signs';
import { SpotCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { EntityCtrl } from '../toolkit/316/EntityCtrl';
import { FloatCount_316 } from '../toolkit/316/sys/316_FloatCount';
import type { Icon2Scale_316 } from '../toolkit/316/sys/316_Icon2Scale';
import { SpotSys_316 } from '../toolkit/316/sys/316_SpotSys';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { drag } from '../toolkit/drag';
import { lines } from './lines';

/** Yuan in each hiding place, by its number. */
export const spotNums = [250, 4, 120, 50, 10, 6, 260, 200, 300, 88] as const;
const TOTAL = 1288;

/** A bathroom to pan through, in which a wife finds all that her husband has put aside. */
export class LevelCtrl_316_2 extends EntityCtrl<SpotSys_316> {
  scrollView!: ScrollView;
  icon2Scale!: Icon2Scale_316;
  floatCount!: FloatCount_316;
  /** What has been found. */
  bottomUI!: Node;

  curtain!: Node;
  washstand!: Node;
  mirror!: Node;
  /** These show their children when they are opened. */
  cabinet!: Node;
  cover!: Node;
  toiletPaper!: Node;
  basket!: Node;
  hammer!: Node;
  crack!: Node;
  brokenWall!: Node;

  /** The wife, and how she looks at each find and in the end. */
  female!: Sprite;
  looks!: readonly Picture[];
  /** The husband's face, in the mirror and behind it, and how it looks after each find. */
  male!: readonly Sprite[];
  moods!: readonly Picture[];
  /** What she does with the money. */
  clothesline!: Node;

  private finds = 0;
  private isDrawn = false;

  protected override onLoad(): void {
    super.onLoad();
    this.floatCount.on(FloatCount_316.EventType.FLOAT_SHOW, this._onFloatShow, this);
    this.input.on(SpotSys_316.EventType.TAP_SPOT, this._onTapSpot, this);

    for (const type of [TOUCH_MOVE, TOUCH_END]) this.curtain.on(type, this.drawCurtain, this);
    this.openByTap(this.mirror, () => this.mirrorRemove());
    this.openByTap(this.cabinet, () => this.showChild(this.cabinet, common.doorOpenLock));
    this.openByTap(this.cover, () => this.showChild(this.cover, common.openCabinet));
    this.openByTap(this.toiletPaper, () => this.showChild(this.toiletPaper, common.scatter));
    const laundry = this.basket.get('full');
    this.openByTap(laundry, () => {
      laundry.active = false;
      void this._onTapSpot(10, this.basket.get('spot_10').getComponent(SpotCom_316) as SpotCom_316);
    });
    this.crack.on(TOUCH_END, () => this.whenFree(this.crack, () => this.remark(this.crack, lines.crack)));
    this.washstand.on(TOUCH_END, () => this.whenFree(this.washstand, () => this.remark(this.washstand, lines.washstand)));
    drag(this, this.hammer, {
      onto: this.crack,
      grow: 1,
      takenSound: null,
      picked: (held) => Object.assign(held, { angle: 0 }),
      take: () => void this.hammerHit(),
    });
  }

  protected override async start(): Promise<void> {
    this.floatCount.init(TOTAL);
    this.scrollView.enabled = false;
    this.bottomUI.active = false;
    await this.tell(lines.start);
    this.scrollView.enabled = true;
    this.bottomUI.active = true;
    this.gudiemove();
  }

  /** Quick finds are spoken of at once: no voice cuts another off. */
  protected override hush(): void {}

  private _onFloatShow(float: Node, amount: number): void {
    write(float, `+${amount}`);
  }

  private async _onTapSpot(id: number, { node }: SpotCom_316): Promise<void> {
    void playCommonEffect_316(common.successS);
    this.input.findSpot(id);
    node.get('money').active = false;
    void this.floatCount.showFloat(spotNums[id - 1] as number);
    const isAll = this.floatCount.isOverTotal;
    void this.icon2Scale.showIcon(id, node.toStage());
    this.female.picture = this.looks[id - 1] as Picture;
    this.finds++;
    for (const face of this.male) face.picture = this.moods[this.finds] as Picture;
    if (isAll) this.hangOut();
    await this.playDialogs(lines[`item_${id}` as keyof typeof lines]);
    if (isAll) this.onGameSucc();
  }

  /** With a tap, or with a swipe that leaves the room where it is. */
  private drawCurtain(touch: Touch): void {
    if (touch.type === TOUCH_MOVE) touch.stop();
    if (touch.type === TOUCH_END || !isTap(touch)) this.whenFree(this.curtain, () => void this.curtainOpen());
  }

  private async curtainOpen(): Promise<void> {
    if (this.isDrawn) return;
    this.isDrawn = true;
    void playCommonEffect_316(common.curtain);
    await tween(this.curtain).by(0.5, { x: -this.curtain.width }).run();
    this.curtain.active = false;
  }

  private async mirrorRemove(): Promise<void> {
    void playCommonEffect_316(common.slide);
    tween(this.mirror).wait(0.4).to(0.1, { opacity: 0 }).start();
    await tween(this.mirror).by(0.5, { y: 100 }).run();
    this.mirror.active = false;
  }

  private showChild(prop: Node, sound: Clip): void {
    void playCommonEffect_316(sound);
    const closed = prop.getComponent(Sprite);
    if (closed) closed.enabled = false;
    for (const child of prop.children) child.active = true;
    this.input.registerTapSpot(prop);
  }

  /** She says what she thinks of a place that gives her nothing. */
  private remark(place: Node, line: DialogLine): void {
    hop(place);
    if (!this.speaks) void this.playDialogs(line);
  }

  /** It strikes once, and is back in its place. */
  private async hammerHit(): Promise<void> {
    const { hammer, crack } = this;
    const { position, angle } = hammer;
    Object.assign(hammer, { active: true, opacity: 255, angle: -60, position: { x: crack.x + 80, y: crack.y + 20 } });
    await tween(hammer).to(0.3, { angle: 20 }, { easing: 'backIn' }).run();
    void playCommonEffect_316(common.stoneBreak);
    crack.active = false;
    this.brokenWall.active = true;
    this.input.registerTapSpot(this.brokenWall);
    await tween(hammer).to(0.3, { opacity: 0 }).run();
    Object.assign(hammer, { opacity: 255, angle, position });
  }

  /** Laundered money has to dry, and he has to watch. */
  private hangOut(): void {
    this.female.picture = this.looks.at(-1) as Picture;
    this.scrollView.scrollTo({ x: 0.5 }, 0.8);
    this.clothesline.active = true;
    tween(this.clothesline).by(0.8, { y: -500 }, { easing: 'bounceOut' }).start();
  }
}
