import type { Node } from '../../engine';
import { HiddenSwipe, sparks } from './HiddenSwipe';

/** Five swipes down. */
export class Node_effects extends HiddenSwipe {
  btn_reset = sparks;
  protected readonly direction = -1;
  private effect: Node | null = null;

  protected override onEnable(): void {
    this.swipes = 0;
  }

  protected reward(): void {
    this.test();
  }

  /** Plays the effect unless it is playing. */
  test(): void {
    if (!this.effect || this.effect.destroyed) this.effect = this.play(this.btn_reset);
  }
}
