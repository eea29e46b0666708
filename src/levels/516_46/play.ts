import { plays } from '../toolkit/Player';

export default plays({
  win: async (player) => {
    const pair = player.find('dropNode');
    for (const side of 'LLRRLRRLRR') {
      await player.until(() => pair.opacity === 255, 'no doors to be seen');
      await (side === 'L' ? player.swipeLeft('TouchNode') : player.swipeRight('TouchNode'));
      await player.until(() => pair.opacity < 255, 'the doors never arrive');
    }
  },
});
