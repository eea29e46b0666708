import { Label, Node, type Picture, Sprite, TOUCH_END } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { CLOSESETTIME, isLevelBar, type LevelBar, TIME_BOUGHT } from '../common/LevelBar';
import { LevelTime } from '../common/LevelTime';
import { onTap } from '../common/onTap';
import { GameData } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { bus } from '../manager/ListenerManager';
import { refreshHints } from '../manager/pay';
import { type Asker, VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { addmovebtn } from './addmovebtn';

/** Seconds that the time-over popup gives back. */
const RESTORED_TIME = 180;

/**
 * The time and the hints of the level that runs. A level without a bar of its own gets this one: a countdown, more time, the
 * answer and a restart. Into a level's own bar it puts the player's free hints.
 */
export class GameBar extends LevelTime {
  btn_addtime!: Node;
  btn_hint2!: Node;
  hintfreecountLabel!: Label;
  btn_restart!: Node;
  /** The bulb beside a free hint. */
  hint_sp!: Picture;

  /** The answer is paid for. */
  isshowhint = false;
  /** The next look at the answer costs a free hint. */
  private isOffered = false;
  isplayanim = true;
  /** Called when time has run out. */
  timeOver: () => void = () => {};

  protected level: Node | null = null;
  /** The visit to the level, on whose behalf videos are asked for. */
  private visit: Asker = this;

  protected override onLoad(): void {
    this.initaddtimesys();
    bus.register(ListenerType.refreshhitBtn1, this, this.refreshhitBtn);
    bus.register(ListenerType.refreshhitBtn2, this, this.refreshhitBtn2);
  }

  private initaddtimesys(): void {
    onTap(this.btn_addtime, this, this.addtimeVideo);
    onTap(this.btn_hint2, this, this.showhint);
    this.btn_restart.on(TOUCH_END, this.onClickRestart, this);
  }

  /** A level has arrived. */
  serve(level: Node, visit: Asker): void {
    this.level = level;
    this.visit = visit;
    level.on(CLOSESETTIME, this.closesetime, this);
    if (level.getChildByName('timehintsystem')) {
      this.isplayanim = true;
      this.leveladdfreehintcount(level);
    } else {
      console.log('没有timehintsystem');
      this.addnewtimesys();
    }
  }

  protected override onDisable(): void {
    this.closesetime();
    this.hide();
  }

  private hide(): void {
    for (const own of [this.timelabel, this.btn_addtime, this.btn_hint2, this.btn_restart]) own.active = false;
  }

  private addnewtimesys(): void {
    this.resumer_Time();
    this.isshowhint = false;
    this.btn_restart.active = true;
    this.btn_hint2.active = this.answer !== '';
    this.offerFreeHint(this.btn_hint2.active && GameData.hintfreecount > 0);
    this.upBtnUI();
    this.timelabel.active = true;
    this.btn_addtime.active = true;
    for (const button of [this.btn_addtime, this.btn_hint2, this.btn_restart]) addmovebtn(button);
  }

  private onClickRestart(): void {
    bus.trigger(ListenerType.RESTART_GAME);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  // --- time --------------------------------------------------------------------------------------------------------

  resumer_Time(): void {
    this.closesetime();
    this.usedTime = 0;
    this.showTime();
    this.startTime();
  }

  /** After time has run out and a video was watched. */
  restoreTime(): void {
    this.resumer_Time();
    this.usedTime = Math.max(0, this.totalTime - RESTORED_TIME);
    this.showTime();
    this.level?.emit(TIME_BOUGHT, RESTORED_TIME);
  }

  protected timeIsUp(): void {
    this.timeOver();
  }

  closesetime(): void {
    this.stopTime();
  }

  private addtimeVideo(): void {
    this.sellTime(this.btn_addtime, this.visit, this.timelabel.get('addlbl'));
  }

  // --- the answer --------------------------------------------------------------------------------------------------

  private get answer(): string {
    const answer = GameGlobal.currLevelData?.answer ?? '';
    return answer === '无' ? '' : answer;
  }

  private showhint(): void {
    const open = () => {
      this.upBtnUI();
      bus.trigger(ListenerType.OPENTITLELAYER, 0, this.answer);
    };
    if (this.isshowhint) {
      open();
      if (this.isOffered) this.usehintfreecount();
      return;
    }
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    VideoManager.showVideo(this.visit, {
      goOn: () => {
        this.isshowhint = true;
        this.offerFreeHint(false);
        open();
      },
    });
  }

  private offerFreeHint(isOffered: boolean): void {
    this.isOffered = isOffered;
    this.isshowhint ||= isOffered;
    this.hintfreecountLabel.node.active = isOffered;
    this.btn_hint2.get('hint').active = isOffered;
  }

  private usehintfreecount(): void {
    this.offerFreeHint(false);
    this.spendFreeHint();
  }

  private spendFreeHint(): void {
    GameData.addfreehint(-1);
    console.log('剩余免视屏提示提示次数', GameData.hintfreecount);
    FloatManager.ins.showFloatTips('已使用提示');
    refreshHints();
  }

  private upBtnUI(): void {
    this.btn_hint2.get('ad').active = !this.isshowhint;
    this.btn_hint2.get('Label').x = this.isshowhint ? 0 : 40;
  }

  /** A gift has brought free hints: the button takes one up, unless this level's answer is paid for already. */
  private refreshhitBtn(): void {
    if (GameData.hintfreecount === 0 || this.isshowhint) return;
    this.offerFreeHint(true);
    this.upBtnUI();
  }

  // --- a level's own bar -------------------------------------------------------------------------------------------

  private refreshhitBtn2(): void {
    const { level } = this;
    if (GameData.hintfreecount <= 0) return;
    this.isplayanim = false;
    if (level?.activeInTree && level.getChildByName('timehintsystem')) this.leveladdfreehintcount(level);
  }

  /** Leaves time and hints to the level's bar, and offers it a free hint while there is one. */
  private leveladdfreehintcount(root: Node): void {
    this.hide();
    const holder = root.get('timehintsystem');
    const bar = holder.components[0];
    if (!bar) {
      console.log('没有timehintsystem的脚本');
      return;
    }
    if (!isLevelBar(bar) || !bar.hintbtn || bar.isshowhint) {
      console.log('timehintsystem异常');
      return;
    }
    if (GameData.hintfreecount > 0) this.offerToBar(holder, bar);
    if (this.isplayanim) for (const button of [bar.hintbtn, bar.Restartbtn, bar.addtimebtn]) addmovebtn(button);
  }

  private offerToBar(holder: Node, bar: LevelBar): void {
    const { hintbtn } = bar;
    bar.isshowhint = true;
    bar.upBtnUI();

    const count = new Node('hintlab');
    count.position = { x: hintbtn.x + 15, y: hintbtn.y + 20 - hintbtn.height };
    const label = count.addComponent(new Label());
    Object.assign(label, { fontSize: 28, outline: 1, outlineColor: 0x000000, text: '-1' });
    const bulb = new Node('dengpao');
    bulb.position = { x: count.x - 40, y: count.y + 10 };
    bulb.scale = 0.5;
    bulb.addComponent(new Sprite()).picture = this.hint_sp;
    for (const badge of [count, bulb]) {
      badge.active = hintbtn.active;
      holder.addChild(badge);
    }

    bar.endFreeOffer = (isSpent) => {
      if (isSpent) this.spendFreeHint();
      count.active = false;
      bulb.active = false;
    };
  }
}
