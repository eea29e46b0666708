import type { Bundle } from '../../engine';
import { GameData } from '../config/GameData';
import { LevelConfig, PopularLevelConfig } from '../config/LevelConfig';
import type { LevelRecord } from '../config/record';

export interface Place {
  /** A level of a mode, by its number from 1. */
  readonly mode: number;
  readonly level: number;
  /** Position of the bonus level that takes its turn after that one, and what it still costs. */
  readonly bonus: number | null;
  readonly coupons: number;
}

/** What belongs to the level that runs. */
class RunningLevel {
  currLevelData: LevelRecord | null = null;
  currLevelBundle: Bundle | null = null;
  currLevelIsPopularLevel = false;
  /** The bonus level that is offered or runs. */
  currPopularLevelIndex = 0;
  /** What the level costs, to be paid once it has loaded. */
  coupons = 0;

  /** Where the player is. */
  get place(): Place {
    const bonus = this.currLevelIsPopularLevel ? this.currPopularLevelIndex : null;
    return { mode: GameData.leveltype, level: GameData.currectlevel, bonus, coupons: this.coupons };
  }

  set place({ mode, level, bonus, coupons }: Place) {
    GameData.leveltype = mode;
    GameData.currectlevel = level;
    this.coupons = coupons;
    this.currLevelIsPopularLevel = bonus !== null;
    if (bonus !== null) this.currPopularLevelIndex = bonus;
    this.currLevelData = (bonus === null ? LevelConfig[mode]?.[level - 1] : PopularLevelConfig[bonus]) ?? null;
  }

  reset(): void {
    Object.assign(this, new RunningLevel());
  }
}

export const GameGlobal = new RunningLevel();
