import { type Player, plays } from '../toolkit/play/Player';
import { ownerOf } from './LevelCtrl_327_40';

const play = 'm_scene/play';

/** Takes everything out of the box, one by one, and gives it to whom it belongs to, unless told otherwise. */
async function sort(player: Player, given: Readonly<Record<string, string>> = {}): Promise<void> {
  for (const { name } of player.find('m_temp/items').children) {
    await player.tap(`${play}/box`);
    await player.drag(`${play}/item_layer/${name}`, `${play}/${given[name] ?? ownerOf(name)}`);
  }
}

export default plays({
  async win(player) {
    await sort(player, { 13: 'dustBox' });
    for (const [door, body] of [
      ['door_L', 'male'],
      ['door_R', 'female'],
    ]) {
      const doorway = player.place(`${play}/${door}`);
      await player.tap(`${play}/${door}`);
      await player.drag(`${play}/${body}`, doorway);
    }
  },
  // Soap is for his skin.
  lose: (player) => sort(player, { 7: 'female', 13: 'dustBox' }),
});
