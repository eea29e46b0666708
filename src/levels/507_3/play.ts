/*
 * Plays the ball once to a win and once to a loss. To win, each dance needs its own trigger before
 * the pick: night, loud music, then the drink. Buttons count from 1, so 2, 4, 1 stand for the
 * undercover indices 1, 3, 0.
 */
import { type Player, plays } from '../toolkit/play/Player';

const look = (player: Player) => player.wait(2.5);

export default plays({
  win: async (player) => {
    await player.tap('timebtn');
    await look(player);
    await player.tap('btns/2');
    // The controller's `updatatask` brings the day back, which hides this node.
    await player.until(() => !player.find('window').active, 'the next dance does not begin');

    const { x, y } = player.place('music1/Slider');
    await player.drag('music1/Slider/handle', { x: x + 190, y });
    await look(player);
    await player.tap('btns/4');
    await player.wait(3.2);

    await player.drag('wine', 'peoples/3');
    await look(player);
    await player.tap('btns/1');
  },
  // By day nobody gives himself away, and so nobody is right.
  lose: async (player) => {
    const { x, y } = player.place('music2/Slider');
    await player.drag('music2/Slider/handle', { x: x + 190, y });
    await player.drag('wine', 'peoples/2');
    await look(player);
    await player.tap('btns/2');
  },
});
