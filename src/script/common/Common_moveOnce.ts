import { Track } from './loops';

/** Runs along its track once. */
export class Common_moveOnce extends Track {
  MoveBeign(): void {
    this.pass().start();
  }
}
