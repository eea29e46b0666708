import { BaseSys_316 } from './316_BaseSys';

/** Counts down in ticks, each of which is worth the same time, however late it comes. */
export class TimeOut_316 extends BaseSys_316 {
  static readonly EventType = {
    START: 'start',
    /** The time used, at every tick. */
    UPDATE_TIME: 'updateTime',
    /** At every tick of the last seconds. */
    WARN: 'warn',
    END: 'end',
  } as const;

  /** Seconds. */
  totalTime = 0;
  warnTime = 3;
  step = 0.1;
  isWarn = false;
  isStartOnLoad = false;
  usedTime = 0;

  protected override onLoad(): void {
    if (this.isStartOnLoad) this.newTimeout();
  }

  newTimeout(total = this.totalTime): void {
    this.totalTime = total;
    this.usedTime = 0;
    this.emit(TimeOut_316.EventType.START);
    this.resume();
  }

  pause(): void {
    this.unschedule(this.tick);
  }

  resume(): void {
    this.schedule(this.tick, this.step);
  }

  reset(): void {
    this.pause();
    this.usedTime = 0;
  }

  private tick(): void {
    const { UPDATE_TIME, WARN, END } = TimeOut_316.EventType;
    this.usedTime += this.step;
    this.emit(UPDATE_TIME, this.usedTime);
    if (this.isWarn && this.totalTime - this.usedTime <= this.warnTime) this.emit(WARN);
    if (this.usedTime < this.totalTime) return;
    this.pause();
    this.emit(END);
  }
}
