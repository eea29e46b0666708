import { input, type Label, type Node, stopTweens, TOUCH_END, TOUCH_START, type Touch, tween } from '../../../engine';
import { GameGlobal } from '../../../script/adapter/GameGlobal';
import type { LevelBar } from '../../../script/common/LevelBar';
import { LevelCtrl_CommonResult } from '../../../script/common/LevelCtrl_CommonResult';
import { onTap } from '../../../script/common/onTap';
import { countAsPopup } from '../../../script/layer/openPopup';
import { AudioManager } from '../../../script/manager/AudioManager';
import { bus } from '../../../script/manager/ListenerManager';
import { VideoManager } from '../../../script/manager/VideoManager';
import { ListenerType } from '../../../script/Struct/ListenerType';
import { ADDHINTLIST, CLOSEGUIDE, CLOSESETTIME, SWITCHGUIDEHINT, UPDATEHINT } from '../LevelCtrl';
import { Countdown } from './Countdown';

/** What one generation of the bar does differently from the next. */
export interface BarRules {
  /** Without an answer in the level's record the hint button stays away. */
  readonly checksAnswer: boolean;
  /**
   * What lets the idle finger show. Two switches: the level's own, and one that closes with a bought hint and opens with
   * the next step. Or the level's switch alone, which then does both.
   */
  readonly switches: 'both' | 'one';
  /** Where the second switch stands at first. */
  readonly stepOpen: boolean;
  /** Whether a new hint step lets the finger show again. */
  readonly stepShowsFinger: boolean;
  /** Whether a negative step number means the next one. */
  readonly negativeIsNext: boolean;
  /** Whether the level can switch the finger. */
  readonly hearsSwitch: boolean;
  /** Whether the finger goes by itself after a while. */
  readonly fingerLeaves: boolean;
  /** What it notes in the log: that the finger shows, or the step it is told to take. */
  readonly logs: 'finger' | 'step' | null;
}

/** Seconds that the page for step hints takes to open. */
export const PAGE_GROWS = 0.6;

/** Seconds that the idle finger shows at a time. */
const FINGER_TIME = 5;

/** A level's own countdown, with more time, a hint and an idle finger. The level drives it by events on its root. */
export class TimeHintsystem extends Countdown implements LevelBar {
  /** What a level tells its bar, on the level's root. */
  static readonly EventType = { CLOSEGUIDE, CLOSESETTIME, UPDATEHINT, ADDHINTLIST, SWITCHGUIDEHINT } as const;

  rules!: BarRules;
  override totalTime = 300;
  override addtime = 180;
  isopenguidehint = false;
  Restartbtn: Node | null = null;
  /** 0: the level's answer; 1: a hint for each step. */
  hinttype = 0;
  hintstep = 0;
  hintlist: readonly string[] = ['提示内容1', '提示内容1'];
  /** The level's own page for step hints. */
  titleLayer: Node | null = null;
  titleLabel: Label | null = null;
  btn_close: Node | null = null;
  answerbtn: Node | null = null;

  isshowhint = false;
  endFreeOffer: ((isSpent: boolean) => void) | null = null;

  private levelNode!: Node;
  private isshowguidehint = true;
  /** The one that touched the level last. */
  private finger = -1;
  /** The page for step hints is on its way out. */
  private pageCloses = false;

  protected override onLoad(): void {
    this.levelNode = this.node.parent as Node;
    if (!this.levelNode.getComponent(LevelCtrl_CommonResult)) console.log('未绑定当前关卡节点');
    this.addEvent();
    this.isshowguidehint = this.rules.stepOpen;
    super.onLoad();
    const hintPopupButton = this.levelNode.parent?.parent?.find('top/btn_hint');
    if (hintPopupButton) hintPopupButton.active = false;
    this.preparePage();
    if (!this.rules.checksAnswer) return;
    this.hintbtn.active = !['', '无'].includes(this.answerText);
    if (!this.hintbtn.active) this.isshowguidehint = false;
  }

  protected override start(): void {
    super.start();
    this.Restartbtn?.on(TOUCH_END, this.restartGame, this);
    this.upBtnUI();
  }

  protected override onDisable(): void {
    this.closesettime();
    this.levelNode.events.offOwner(this);
  }

  private addEvent(): void {
    const { EventType } = TimeHintsystem;
    this.levelNode.on(EventType.CLOSEGUIDE, this.closeguide, this);
    this.levelNode.on(EventType.CLOSESETTIME, this.closesettime, this);
    this.levelNode.on(EventType.UPDATEHINT, this.updatehint, this);
    this.levelNode.on(EventType.ADDHINTLIST, this.addhintlist, this);
    this.levelNode.on(TOUCH_START, this.onTouch, this);
    if (this.rules.hearsSwitch) this.levelNode.on(EventType.SWITCHGUIDEHINT, this.openguidehint, this);
  }

  // --- time --------------------------------------------------------------------------------------------------------

  protected timeIsUp(): void {
    this.closeguide();
    this.levelNode.getComponent(LevelCtrl_CommonResult)?.onGameFail();
  }

  /** Stops the countdown for good. There is nothing left to help with. */
  private closesettime(): void {
    this.stopTime();
    this.closeguide();
  }

  private restartGame(): void {
    this.scheduleOnce(() => bus.trigger(ListenerType.RESTART_GAME));
  }

  // --- hints -------------------------------------------------------------------------------------------------------

  private get answerText(): string {
    return GameGlobal.currLevelData?.answer ?? '';
  }

  /** What the hint button would show now. */
  private get hint(): string {
    if (this.hinttype === 0) return this.answerText;
    return this.hinttype === 1 ? (this.hintlist[this.hintstep] ?? '') : '';
  }

  protected showhint(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.closeguide();
    const content = this.hint;
    if (!content) return;
    if (this.isshowhint) {
      this.closeOffer(true);
      this.open(content);
      return;
    }
    VideoManager.showVideo(this, {
      goOn: () => {
        this.isshowhint = true;
        this.closeOffer(false);
        if (this.rules.switches === 'both') this.isshowguidehint = false;
        else this.isopenguidehint = false;
        this.upBtnUI();
        this.open(this.hinttype === 1 ? this.hint || content : content);
      },
    });
  }

  private closeOffer(isSpent: boolean): void {
    this.endFreeOffer?.(isSpent);
    this.endFreeOffer = null;
  }

  private open(content: string): void {
    if (this.hinttype === 1 && this.titleLayer && this.titleLabel) this.openhint1(content);
    else bus.trigger(ListenerType.OPENTITLELAYER, 0, content);
  }

  upBtnUI(): void {
    this.hintbtn.get('ad').active = !this.isshowhint;
    this.hintbtn.get('Label').x = this.isshowhint ? 0 : 40;
  }

  /** Another step: its hint has to be paid for anew, unless a free one is still on offer. */
  private updatehint(step?: number | null): void {
    if (this.rules.logs === 'step') console.log(step);
    const next = step === undefined || step === null || (step < 0 && this.rules.negativeIsNext);
    this.hintstep = next ? this.hintstep + 1 : step;
    this.isshowhint = this.endFreeOffer !== null;
    if (this.rules.switches === 'both') this.isshowguidehint = true;
    else this.isopenguidehint = this.rules.stepShowsFinger;
    this.upBtnUI();
  }

  private addhintlist(list: readonly string[]): void {
    this.hintlist = list;
  }

  // --- the page for step hints -------------------------------------------------------------------------------------

  private preparePage(): void {
    if (!this.titleLayer) return;
    this.titleLayer.active = false;
    countAsPopup(this.titleLayer);
    this.btn_close?.on(TOUCH_END, this.closehint1, this);
    if (this.answerbtn) onTap(this.answerbtn, this, this.answer);
  }

  private openhint1(text: string): void {
    const { titleLayer, titleLabel } = this;
    if (!titleLayer || !titleLabel) return;
    // The bar lies at the screen's lower edge, its page in the middle of the level.
    titleLayer.position = this.node.pointOf(this.levelNode);
    titleLayer.active = true;
    this.pageCloses = false;
    titleLabel.text = text;
    this.scheduleOnce(() => {
      if (titleLabel.node.parent) titleLabel.node.parent.height = titleLabel.node.height;
    }, 0.1);
    const body = titleLayer.get('animationNode');
    stopTweens(body);
    body.scale = 0;
    tween(body).to(PAGE_GROWS, { scale: 1 }, { easing: 'backOut' }).start();
  }

  private closehint1(): void {
    if (this.pageCloses) return;
    this.pageCloses = true;
    const page = this.titleLayer as Node;
    const body = page.get('animationNode');
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    stopTweens(body);
    tween(body)
      .to(0.4, { scale: 0 }, { easing: 'backIn' })
      .call(() => {
        page.active = false;
      })
      .start();
  }

  /** The whole answer, for a video each time. */
  private answer(): void {
    if (this.pageCloses) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    if (!this.answerText) return;
    VideoManager.showVideo(this, { goOn: () => bus.trigger(ListenerType.OPENTITLELAYER, 0, this.answerText) });
  }

  // --- the idle finger ---------------------------------------------------------------------------------------------

  protected override onhintguide(): void {
    const allowed = this.isopenguidehint && (this.rules.switches === 'one' || this.isshowguidehint);
    if (!allowed) return;
    if (this.rules.logs === 'finger') console.log('???');
    super.onhintguide();
    if (this.rules.fingerLeaves) this.scheduleOnce(this.closeguide, FINGER_TIME);
  }

  /** Whoever touches the level is busy, for as long as the finger stays. */
  protected override get isHeld(): boolean {
    return input.isHeard(this.finger);
  }

  private onTouch(touch: Touch): void {
    this.finger = touch.finger;
    this.closeguide();
  }

  private openguidehint(open = true): void {
    this.isopenguidehint = open;
    this.closeguide();
  }
}
