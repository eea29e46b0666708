/*
 * Plays a win and a loss, each from five fixed gate choices.
 */
import { catching } from '../toolkit/families/catching/play';
import { plays } from '../toolkit/play/Player';

export default plays({
  win: (player) => catching(player, 'RLLR0'),
  lose: (player) => catching(player, 'LRLLR'),
});
