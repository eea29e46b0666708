import { clock, store } from '../../engine';
import { GameData } from '../config/GameData';

/** Videos that open a whole mode for a day. */
export const VIDEOS_FOR_MODE = 3;

/** Videos watched so far towards the running mode. */
export function curModeWatchVideoCount(): number {
  GameData.tempUnlockCount[GameData.leveltype] ??= 0;
  return GameData.tempUnlockCount[GameData.leveltype] as number;
}

/** Counts a watched video; true when it was the last one needed, and the mode is open. */
export function countVideo(): boolean {
  const mode = GameData.leveltype;
  const count = curModeWatchVideoCount() + 1;
  GameData.tempUnlockCount[mode] = count % VIDEOS_FOR_MODE;
  if (count < VIDEOS_FOR_MODE) return false;
  GameData.tempUnlockData.push({ leveltype: mode, unlockTime: clock.now() });
  store.set('tempUnlockData', JSON.stringify(GameData.tempUnlockData));
  return true;
}
