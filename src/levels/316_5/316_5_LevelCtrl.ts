import {
  distance,
  type Label,
  type Mask,
  type Node,
  type Picture,
  type Point,
  type ScrollView,
  type Sprite,
  stopTweens,
  TOUCH_END,
  type Touch,
  tween,
} from '../../engine';
import { TIME_BOUGHT } from '../../script/common/LevelBar';
import { hop, never } from '../../script/common/signs';
import { TapLayer } from '../../script/layer/TapLayer';
import { AudioManager } from '../../script/manager/AudioManager';
import { SpotCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { EntityCtrl } from '../toolkit/316/EntityCtrl';
import type { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import type { FloatCount_316 } from '../toolkit/316/sys/316_FloatCount';
import { AniType, type Icon2Scale_316 } from '../toolkit/316/sys/316_Icon2Scale';
import { SpotSys_316 } from '../toolkit/316/sys/316_SpotSys';
import { TimeOut_316 } from '../toolkit/316/sys/316_TimeOut';
import { EcsMag_316 } from '../toolkit/316/utils/316_EcsMag';
import { Guide_316 } from '../toolkit/316/utils/316_Guide';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { drag, goHome } from '../toolkit/drag';
import { Nodefillanim, showOnly, swing, type Turns } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { extraClue, lines } from './lines';

const CLUES = 10;
/** Clues with a way of their own. The mark is in the photo, the paper in the suitcase, the banner under its dirt. */
const [PHOTO, MARK, PAPER, BANNER] = [3, 4, 6, 7];

/** Seconds for the one call. */
export const CALL_TIME = 20;
/** The third contact. */
const POLICE = 2;

/** The bubbles of what she says aloud, and of what she thinks or hears on the phone. */
const [ALOUD, ASIDE] = [0, 2];

const headshake: Turns = [
  [0.1, 5],
  [0.2, -5],
  [0.1, 0],
];

/** The way of the cloth over the banner, and its speed. */
const strokes: readonly Point[] = [
  { x: -90, y: 214 },
  { x: -80, y: 187 },
  { x: -70, y: 215 },
  { x: -55, y: 214 },
  { x: -40, y: 182 },
  { x: -20, y: 214 },
  { x: -18, y: 182 },
];
const WIPE_SPEED = 200;

/** How far the room is scrolled when the man comes in. */
const ENTRANCE = 47;

/** A cellar to pan through: ten clues tell a woman what company has hired her, and one call can get her out. */
export class LevelCtrl_316_5 extends EntityCtrl<SpotSys_316> {
  dialog!: DialogSys_316;
  icon!: Icon2Scale_316;
  clueTitle!: FloatCount_316;
  scroll!: ScrollView;
  guide!: Node;

  photo!: Node;
  suitcase!: Node;
  cloth!: Node;
  banner!: Node;
  stain!: Node;
  phone!: Node;

  /** What opens over the room, by number: the photo, the phone, and the cards of the two endings. */
  holder!: Node;
  popup!: Node;
  num!: Label;
  timeOut!: TimeOut_316;
  callBubble!: Node;
  card!: Mask;

  female!: Sprite;
  /** How she looks at each clue, and last when all is lost. */
  looks!: readonly Picture[];
  calling!: Picture;
  relieved!: Picture;
  male!: Node;

  private curFindCount = 0;
  /** Clues that she has begun to speak of. */
  private readonly told = new Set<number>();

  protected override onLoad(): void {
    super.onLoad();
    this.input.on(SpotSys_316.EventType.TAP_SPOT, this._onSpotTouchEnd, this);
    this.timeOut.on(TimeOut_316.EventType.UPDATE_TIME, this.showTime, this);
    this.timeOut.on(TimeOut_316.EventType.END, this.gameFail, this);
    this.node.on(TIME_BOUGHT, this.addTime, this);
    const guide = this.guide.getComponent(Guide_316);
    if (guide) guide.endCall = [{ target: this, method: 'onWaveTouchEnd' }];
    this.openByTap(this.suitcase, () => this.openSuitcase());
    drag(this, this.cloth, {
      onto: this.banner,
      grow: 1.05,
      takenSound: null,
      miss: (hand) => this.clothHome(hand),
      take: () => void this.clothWipe(),
    });
    this.phone.on(TOUCH_END, this.tryPhone, this);
    this.banner.on(TOUCH_END, this.tryBanner, this);
    this.photo.on(TOUCH_END, this.lookAgain, this);
    this.popup.get('3/print').on(TOUCH_END, this.wrongFace, this);
    this.holder.get('block').on(TOUCH_END, this.putPhotoDown, this);
  }

  protected override async start(): Promise<void> {
    this.clueTitle.init(CLUES, 0, '找到所有线索($1/$2)');
    void playCommonEffect_316(common.femaleBreath, true);
    this.lookRound();
    await this.speak(lines.start);
    if (this.curFindCount > 0) return;
    this.guide.active = true;
    void this.speak(lines.guide_1);
  }

  /** There is more than fits the screen: the room slides by until the player takes hold of it. */
  private lookRound(): void {
    this.scroll.scrollTo({ x: 1 });
    this.scroll.scrollTo({ x: 0.5 }, 3);
  }

  /** The finger of the beginning taps: a ripple shows where. */
  onWaveTouchEnd(): void {
    TapLayer.Ins?.showTap(this.guide.toStage());
  }

  // --- lines --------------------------------------------------------------------------------------------------------------

  /** Speaks a line whose voice, unlike those of the clues, cuts no other voice short. */
  private speak({ audio, ...line }: DialogLine): Promise<void> {
    if (audio) void AudioManager.playEffect(audio);
    return this.playDialogs(line);
  }

  /** Says something only if nobody speaks. */
  private remark(line: DialogLine): void {
    if (!this.speaks) void this.speak(line);
  }

  /** The line stays up until its bubble is told to go, or has something new to say. */
  private stay(line: DialogLine): void {
    this.dialog.setDialogAttrById({ autoHide: false }, line.id);
    void this.speak(line);
  }

  private letGo(bubble: number): void {
    this.dialog.setDialogAttrById({ autoHide: true }, bubble);
    this.dialog.hideDialog(bubble);
  }

  // --- clues --------------------------------------------------------------------------------------------------------------

  private _onSpotTouchEnd(id: number, { node }: SpotCom_316, touch: Touch): void {
    if (id === PHOTO) {
      this.letGo(ALOUD);
      void this.showPopup(PHOTO, node);
    }
    if (id === MARK) touch.stop();
    if (id === PAPER) node.active = false;
    void this.findSpot(id, node);
  }

  private async findSpot(id: number, node: Node): Promise<void> {
    this.input.findSpot(id);
    void playCommonEffect_316(common.successS);
    this.curFindCount++;
    void this.clueTitle.showFloat(1);
    this.female.picture = this.looks[id - 1] as Picture;
    if (this.guide.active) {
      this.guide.active = false;
      this.letGo(ASIDE);
    }
    if (id === PHOTO) this.flyUnseen();
    if (id === MARK) {
      this.dialog.setDialogAttrById({ autoHide: true }, ASIDE);
      await Nodefillanim(node.get('quan'));
    }
    this.hush();
    await this.icon.showIcon(id, node.toStage());
    this.told.add(id);
    const isLast = this.told.size === CLUES;
    await this.playDialogs(lines[`item_${id}` as keyof typeof lines]);
    if (id === PHOTO || id === MARK) this.photoTold();
    if (isLast) this.phoneLights();
    else if (this.told.size === CLUES - 1 && !this.isFound(MARK) && !this.holder.active) void this.speak(lines.familiar);
  }

  /** The copy that flies to its frame stays invisible for a second: the photo itself is just opening. */
  private flyUnseen(): void {
    for (const icon of this.icon.getIcon(PHOTO)) {
      const flyer = icon.flyer();
      if (!flyer) continue;
      flyer.opacity = 0;
      flyer.after(1, () => {
        flyer.opacity = 255;
      });
    }
  }

  /** It can be put away once she has spoken of both its clues, in whichever order. */
  private photoTold(): void {
    this.icon.aniType = AniType.Mask;
    if (this.told.has(PHOTO) && this.told.has(MARK)) {
      this.closePopup();
      this.photo.active = false;
    } else if (this.holder.active && !this.isFound(MARK)) this.stay(extraClue);
  }

  private isFound(clue: number): boolean {
    return this.input.getSpotAttr(clue).some(({ isFind }) => isFind);
  }

  private wrongFace({ currentTarget: print }: Touch): void {
    if (this.isFound(MARK)) return;
    never(print);
    if (!this.speaks) this.stay(lines.stranger);
  }

  /** For a tap beside the photo: it goes back to its place, until its second clue is found. */
  private putPhotoDown(): void {
    if (!this.told.has(PHOTO) || this.isFound(MARK) || !this.popup.get('3').active) return;
    this.closePopup();
    this.letGo(ASIDE);
    this.icon.aniType = AniType.Mask;
  }

  private lookAgain(): void {
    if (!this.told.has(PHOTO) || this.isFound(MARK)) return;
    void this.showPopup(PHOTO, this.photo);
    this.stay(extraClue);
  }

  private openSuitcase(): void {
    void playCommonEffect_316(common.paper);
    this.shownode(this.suitcase, 1);
    this.suitcase.get('zhiz_6').active = true;
  }

  private async clothHome(hand: Node): Promise<void> {
    const way = distance((hand.parent as Node).pointOf(this.cloth), hand);
    if (way <= 50) return;
    await swing(hand, headshake);
    await goHome(hand, this.cloth, way / 500, 'cubicOut');
  }

  private tryBanner(): void {
    if (!this.stain.active) return;
    hop(this.banner);
    this.remark(lines.dirty);
  }

  private async clothWipe(): Promise<void> {
    const { cloth, stain, banner } = this;
    const home = cloth.position;
    const sound = playCommonEffect_316(common.wipe, true);
    Object.assign(cloth, { active: true, position: strokes[0] });
    const legs = strokes.slice(1).map((to, i) => ({ to, seconds: distance(strokes[i] as Point, to) / WIPE_SPEED }));
    tween(stain)
      .to(
        legs.reduce((sum, { seconds }) => sum + seconds, 0),
        { opacity: 0 },
      )
      .start();
    for (const { to, seconds } of legs) await tween(cloth).to(seconds, to).run();
    AudioManager.stopEffect(await sound);
    stain.active = false;
    tween(cloth).to(0.5, home, { easing: 'cubicOut' }).start();
    EcsMag_316.addCom(banner, SpotCom_316);
    void this.findSpot(BANNER, banner);
  }

  // --- the call -----------------------------------------------------------------------------------------------------------

  private tryPhone(): void {
    if (this.phone.get('screen').active) return;
    hop(this.phone);
    this.remark(lines.dark);
  }

  private phoneLights(): void {
    const { phone } = this;
    phone.get('screen').active = true;
    tween(phone).to(0.1, { angle: 5 }).to(0.1, { angle: -5 }).forever().start();
    this.openByTap(phone, () => void this.openPhone());
    this.stay(lines.isAll);
  }

  private async openPhone(): Promise<void> {
    const { phone, timeOut } = this;
    this.dialog.hideDialogImmed(ALOUD);
    const opening = this.showPopup(11, phone);
    stopTweens(phone);
    phone.active = false;
    this.stay(lines.guide_2);
    await opening;
    timeOut.newTimeout(CALL_TIME);
    const panel = this.popup.get('11');
    const contact = await choose(panel.get('list').children);
    timeOut.pause();
    this.letGo(ASIDE);
    this.num.node.active = false;
    panel.get('list').active = false;
    panel.get('talk').active = true;
    showOnly(panel.get('talk/who'), `${contact + 1}`);
    this.female.picture = this.calling;
    const tone = await playCommonEffect_316(common.phoneIdle, true);
    await this.wait(3);
    AudioManager.stopEffect(tone);
    this.callBubble.position = { x: -44, y: 318 };
    await this.speak([lines.end_1, lines.end_2, lines.end_3][contact] as DialogLine);
    if (contact !== POLICE) return this.gameFail();
    await this.wait(1);
    await this.gameSuccess();
  }

  private showTime(used: number): void {
    this.num.text = `${Math.max(0, Math.floor(this.timeOut.totalTime - used))}`;
  }

  private addTime(seconds: number): void {
    this.timeOut.totalTime += seconds;
  }

  // --- what opens over the room -------------------------------------------------------------------------------------------

  private showPopup(name: number, from: Node): Promise<void> {
    this.icon.aniType = AniType.Plain;
    const panel = this.popup.get(`${name}`);
    this.holder.active = true;
    showOnly(this.popup, panel.name);
    Object.assign(panel, { scale: 0, position: this.popup.pointOf(from) });
    return tween(panel).to(0.5, { x: 0, y: 0, scale: 1 }, { easing: 'backOut' }).run();
  }

  private closePopup(): void {
    this.holder.active = false;
  }

  private async gameSuccess(): Promise<void> {
    showOnly(this.popup, '12');
    this.female.picture = this.relieved;
    void playCommonEffect_316(common.cheer);
    await tween(this.popup.get('12/word')).to(3, { width: 420 }, { easing: 'quadIn' }).run();
    await this.wait(0.5);
    this.onGameSucc();
  }

  private async gameFail(): Promise<void> {
    this.letGo(ASIDE);
    this.closePopup();
    await this.maleAppear();
    await this.speak(lines.over);
    void playCommonEffect_316(common.femaleScare);
    await this.showLoss();
    await this.wait(0.5);
    this.onGameFail();
  }

  private async maleAppear(): Promise<void> {
    this.female.picture = this.looks.at(-1) as Picture;
    this.scroll.enabled = false;
    const { content } = this.scroll;
    await tween(content)
      .to(Math.abs(ENTRANCE - content.x) / 100, { x: ENTRANCE })
      .run();
    await tween(this.male).to(1, { x: 0 }).run();
  }

  /** The last card is wiped into sight from its upper right corner. */
  private async showLoss(): Promise<void> {
    const { card } = this;
    const { width, height } = card.node;
    this.holder.active = true;
    showOnly(this.popup, '13');
    card.clear();
    const onStep = (part: number) => card.draw({ x: width * (0.5 - part), y: height * (0.5 - part) }, 300);
    await tween(card.node).to(0.5, {}, { easing: 'cubicOut', onStep }).run();
  }

  protected override onLost(): void {
    this.timeOut.pause();
    this.female.picture = this.looks.at(-1) as Picture;
  }
}
