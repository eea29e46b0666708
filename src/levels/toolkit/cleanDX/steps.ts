import { Component, type Node, stopTweens, TOUCH_END, tween } from '../../../engine';
import { DX } from './events';

/** One step of a clean-up level. It begins when its node is switched on, and ends by `complete`. */
export abstract class CleanStep extends Component {
  protected complete(): void {
    this.node.dispatch(DX.COMPONE);
  }

  /** From 0 to 1. */
  protected report(progress: number): void {
    this.node.dispatch(DX.PROGRESSBAR, progress);
  }
}

export class Task_Wait_cleanDX extends CleanStep {
  delayTime = 2;

  protected override onEnable(): void {
    this.scheduleOnce(this.complete, this.delayTime);
  }
}

/** A button that pulses until it is tapped. */
export class Task_Click_cleanDX extends CleanStep {
  btn!: Node;
  isShowSplash_comp = false;

  protected override onEnable(): void {
    const { btn } = this;
    stopTweens(btn);
    tween(btn).to(0.6, { scale: 1.1 }).to(0.6, { scale: 1 }).forever().start();
    btn.once(TOUCH_END, this.onClick, this);
  }

  private onClick(): void {
    this.complete();
    if (this.isShowSplash_comp) this.node.dispatch(DX.SPLASH);
  }
}
