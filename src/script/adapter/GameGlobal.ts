import type { Bundle } from '../../engine';
import type { LevelRecord } from '../config/record';

/** What belongs to the level that runs. */
class RunningLevel {
  currLevelData: LevelRecord | null = null;
  currLevelBundle: Bundle | null = null;
  currLevelIsPopularLevel = false;
  /** The bonus level that is offered or runs. */
  currPopularLevelIndex = 0;

  reset(): void {
    Object.assign(this, new RunningLevel());
  }
}

export const GameGlobal = new RunningLevel();
