import { Component, isAtRest, Label, type Node, tween, write } from '../../engine';
import { type Asker, VideoManager } from '../manager/VideoManager';
import { TIME_BOUGHT } from './LevelBar';
import { never } from './signs';

/** Emitted on a level's root as its time runs out, and with `false` once there is time again: nothing new can be begun meanwhile. */
export const LATE = 'LATE';

/**
 * The time of a level, as a bar shows and sells it. What is under way as the last second goes by may still solve the level, so
 * time decides only once that has come to rest.
 */
export abstract class LevelTime extends Component {
  /** The display; its child "lbl" has the seconds. */
  timelabel!: Node;
  step = 1;
  usedTime = 0;
  totalTime = 300;
  addtime = 180;
  protected _timeFormat = '时间:$1';
  protected ticking = false;
  /** How many checks in a row found nothing under way. One is not enough: there may be a gap between two motions of a scene. */
  protected quiet = 0;
  private isLate = false;

  protected abstract get level(): Node | null;
  protected abstract timeIsUp(): void;
  /** Another second has gone by. */
  protected onSecond(): void {}

  protected startTime(): void {
    this.ticking = true;
    this.schedule(this._updateTime, this.step);
  }

  protected stopTime(): void {
    this.ticking = false;
    this.unschedule(this._updateTime);
    this.setLate(false);
  }

  private _updateTime(): void {
    if (!this.level || this.level.paused) return;
    this.usedTime = Math.min(this.usedTime + this.step, this.totalTime);
    this.showTime();
    this.quiet = isAtRest(this.level) ? this.quiet + 1 : 0;
    this.setLate(this.usedTime >= this.totalTime);
    this.onSecond();
    if (!this.isLate || this.quiet < 2) return;
    this.stopTime();
    this.timeIsUp();
  }

  private setLate(isLate: boolean): void {
    if (isLate === this.isLate) return;
    this.isLate = isLate;
    this.level?.emit(LATE, isLate);
  }

  protected get timeText(): Label {
    return this.timelabel.get('lbl').getComponent(Label) as Label;
  }

  protected showTime(): void {
    this.timeText.text = this._timeFormat.replace('$1', `${Math.ceil(this.totalTime - this.usedTime)}s`);
  }

  /** Sells more for a video; the seconds rise from the display and fade. Time that no longer runs is not for sale. */
  protected sellTime(button: Node, asker: Asker, model: Node): void {
    if (!this.ticking) {
      never(button);
      return;
    }
    VideoManager.showVideo(asker, {
      goOn: () => {
        this.totalTime += this.addtime;
        this.level?.emit(TIME_BOUGHT, this.addtime);
        const flyer = model.clone();
        Object.assign(flyer, { name: '1', active: true, y: model.y - 100 });
        write(flyer, `+${this.addtime}`);
        this.timelabel.addChild(flyer);
        tween(flyer)
          .by(1, { y: 100, opacity: -255 })
          .call(() => flyer.destroy())
          .start();
      },
    });
  }
}
