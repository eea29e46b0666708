import { Component } from '../component';
import type { Node } from '../node';
import { TOUCH_MOVE, TOUCH_START, type Touch } from '../touch';
import { callHandlers, type Handler } from './button';
import { Sprite } from './sprite';

/** Shows a share from 0 to 1 by filling a picture, or by widening one that has no fill of its own. */
export class ProgressBar extends Component {
  bar!: Sprite;
  private _progress = 0;

  get progress(): number {
    return this._progress;
  }
  set progress(progress: number) {
    this._progress = Math.min(1, Math.max(0, progress));
    this.show();
  }

  protected override onLoad(): void {
    this.show();
  }

  private show(): void {
    if (!(this.bar instanceof Sprite)) return;
    if (this.bar.fill !== 'whole') this.bar.fillRange = this._progress;
    else this.bar.node.width = this._progress * this.node.width;
  }
}

/** A handle on a track, moved by the finger. */
export class Slider extends Component {
  handle!: Node;
  changed: readonly Handler[] = [];
  private _progress = 0;
  /** From the finger to the middle of the handle, which reaches beyond the track and does not jump when it is taken. */
  private grip = 0;

  /** From 0 at the left end to 1 at the right one. */
  get progress(): number {
    return this._progress;
  }
  set progress(progress: number) {
    this._progress = Math.min(1, Math.max(0, progress));
    this.place();
  }

  protected override onLoad(): void {
    this.handle.events.on(TOUCH_START, this.take, this, { fixed: true });
    this.node.events.on(TOUCH_START, this.press, this, { fixed: true });
    this.node.events.on(TOUCH_MOVE, this.follow, this, { fixed: true });
    this.place();
  }

  private take({ location }: Touch): void {
    this.grip = this.handle.x - this.node.fromStage(location).x;
  }

  private press(touch: Touch): void {
    if (touch.target !== this.handle) this.grip = 0;
    this.follow(touch);
  }

  private follow({ location }: Touch): void {
    if (!this.running) return;
    const { x, width } = this.node.rect();
    this.progress = (this.node.fromStage(location).x + this.grip - x) / width;
    callHandlers(this.changed, this);
  }

  private place(): void {
    const { x, width } = this.node.rect();
    if (this.handle?.parent) this.handle.x = x + width * this._progress;
  }
}
