import { clock, store } from '../../engine';
import { GameData, type HintProgress, isCount, type LevelProgress, readJson, sound, type TempUnlockEntry } from './GameData';
import { LevelConfig, PopularLevelConfig } from './LevelConfig';

const DAY = 86_400_000;

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);

const damaged = (what: unknown) => console.error('damaged progress starts anew:', what);

function listOf(stored: unknown): readonly unknown[] {
  if (Array.isArray(stored)) return stored;
  if (stored !== undefined) damaged(stored);
  return [];
}

/** Stored entries, field by field: what is damaged or missing starts anew, what is more than needed stays. */
function restored<T extends object>(stored: unknown, count: number, fresh: (position: number) => T): T[] {
  const list = listOf(stored);
  return Array.from({ length: Math.max(count, list.length) }, (_, position) => {
    const entry = list[position];
    const made = fresh(position);
    if (isObject(entry)) for (const [key, value] of Object.entries(made)) Object.assign(made, { [key]: sound(entry[key], value) });
    else if (position < list.length) damaged(entry);
    return made;
  });
}

function byMode<T>(stored: unknown, restore: (mode: unknown, count: number) => T): T[] {
  const modes = listOf(stored);
  return Array.from({ length: Math.max(modes.length, LevelConfig.length) }, (_, mode) => restore(modes[mode], LevelConfig[mode]?.length ?? 0));
}

function readFreeHints(): void {
  const text = store.get('hintfreecount');
  if (text === '') store.set('hintfreecount', String(GameData.hintfreecount));
  else GameData.hintfreecount = sound(Number(text), GameData.hintfreecount);
}

function readTempUnlocks(): void {
  if (store.get('tempUnlockData') === '') store.set('tempUnlockData', '[]');
  const isEntry = (e: unknown): e is TempUnlockEntry => isObject(e) && isCount(e['leveltype']) && isCount(e['unlockTime']);
  const now = clock.now();
  GameData.tempUnlockData = listOf(readJson('tempUnlockData'))
    .filter(isEntry)
    .filter((entry) => now - entry.unlockTime <= DAY);
}

/** Reads what the player has reached, and makes room for levels that are new. */
export function readProgress(): void {
  readFreeHints();

  GameData.levelData = byMode(readJson('levelDate'), (mode, count) =>
    restored<LevelProgress>(mode, count, (p) => ({ id: p + 1, pass: false, unlock: p < GameData.defaultunlockcount })),
  );
  store.set('levelDate', JSON.stringify(GameData.levelData));

  const noHints = (): HintProgress => ({ hint: false, hint1: false, answer: false });
  GameData.hintData = byMode(readJson('hintDate'), (mode, count) => restored(mode, count, noHints));
  store.set('hintDate', JSON.stringify(GameData.hintData));

  GameData.popularHintData = restored(readJson('popularHintData'), PopularLevelConfig.length, noHints);
  store.set('popularHintData', JSON.stringify(GameData.popularHintData));

  readTempUnlocks();
}
