import { clock, store } from '../../engine';

/** The player's record, in the order in which it is stored. */
export interface PlayerRecord {
  musicSwitch: boolean;
  effectSwitch: boolean;
  gold: number;
  energy: number;
  key: number;
  /** Carried along for old records; nothing changes it. */
  key1: number;
  /** Coupons for bonus levels. */
  fragment: number;
  /** The moment from which the next energy point counts, in ms. */
  lastAddEnergyTime: number;
  /** Date of the last sign-in; January is 0. */
  year: number;
  month: number;
  day: number;
}

export interface LevelProgress {
  id: number;
  pass: boolean;
  unlock: boolean;
}

/** Which hint tiers of a level the player has bought. */
export interface HintProgress {
  hint: boolean;
  hint1: boolean;
  answer: boolean;
}

/** A whole mode opened for a day. */
export interface TempUnlockEntry {
  leveltype: number;
  unlockTime: number;
}

const newRecord = (): PlayerRecord => ({
  musicSwitch: true,
  effectSwitch: true,
  gold: 0,
  energy: 30,
  key: 0,
  key1: 0,
  fragment: 0,
  lastAddEnergyTime: 0,
  year: 0,
  month: 0,
  day: 0,
});

/** A whole number that is not negative: all that a count or a date can be. */
export const isCount = (value: unknown): value is number => Number.isInteger(value) && (value as number) >= 0;

/** The most that a stored count may be: more than anybody earns, and small enough for a number to be exact. */
const MOST = 1e15;

/** A stored value that is of the same kind as its default; else the default. */
export function validOr<T>(stored: unknown, otherwise: T): T {
  if (typeof otherwise === 'number') return isCount(stored) ? (Math.min(stored, MOST) as T) : otherwise;
  return typeof stored === typeof otherwise ? (stored as T) : otherwise;
}

/** Reads stored JSON; a text that does not parse is logged and counts as none. */
export function readJson(key: string): unknown {
  const text = store.get(key);
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch (error) {
    console.error(`"${key}" is damaged and starts anew:`, error);
    return undefined;
  }
}

/** What every screen and level shares: the player's record, the progress and the running position. */
class PlayerData {
  /** Key of the player's record. */
  readonly serrectKey = 'Find';

  // Switches of the build.
  readonly isclassifymode: boolean = false;
  readonly isopenUnlockCount: boolean = false;
  readonly isopenredpacket: boolean = true;
  readonly isbtnchange: boolean = true;
  readonly isopenUf0: boolean = true;
  readonly ispenOnlinerewards: boolean = true;

  /** Energy stops recovering here. */
  readonly maxRecoveryCount = 50;
  /** Seconds that one point takes. */
  readonly recoveryTimeConfig = 100;
  /** Levels of each mode that are open from the start. */
  readonly defaultunlockcount = 6;

  localData = newRecord();
  hintfreecount = 1;
  /** Index of the running mode. */
  leveltype = 0;
  /** Number of the running level, from 1. */
  currectlevel = 0;
  levelData: LevelProgress[][] = [];
  hintData: HintProgress[][] = [];
  popularHintData: HintProgress[] = [];
  tempUnlockData: TempUnlockEntry[] = [];
  /** Videos watched towards opening a whole mode, by mode; forgotten at the end of the run. */
  tempUnlockCount: number[] = [];
  /** Modes whose first cells carry a "new" tag. */
  hasNew: number[] = [];

  onInit(): void {
    const stored = readJson(this.serrectKey);
    if (typeof stored === 'object' && stored !== null) this.dataUpdate(stored as Record<string, unknown>);
  }

  /** Takes over each stored field that fits. A damaged one keeps its default, an unknown one is left out. */
  private dataUpdate(fields: Record<string, unknown>): void {
    for (const [key, value] of Object.entries(this.localData)) Object.assign(this.localData, { [key]: validOr(fields[key], value) });
  }

  storage(): void {
    store.set(this.serrectKey, JSON.stringify(this.localData));
  }

  addGold(n: number): void {
    this.localData.gold += n;
  }

  /** Keys and coupons never fall below 0: another tab may have spent them since this one counted them. */
  addKey(n: number): void {
    this.localData.key = Math.max(0, this.localData.key + n);
  }

  addEnergy(n: number): void {
    this.localData.energy += n;
  }

  addFragment(n: number): void {
    this.localData.fragment = Math.max(0, this.localData.fragment + n);
  }

  /** Free hints have a store key of their own and are saved at once. They never fall below 0 either. */
  addfreehint(n: number): void {
    this.hintfreecount = Math.max(0, this.hintfreecount + n);
    store.set('hintfreecount', String(this.hintfreecount));
  }

  /** Books the energy regained since the last point; gives the time to the next one, or nothing when full. */
  getEnergyRecoveryTime(): string {
    const data = this.localData;
    const now = clock.now();
    const step = this.recoveryTimeConfig * 1000;
    while (data.energy < this.maxRecoveryCount && now - data.lastAddEnergyTime >= step) {
      data.lastAddEnergyTime += step;
      data.energy += 1;
      this.storage();
    }
    if (data.energy >= this.maxRecoveryCount) {
      data.lastAddEnergyTime = now;
      return '';
    }
    return this.Format_Time_mmss(this.recoveryTimeConfig - Math.floor((now - data.lastAddEnergyTime) / 1000));
  }

  Format_Time_mmss(seconds: number): string {
    const two = (n: number) => String(Math.floor(n)).padStart(2, '0');
    return `${two(seconds / 60)}:${two(seconds % 60)}`;
  }

  /** As at program start. */
  reset(): void {
    Object.assign(this, new PlayerData());
  }
}

export const GameData = new PlayerData();
