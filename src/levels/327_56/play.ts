/*
 * Plays the level through by touch, once to a win and once to a loss. Touches go to node paths
 * from the template, and spoken answers are checked against the shared line table. The win takes
 * the rooms in turn, and each must be finished before its door opens.
 */
import { Label } from '../../engine';
import type { Line } from '../toolkit/lines';
import { type Player, plays } from '../toolkit/play/Player';
import { lines } from './lines';

const resident = (room: string) => `scenes/${room}/rect`;

/**
 * The speaker number selects the bubble. A missing Label reads as undefined, so it can't match and
 * the wait can't succeed.
 */
async function hear(player: Player, { id, Text }: Line): Promise<void> {
  const said = player.find('dialogs').child(id).child(0).getComponent(Label);
  await player.until(() => said?.text === Text, `nobody says "${Text}"`);
}

/** The feeler's end sticks out from under the portrait. */
async function pullAtTheTip(player: Player): Promise<void> {
  const { x, y } = player.place('scenes/crayfish/hua');
  // In the template's numbers the portrait at (262, 334) gives (132, 253), beyond its lower left
  // edge.
  const tip = { x: x - 130, y: y - 81 };
  player.lift(player.down(tip), tip);
  await hear(player, lines.isStuck);
}

export default plays({
  win: async (player) => {
    await player.drag('scenes/crayfish/cj2', resident('crayfish'));
    await player.tap('scenes/crayfish/guizi');
    await player.drag('scenes/crayfish/guizi/wb2', resident('crayfish'));
    await pullAtTheTip(player);
    await player.tap('scenes/crayfish/hua');
    // The feeler can be given only after the tap, and the fading portrait still covers it.
    await player.wait(0.6);
    await player.drag('scenes/crayfish/cj1', resident('crayfish'));
    await player.drag('scenes/crayfish/hongtang', resident('crayfish'));
    await player.wait(2);
    await player.tap('opendoorBtn');

    await player.drag('scenes/octopus/parcel', resident('octopus'));
    await player.drag('scenes/octopus/zy', resident('octopus'));
    await player.drag('scenes/octopus/shuibei', resident('octopus'));
    await player.wait(2);
    await player.tap('opendoorBtn');

    await player.drag('scenes/nurse/hushifu2', resident('nurse'));
    await player.tap('scenes/nurse/diban');
    await player.wait(1);
    // The mouse must be tried before the uniform goes on, because the second counted step removes
    // its answer.
    await player.tap('scenes/nurse/mouse');
    await hear(player, lines.fearsNurses);
    await player.drag('scenes/nurse/jiandao', resident('nurse'));
    await player.drag('scenes/nurse/hushifu2', resident('nurse'));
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
