/*
 * Plays the level by tapping one item in each scene, counted from 1 like the item names, once to
 * each outcome.
 */
import { type Player, plays } from '../toolkit/play/Player';

const choose = async (player: Player, ...items: readonly number[]) => {
  for (const [i, item] of items.entries()) await player.tap(`mapscenes_parent/scene${i + 1}/items/${item}`);
};

export default plays({
  win: (player) => choose(player, 2, 3, 3, 1),
  // Blameless up to the last scene, where trying on the cap gets her hired.
  lose: (player) => choose(player, 2, 3, 2, 2),
});
