import { type Player, plays } from '../toolkit/play/Player';

const dress = async (player: Player, swaps: readonly boolean[]) => {
  const options = player.find('dropNode');
  for (const [i, swap] of swaps.entries()) {
    await player.until(() => options.opacity === 255, 'nothing to choose from');
    // An upward stroke counts as well.
    if (swap) await (i % 2 ? player.swipe('TouchNode', { x: 0, y: 240 }) : player.swipeRight('TouchNode'));
    await player.until(() => options.opacity < 255, 'the options never arrive');
  }
};

/** Whether the brides change places in the second round, in the third and so on. In the first one they must, to win. */
const later = [true, false, true, true, false, true, true, true];

export default plays({ win: (player) => dress(player, [true, ...later]), lose: (player) => dress(player, [false, ...later]) });
