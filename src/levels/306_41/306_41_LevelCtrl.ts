import { distance, type Node, type Picture, type ScrollView, type Sprite, stopTweens, TOUCH_END, type Touch, tween } from '../../engine';
import { hop, isTap } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { AUDIOS } from '../toolkit/306/306_Config';
import type { Spot_306 } from '../toolkit/306/common_com/Spot_306';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { flyToSlot } from '../toolkit/finding';
import { jellyCurveanim, Nodefillanim } from '../toolkit/motion';
import { choose, clickdragitemEvent } from '../toolkit/taps';
import { asides, bearable, items, shining, start } from './lines';

const BUS = 5;
const SIGN = 6;
const INVITATION = 9;

/** Stage units that a finger may move on the sign's text and still count as a tap. */
const TAP_RANGE = 150;

/** Units a second of a find on its way into the bar, and of the sign's text. */
const FLIGHT = 500;
const SCROLLING = 100;

/** A street to stroll along, on which everything reminds a huge man of her. */
export class LevelCtrl_306_41 extends DialogCtrl {
  scrollView!: ScrollView;
  spots!: readonly Spot_306[];
  iconBar!: Node;
  /** Couples in the street: no finds, but he has a remark for each. */
  couples!: readonly Node[];
  /** The text that runs through the window of the sign, now in its resting place. */
  led!: Node;
  sign!: Node;
  /** The invitation: its "card". */
  popup!: Node;

  male!: Node;
  /** How he looks at each find, and once he is comforted. */
  himself!: Sprite;
  griefs!: readonly Picture[];
  comforted!: Picture;
  tears!: Node;
  puddle!: Node;
  rainbow!: Sprite;
  /** The girl, as the water rises, and with her gift. */
  girl!: Sprite;
  girls!: readonly Picture[];
  /** The girl and he. They take no touches themselves, so that the street behind them can be dragged and tapped. */
  bystanders!: readonly Node[];

  protected override onLoad(): void {
    super.onLoad();
    this.popup.active = false;
    for (const spot of this.spots) {
      const find = () => void this.clickSpot(spot);
      // The text moves on under the finger, so that a tap may end beside it.
      if (spot.id === SIGN) clickdragitemEvent(this, spot.node, find, { most: TAP_RANGE });
      else spot.node.on(TOUCH_END, find, this);
    }
    this.sign.on(TOUCH_END, (touch: Touch) => touch.target === this.sign && isTap(touch) && this.shrugOff(this.sign, shining), this);
    this.scrollView.node.on(TOUCH_END, this.answerBystander, this);
    this.couples.forEach((couple, i) => {
      couple.on(TOUCH_END, (touch: Touch) => isTap(touch) && this.shrugOff(couple, bearable[i] as DialogLine), this);
    });
  }

  protected override async start(): Promise<void> {
    this.cry();
    this.scrollLed();
    await this.perform(() => this.playDialogs(start));
    this.gudiemove();
  }

  private cry(): void {
    const breath = tween(this.male)
      .call(() => AudioManager.playEffect('lv306_41_2'))
      .to(0.7, { scale: 1.02 }, { easing: 'bounceIn' })
      .to(1, { scale: 1 });
    for (const _ of [1, 2]) breath.to(1, { scale: 1.02 }).to(1, { scale: 1 });
    breath.forever().start();
  }

  private shrugOff(sight: Node, line: DialogLine): void {
    hop(sight);
    this.remark(line);
  }

  /** Answers a tap on the girl or on him, if there is no find behind them. */
  private answerBystander(touch: Touch): void {
    const i = this.bystanders.findIndex((somebody) => somebody.holds(touch.location));
    if (i >= 0 && isTap(touch) && touch.target === this.scrollView.node) this.remark(asides[i] as DialogLine);
  }

  /** Never cuts short what he says about a find: the last of these lines ends the level. */
  private remark(line: DialogLine): void {
    if (!this.speaks) void this.playDialogs(line);
  }

  private async clickSpot(spot: Spot_306): Promise<void> {
    if (!this.isCanCtrl || !spot.isFindAble) return;
    spot.isFindAble = false;
    if (spot.id === INVITATION) await this.readInvitation();
    void this.findSpot(spot);
  }

  private async readInvitation(): Promise<void> {
    const card = this.popup.get('card');
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.scrollView.enabled = false;
    this.popup.active = true;
    card.scale = 0;
    await tween(card).to(0.5, { scale: 1 }, { easing: 'backOut' }).run();
    await choose([this.popup]);
    await tween(card).to(0.5, { scale: 0 }, { easing: 'backIn' }).run();
    this.popup.active = false;
    this.scrollView.enabled = true;
  }

  private async findSpot(spot: Spot_306): Promise<void> {
    const { id, node } = spot;
    spot.isFind = true;
    this.hush();
    void AudioManager.playEffect(AUDIOS.findSpot.name);
    void Nodefillanim(node.get('mark'), { seconds: 0.75 });
    void this.showIcon(id, node.get('mark'));
    this.grieve(id);
    if (id === BUS) this.driveOff(node.get('thing'));
    else void jellyCurveanim(node.get('thing'));
    if (id === SIGN) this.stopLedScroll();

    const isAllFind = this.spots.every(({ isFind }) => isFind);
    if (isAllFind) {
      this.girl.picture = this.girls.at(-1) as Picture;
      void Nodefillanim(this.rainbow.node, { seconds: 1.2 });
    }
    await this.playDialogs(items[id - 1] as (typeof items)[number]);
    if (!isAllFind) return;
    this.isCanCtrl = false;
    this.himself.picture = this.comforted;
    this.tears.active = false;
    await this.wait(1);
    this.onGameSucc();
  }

  private showIcon(id: number, from: Node): Promise<void> {
    const icon = this.iconBar.get(`${id}`);
    return flyToSlot(icon, from, { seconds: distance(icon.toStage(), from.toStage()) / icon.stageScale().x / FLIGHT, easing: 'sineIn' });
  }

  /** He takes it to heart, and the water rises. */
  private grieve(id: number): void {
    const { length } = this.spots.filter(({ isFind }) => isFind);
    this.himself.picture = this.griefs[id - 1] as Picture;
    this.girl.picture = this.girls[length < 4 ? 0 : length < 7 ? 1 : 2] as Picture;
    tween(this.puddle)
      .to(0.6, { scale: 0.4 + length * 0.08 }, { easing: 'backOut' })
      .start();
  }

  private driveOff(bus: Node): void {
    void AudioManager.playEffect(AUDIOS.busRun.name);
    tween(bus).to(2, { scale: 0.1, y: 96 }, { easing: 'quadIn' }).set({ opacity: 0 }).start();
  }

  /** How far out the text is when nothing of it shows. */
  private get ledEnd(): number {
    return (this.led.width + (this.led.parent as Node).width) / 2;
  }

  private scrollLed(): void {
    const end = this.ledEnd;
    tween(this.led)
      .set({ x: -end })
      .to((2 * end) / SCROLLING, { x: end })
      .forever()
      .start();
  }

  /** The text runs on to its resting place, through another round if that lies behind it. */
  private stopLedScroll(): void {
    const { led, ledEnd } = this;
    stopTweens(led);
    const way = tween(led);
    if (led.x > 0) way.to((ledEnd - led.x) / SCROLLING, { x: ledEnd }).set({ x: -ledEnd });
    way.to((led.x > 0 ? ledEnd : -led.x) / SCROLLING, { x: 0 }).start();
  }
}
