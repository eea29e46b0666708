import { plays } from '../toolkit/Player';

export default plays({
  win: (player) => player.tap('win'),
  lose: (player) => player.tap('lose'),
});
