import { plays } from '../toolkit/play/Player';

/** What is to be found at each command, by the numbers of the recruits and the names of the odd ones. */
const steps = [['front_6'], ['right_4'], ['dance_8', 'down_10'], ['up_9'], ['sleep_5', 'henshin_7'], ['error_3']] as const;

export default plays({
  win: async (player) => {
    await player.tap('other_1');
    for (const [command, odd] of steps.entries()) {
      if (command > 0) await player.tap(`${command}`);
      for (const name of odd) {
        const recruit = player.root.children.find((child) => child.getChildByName(name));
        if (recruit) await player.tap(recruit.get(name));
      }
    }
    await player.tap('other_2');
  },
});
