/*
 * Runs a self-contained countdown with buttons for more time and for the answer, and a finger that
 * shows after idle seconds. One scheduled tick drives it all: it advances the used time and the
 * idle count, redraws the display, and fails the level when time is up. Both purchases go through
 * VideoManager and take effect in its goOn callback.
 */
import { Component, Label, type Node, type Point, TOUCH_END } from '../../../engine';
import { GameGlobal } from '../../../script/adapter/GameGlobal';
import { LevelCtrl_CommonResult } from '../../../script/common/LevelCtrl_CommonResult';
import { onTap } from '../../../script/common/onTap';
import { AudioManager } from '../../../script/manager/AudioManager';
import { bus } from '../../../script/manager/ListenerManager';
import { VideoManager } from '../../../script/manager/VideoManager';
import { ListenerType } from '../../../script/Struct/ListenerType';
import { flyAddedTime, hideFinger, showFinger } from './barMotion';

/**
 * The first and smallest bar, on a node "timesys" that the host does not look for: so the host's own bar stands beside
 * it. It hears nothing from its level, and each hint costs a video.
 */
export class lv516_7_timesys extends Component {
  warnTime = 8;
  /**
   * Serves both as the schedule's interval and as the seconds added per tick, so the two agree.
   */
  step = 1;
  usedTime = 0;
  totalTime = 180;
  addtime = 60;
  timelabel!: Node;
  addtimebtn!: Node;
  hintbtn!: Node;
  timeguideNode!: Node;
  private recordhinttime = 0;
  private isWarn = false;
  private ticking = false;
  private _timeFormat = '';
  private startpos: Point = { x: 0, y: 0 };

  protected override onLoad(): void {
    // The label's text is the format, so it must be read before showTime overwrites it.
    this._timeFormat = this.timeText.text;
    this.showTime();
    this.startpos = this.timeguideNode.get('finger').position;
  }

  protected override start(): void {
    this.ticking = true;
    this.schedule(this._updateTime, this.step);
    onTap(this.addtimebtn, this, this.addtimeVideo);
    this.hintbtn.on(TOUCH_END, this.hint, this);
    this.timeguideNode.active = false;
  }

  private _updateTime(): void {
    this.usedTime += this.step;
    this.recordhinttime += this.step;
    this.showTime();
    // isWarn keeps a second swing from being started on each later tick. The idle count goes back
    // to zero in closeguide alone, which runs when the hint button is used.
    if (this.recordhinttime >= this.warnTime && !this.isWarn) this.guide();
    if (this.usedTime < this.totalTime) return;
    this.ticking = false;
    this.unschedule(this._updateTime);
    const result = this.node.parent?.getComponent(LevelCtrl_CommonResult);
    if (result) result.onGameFail();
    else console.log('需要绑定关卡节点');
  }

  private get timeText(): Label {
    return this.timelabel.get('lbl').getComponent(Label) as Label;
  }

  private showTime(): void {
    // Rounds up: with 180 in total and 1 used, "$1" becomes "179s".
    this.timeText.text = this._timeFormat.replace('$1', `${Math.ceil(this.totalTime - this.usedTime)}s`);
  }

  private addtimeVideo(): void {
    if (!this.ticking) return;
    VideoManager.showVideo(this, {
      goOn: () => {
        // Time is added to the total, not taken from usedTime: 180 becomes 240. The display
        // follows at the next tick.
        this.totalTime += this.addtime;
        flyAddedTime(this.timelabel, this.addtime);
      },
    });
  }

  private hint(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.closeguide();
    const answer = GameGlobal.currLevelData?.answer;
    // Without an answer no video is offered, though the finger has already been put away.
    if (!answer) return;
    VideoManager.showVideo(this, { goOn: () => bus.trigger(ListenerType.OPENTITLELAYER, 0, answer) });
  }

  private guide(): void {
    this.isWarn = true;
    showFinger(this.timeguideNode);
  }

  private closeguide(): void {
    this.isWarn = false;
    hideFinger(this.timeguideNode, this.startpos);
    this.recordhinttime = 0;
  }
}
