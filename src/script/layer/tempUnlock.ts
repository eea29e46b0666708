import { clock, store } from '../../engine';
import { GameData } from '../config/GameData';
import { FloatManager } from '../manager/FloatManager';
import { type Asker, VideoManager } from '../manager/VideoManager';

/** Videos that open a whole mode for a day. */
const VIDEOS_FOR_MODE = 3;

/** Videos watched so far towards the running mode. */
export function curModeWatchVideoCount(): number {
  GameData.tempUnlockCount[GameData.leveltype] ??= 0;
  return GameData.tempUnlockCount[GameData.leveltype] as number;
}

/** Counts a watched video; true when it was the last one needed, and the mode is open. */
function countVideo(): boolean {
  const mode = GameData.leveltype;
  const count = curModeWatchVideoCount() + 1;
  GameData.tempUnlockCount[mode] = count % VIDEOS_FOR_MODE;
  if (count < VIDEOS_FOR_MODE) return false;
  GameData.tempUnlockData.push({ leveltype: mode, unlockTime: clock.now() });
  store.set('tempUnlockData', JSON.stringify(GameData.tempUnlockData));
  return true;
}

/** Offers a video towards the running mode; `goOn` hears whether it has opened the mode. */
export function showVideoForMode(asker: Asker, goOn: (open: boolean) => void): void {
  let open = false;
  VideoManager.showVideo(asker, {
    pay: () => {
      open = countVideo();
      if (open) FloatManager.ins.showFloatTips('解锁成功');
    },
    goOn: () => goOn(open),
  });
}
