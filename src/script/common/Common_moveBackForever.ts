import { tween } from '../../engine';
import { Track } from './loops';

/** Goes to the end of its track and back to the start, for ever, beginning where the node stands. */
export class Common_moveBackForever extends Track {
  MoveBeign(): void {
    tween(this.node).to(this.time, { x: this.endx, y: this.endy }).to(this.time, { x: this.startx, y: this.starty }).forever().start();
  }
}
