/*
 * Plays the level by itself, once to a win and once to a loss, through the same taps and drags a
 * player would make. Both runs read the things from the template in `m_temp`, which has to keep
 * them while the box is emptied.
 */
import { type Player, plays } from '../toolkit/play/Player';
import { ownerOf } from './LevelCtrl_327_40';

const play = 'm_scene/play';

const things = (player: Player) => player.find('m_temp/items').children.map(({ name }) => name);
const takeOut = (player: Player) => player.tap(`${play}/box`);
/** To whom it belongs, unless told otherwise. */
const give = (player: Player, thing: string, to = thing === '13' ? 'dustBox' : ownerOf(thing)) =>
  player.drag(`${play}/item_layer/${thing}`, `${play}/${to}`);

export default plays({
  async win(player) {
    for (const thing of things(player)) {
      // A tap does not say which thing comes out, so the box must yield them in the order of the
      // template.
      await takeOut(player);
      await give(player, thing);
    }
    await player.until(() => player.find(`${play}/errand`).active, 'nobody has to go');
    for (const [door, body] of [
      ['door_L', 'male'],
      ['door_R', 'female'],
    ]) {
      // Read before the tap, so the drag aims at the doorway whatever opening does to the door.
      const doorway = player.place(`${play}/${door}`);
      await player.tap(`${play}/${door}`);
      await player.drag(`${play}/${body}`, doorway);
    }
  },
  /** Empties the box first. Soap is for his skin. */
  async lose(player) {
    for (const _ of things(player)) await takeOut(player);
    // `undefined` brings in the default of `give`, so only thing 7 goes astray.
    for (const thing of things(player)) await give(player, thing, thing === '7' ? 'female' : undefined);
  },
});
