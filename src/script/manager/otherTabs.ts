import { GameData } from '../config/GameData';
import { readProgress } from '../config/progress';
import { ListenerType } from '../Struct/ListenerType';
import { bus } from './ListenerManager';
import { refreshCounters } from './pay';

/** Takes over what another tab has stored. Nothing of this one gets lost: whoever changes the record stores it at once. */
function readAnew(): void {
  GameData.onInit();
  readProgress();
  refreshCounters();
  bus.trigger(ListenerType.UPDATE_LEVEL_DATA);
}

/** The tabs in which the game is open share one store. One that sleeps may miss what the others write, until it shows again. */
export function followOtherTabs(): void {
  // Tests run without a page, and so without other tabs.
  for (const event of ['storage', 'visibilitychange']) globalThis.addEventListener?.(event, readAnew);
}
