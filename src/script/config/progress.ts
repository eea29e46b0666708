import { clock, store } from '../../engine';
import { GameData, type HintProgress, isCount, type LevelProgress, readJson, type TempUnlockEntry, validOr } from './GameData';
import { LevelConfig, PopularLevelConfig } from './LevelConfig';

const DAY = 86_400_000;

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);

const damaged = (what: unknown) => console.error('damaged progress starts anew:', what);

function listOf(stored: unknown): readonly unknown[] {
  if (Array.isArray(stored)) return stored;
  if (stored !== undefined) damaged(stored);
  return [];
}

/**
 * Stored entries, field by field: what is damaged or missing starts anew, what is more than needed stays. Entries that are
 * held already take over what is stored, so that references to them stay valid.
 */
function restored<T extends object>(stored: unknown, held: readonly T[], count: number, fresh: (position: number) => T): T[] {
  const list = listOf(stored);
  return Array.from({ length: Math.max(count, list.length) }, (_, position) => {
    const entry = list[position];
    const made = held[position] ?? fresh(position);
    if (isObject(entry)) for (const [key, value] of Object.entries(made)) Object.assign(made, { [key]: validOr(entry[key], value) });
    else if (position < list.length) damaged(entry);
    return made;
  });
}

function byMode<T extends object>(stored: unknown, held: readonly (readonly T[])[], fresh: (position: number) => T): T[][] {
  const modes = listOf(stored);
  return Array.from({ length: Math.max(modes.length, LevelConfig.length) }, (_, mode) =>
    restored(modes[mode], held[mode] ?? [], LevelConfig[mode]?.length ?? 0, fresh),
  );
}

/** The days that still last, and those that ended while this run held them. */
function readTempUnlocks(): TempUnlockEntry[] {
  const isEntry = (e: unknown): e is TempUnlockEntry => isObject(e) && isCount(e['leveltype']) && isCount(e['unlockTime']);
  const isHeld = (entry: TempUnlockEntry) => GameData.tempUnlockData.some(({ unlockTime }) => unlockTime === entry.unlockTime);
  const now = clock.now();
  return listOf(readJson('tempUnlockData'))
    .filter(isEntry)
    .filter((entry) => now - entry.unlockTime <= DAY || isHeld(entry));
}

/** Reads what the player has reached, and makes room for levels that are new. */
export function readProgress(): void {
  const noHints = (): HintProgress => ({ hint: false, hint1: false, answer: false });
  const closed = (p: number): LevelProgress => ({ id: p + 1, pass: false, unlock: p < GameData.defaultunlockcount });
  const freeHints = store.get('hintfreecount');
  if (freeHints) GameData.hintfreecount = validOr(Number(freeHints), GameData.hintfreecount);
  GameData.levelData = byMode(readJson('levelDate'), GameData.levelData, closed);
  GameData.hintData = byMode(readJson('hintDate'), GameData.hintData, noHints);
  GameData.popularHintData = restored(readJson('popularHintData'), GameData.popularHintData, PopularLevelConfig.length, noHints);
  GameData.tempUnlockData = readTempUnlocks();
}

/** Stores the progress as the game has read it. */
export function storeProgress(): void {
  if (!store.get('hintfreecount')) store.set('hintfreecount', String(GameData.hintfreecount));
  store.set('levelDate', JSON.stringify(GameData.levelData));
  store.set('hintDate', JSON.stringify(GameData.hintData));
  store.set('popularHintData', JSON.stringify(GameData.popularHintData));
  if (!store.get('tempUnlockData')) store.set('tempUnlockData', '[]');
}
