import { Component, Label, type Node, type Point, stopTweens, tween } from '../../../engine';
import { Deadline } from '../../../script/common/deadline';
import { onTap } from '../../../script/common/onTap';
import { never } from '../../../script/common/signs';
import { VideoManager } from '../../../script/manager/VideoManager';

/** What every bar does: it counts down, sells time, and points at its hint when nothing happens for a while. */
export abstract class Countdown extends Component {
  /** Idle seconds after which the finger shows. */
  warnTime = 8;
  step = 1;
  usedTime = 0;
  totalTime = 180;
  addtime = 60;
  timelabel!: Node;
  addtimebtn!: Node;
  hintbtn!: Node;
  timeguideNode!: Node;

  protected recordhinttime = 0;
  /** The finger shows. */
  protected ishint = false;
  private ticking = false;
  private deadline!: Deadline;
  private _timeFormat = '';
  private startpos: Point = { x: 0, y: 0 };

  protected abstract showhint(): void;
  protected abstract timeIsUp(): void;

  protected override onLoad(): void {
    this.deadline = new Deadline(this.node.parent as Node);
    this._timeFormat = this.timeText.text;
    this.showTime();
    this.startpos = this.timeguideNode.get('finger').position;
  }

  protected override start(): void {
    this.ticking = true;
    this.schedule(this._updateTime, this.step);
    onTap(this.addtimebtn, this, this.addtimeVideo);
    onTap(this.hintbtn, this, this.showhint);
    this.timeguideNode.active = false;
  }

  // --- time --------------------------------------------------------------------------------------------------------

  private _updateTime(): void {
    if (this.node.parent?.paused || VideoManager.isAwaited) return;
    this.usedTime = Math.min(this.usedTime + this.step, this.totalTime);
    this.showTime();
    const isOver = this.deadline.isOver(this.totalTime - this.usedTime);
    if (this.isHeld) this.recordhinttime = 0;
    else if (this.deadline.rests || this.isSteered) this.recordhinttime += this.step;
    if (this.recordhinttime >= this.warnTime && !this.ishint) this.onhintguide();
    if (!isOver) return;
    this.stop();
    this.timeIsUp();
  }

  private get timeText(): Label {
    return this.timelabel.get('lbl').getComponent(Label) as Label;
  }

  private showTime(): void {
    this.timeText.text = this._timeFormat.replace('$1', `${Math.ceil(this.totalTime - this.usedTime)}s`);
  }

  protected stop(): void {
    this.ticking = false;
    this.unschedule(this._updateTime);
    this.deadline.setLate(false);
  }

  /** Time that no longer runs is not for sale. */
  private addtimeVideo(): void {
    if (!this.ticking) {
      never(this.addtimebtn);
      return;
    }
    VideoManager.showVideo(this, {
      goOn: () => {
        this.totalTime += this.addtime;
        this.flyAddedTime();
      },
    });
  }

  /** The seconds rise from the display and fade. */
  private flyAddedTime(): void {
    const flyer = this.timelabel.get('lbl').clone();
    flyer.name = '1';
    const label = flyer.getComponent(Label);
    if (label) label.text = `+${this.addtime}`;
    flyer.y -= 100;
    this.timelabel.addChild(flyer);
    tween(flyer)
      .by(1, { y: 100, opacity: -255 })
      .call(() => flyer.destroy())
      .start();
  }

  // --- the idle finger ---------------------------------------------------------------------------------------------

  /** A level that goes on by itself never rests: there, whoever leaves it alone is idle. */
  private get isSteered(): boolean {
    return (this.node.parent as Node).components.some((part) => 'isSteered' in part && part.isSteered);
  }

  /** Whoever has a finger on the level needs no other. */
  protected get isHeld(): boolean {
    return false;
  }

  /** The finger shows and swings until it is put away. */
  protected onhintguide(): void {
    this.ishint = true;
    this.timeguideNode.active = true;
    const finger = this.timeguideNode.get('finger');
    tween(finger).by(0.5, { x: -20, y: 20, scale: -0.3 }).by(0.5, { x: 20, y: -20, scale: 0.3 }).forever().start();
  }

  protected closeguide(): void {
    this.ishint = false;
    this.recordhinttime = 0;
    this.timeguideNode.active = false;
    const finger = this.timeguideNode.get('finger');
    stopTweens(finger);
    finger.scale = 1;
    finger.position = this.startpos;
  }
}
