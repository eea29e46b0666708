/*
 * Passes animNode to the inherited play for each reward and keeps nothing it returns.
 */
import { HiddenSwipe, sparks } from './HiddenSwipe';

/** Five swipes up. */
export class UI_anim extends HiddenSwipe {
  animNode = sparks;
  protected readonly direction = 1;

  protected reward(): void {
    this.playUianim();
  }

  playUianim(): void {
    this.play(this.animNode);
  }
}
