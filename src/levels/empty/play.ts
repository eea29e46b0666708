/*
 * Plays through both outcomes, each with a single tap.
 */
import { plays } from '../toolkit/play/Player';

export default plays({
  win: (player) => player.tap('win'),
  lose: (player) => player.tap('lose'),
});
