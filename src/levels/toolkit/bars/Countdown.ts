import { type Node, type Point, stopTweens, tween } from '../../../engine';
import { LevelTime } from '../../../script/common/LevelTime';
import { onTap } from '../../../script/common/onTap';

/** What every bar of a level's own does: it counts down, sells time, and points at its hint when nothing happens for a while. */
export abstract class Countdown extends LevelTime {
  /** Idle seconds after which the finger shows. */
  warnTime = 8;
  override totalTime = 180;
  override addtime = 60;
  addtimebtn!: Node;
  hintbtn!: Node;
  timeguideNode!: Node;

  protected recordhinttime = 0;
  /** The finger shows. */
  protected ishint = false;
  private startpos: Point = { x: 0, y: 0 };

  protected abstract showhint(): void;

  protected get level(): Node {
    return this.node.parent as Node;
  }

  protected override onLoad(): void {
    this._timeFormat = this.timeText.text;
    this.showTime();
    this.startpos = this.timeguideNode.get('finger').position;
  }

  protected override start(): void {
    this.startTime();
    onTap(this.addtimebtn, this, this.addtimeVideo);
    onTap(this.hintbtn, this, this.showhint);
    this.timeguideNode.active = false;
  }

  private addtimeVideo(): void {
    this.sellTime(this.addtimebtn, this, this.timelabel.get('lbl'));
  }

  // --- the idle finger ---------------------------------------------------------------------------------------------

  protected override onSecond(): void {
    if (this.isHeld) this.recordhinttime = 0;
    else if (this.quiet > 0 || this.isSteered) this.recordhinttime += this.step;
    if (this.recordhinttime >= this.warnTime && !this.ishint) this.onhintguide();
  }

  /** A level that goes on by itself never comes to rest: there, all time without a touch counts as idle. */
  private get isSteered(): boolean {
    return this.level.components.some((part) => 'steered' in part && part.steered);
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
