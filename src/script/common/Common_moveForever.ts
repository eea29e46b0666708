import { Track } from './loops';

/** Runs along its track for ever and jumps back to the start after each pass. */
export class Common_moveForever extends Track {
  MoveBeign(): void {
    this.pass().forever().start();
  }
}
