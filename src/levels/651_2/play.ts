/*
 * Two scripted runs of the level, which take the same gates but catch different things.
 */
import { FallingItem } from '../toolkit/families/catching/FallingItem';
import { catching } from '../toolkit/families/catching/play';
import { plays } from '../toolkit/play/Player';

export default plays({
  // The letters follow onRight wave by wave: true, false, true, true, false, true gives RLRRLR.
  win: (player) => catching(player, 'RLRRLR', (item) => item.getComponent(FallingItem)?.calc === '+'),
  // The right treatments alone don't save him.
  lose: (player) => catching(player, 'RLRRLR', () => false),
});
