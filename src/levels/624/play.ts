import { type Player, plays } from '../toolkit/play/Player';

const hand =
  (...things: readonly string[]) =>
  async (player: Player) => {
    for (const thing of things) await player.drag(`map/${thing}`, 'meinv/rect');
  };

export default plays({
  win: async (player) => {
    await hand('trousers', 'scarf', 'curtain')(player);
    await player.tap('map/lajitong');
    await hand('shengzi', 'tie', 'sheet', 'skirt')(player);
  },
  // A cable is a rope too, but this one is live.
  lose: hand('scarf', 'cable'),
});
