import { type Player, type Plays, plays } from '../../play/Player';
import type { Requests } from './PlantCtrl';

/** Wins by the request that unmasks each plant, and loses by another one at the given plant. */
export function inspecting(requests: Requests, mistakeAt = 0, mistake = 1): Plays {
  const inspect = async (player: Player, count: number) => {
    for (const options of Object.values(requests).slice(0, count))
      await player.tap(`option/request${options.findIndex(({ outcome }) => outcome === 'exposed')}`);
  };
  return plays({
    win: (player) => inspect(player, Number.POSITIVE_INFINITY),
    lose: async (player) => {
      await inspect(player, mistakeAt);
      await player.tap(`option/request${mistake}`);
    },
  });
}
