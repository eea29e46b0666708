import { type Player, plays } from '../toolkit/play/Player';

const girl = 'heiress/role';
const solemn = 'startScene/BtnNode/outfits/solemn';

/** The novel, the pepper, the balm and the onion lie on the shelf. */
const weepOver = async (player: Player, ...things: string[]) => {
  for (const thing of things) await player.drag(`things/${thing}`, girl);
};

export default plays({
  win: async (player) => {
    await player.tap(solemn);
    await weepOver(player, 'item0', 'item2', 'item3', 'item4', 'boy');
    for (const thing of ['bag', 'lid', 'ringing']) await player.tap(`things/${thing}`);
    // It is answered once it has come near.
    await player.wait(1);
    await player.tap('things/phone');
    await weepOver(player, 'drops');
  },
  lose: async (player) => {
    await player.tap(solemn);
    await weepOver(player, 'item4', 'item5');
  },
});
