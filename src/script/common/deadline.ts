import { isAtRest, type Node } from '../../engine';

/** Sounds on a level's root as its time runs out, and with `false` once there is time again: nothing new can be begun meanwhile. */
export const LATE = 'LATE';

/**
 * Until when a level can be solved. What is under way as the last second goes by may still solve it, so time decides only once
 * the level has come to rest. Whoever counts its seconds looks at it with each of them.
 */
export class Deadline {
  /** Looks in a row at which nothing was under way: between two motions of one scene there may be a gap. */
  private quiet = 0;
  private isLate = false;

  constructor(private readonly level: Node) {}

  /** Whether the level has passed it, with so many seconds left. */
  isOver(left: number): boolean {
    this.quiet = isAtRest(this.level) ? this.quiet + 1 : 0;
    this.setLate(left <= 0);
    return this.isLate && this.quiet > 1;
  }

  /** Whether the level waited for its player at the last look. */
  get rests(): boolean {
    return this.quiet > 0;
  }

  setLate(isLate: boolean): void {
    if (isLate === this.isLate) return;
    this.isLate = isLate;
    this.level.emit(LATE, isLate);
  }
}
