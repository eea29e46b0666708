/*
 * Plays the level through the shared catching routine, once for a win and once for a loss, taking
 * the better gate both times.
 */
import { Label } from '../../engine';
import { catching } from '../toolkit/families/catching/play';
import { type Player, plays } from '../toolkit/play/Player';

const fromTheBest = ['+20', 'x1.5', 'x1', '÷2', '-50'];

const better = (player: Player) => () => {
  const [left = 0, right = 0] = ['item1', 'item2'].map((gate) =>
    fromTheBest.indexOf(player.find(`gates/plate/${gate}/lbl`).getComponent(Label)?.text ?? ''),
  );
  // A lower index is better: '÷2' on the left is 3 and '+20' on the right is 0, so the answer is
  // R.
  return left < right ? 'L' : 'R';
};

export default plays({
  win: async (player) => {
    // Nothing falls until she has been touched; a touch elsewhere doesn't count.
    await player.until(() => player.find('gudie').active, 'she never starts');
    const aside = player.place('timehintsystem/timelabel');
    player.lift(player.down(aside), aside);
    await player.wait(60);
    await catching(player, better(player), ({ name }) => name === 'shu');
  },
  lose: (player) => catching(player, better(player), ({ name }) => name === 'shouji'),
});
