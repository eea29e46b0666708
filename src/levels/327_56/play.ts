import { plays } from '../toolkit/play/Player';

const resident = (room: string) => `scenes/${room}/rect`;

export default plays({
  win: async (player) => {
    await player.drag('scenes/crayfish/cj2', resident('crayfish'));
    await player.tap('scenes/crayfish/guizi');
    await player.drag('scenes/crayfish/guizi/wb2', resident('crayfish'));
    await player.tap('scenes/crayfish/hua');
    await player.wait(0.6);
    await player.drag('scenes/crayfish/cj1', resident('crayfish'));
    await player.drag('scenes/crayfish/hongtang', resident('crayfish'));
    await player.wait(2);
    await player.tap('opendoorBtn');

    await player.drag('scenes/octopus/zy', resident('octopus'));
    await player.drag('scenes/octopus/shuibei', resident('octopus'));
    await player.wait(2);
    await player.tap('opendoorBtn');

    await player.drag('scenes/nurse/hushifu2', resident('nurse'));
    await player.drag('scenes/nurse/jiandao', resident('nurse'));
    await player.drag('scenes/nurse/hushifu2', resident('nurse'));
    await player.tap('scenes/nurse/diban');
    await player.wait(1);
    await player.drag('scenes/nurse/juanzhi', resident('nurse'));
    await player.wait(2);
    await player.tap('opendoorBtn');
  },
  // A note read, a soup that comes too soon, and a door that opens too early.
  lose: async (player) => {
    await player.tap('doormessage');
    await player.tap('showmessage');
    await player.drag('scenes/crayfish/hongtang', resident('crayfish'));
    await player.tap('opendoorBtn');
  },
});
