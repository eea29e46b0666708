import { type Player, plays } from '../toolkit/play/Player';

const become = (picks: readonly number[]) => async (player: Player) => {
  await player.drag('jingzi', 'hetong/rect');
  for (const [i, pick] of picks.entries()) await player.tap(`chooseItem/panel${i}/${pick}`);
  await player.tap('huapeng');
  await player.drag('yaoshi', 'men/leaf');
};

export default plays({
  win: become([2, 6, 7, 11, 14]),
  // A suit does not make a husband of somebody who has grown thirty years older.
  lose: become([1, 4, 8, 12, 14]),
});
