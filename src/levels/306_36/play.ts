/*
 * Plays the level to a win: her four clues, then his, each tapped once a tool or a tap has laid it
 * open.
 */
import { type Player, plays } from '../toolkit/play/Player';

async function readComplaint(player: Player): Promise<void> {
  await player.tap('scene/table/preview');
  await player.wait(1);
  await player.tap('pleading/content');
}

export default plays({
  win: async (player) => {
    await readComplaint(player);
    const [she, he] = ['scene/role/1', 'scene/role/2'];
    await player.drag('scene/tools/bucket', `${she}/face`);
    await player.tap(`${she}/spot_1`);
    await player.tap(`${she}/sleeve`);
    await player.tap(`${she}/spot_2`);
    await player.drag('scene/tools/scissors', `${she}/skirt`);
    await player.tap(`${she}/spot_3`);
    await player.tap(`${she}/shoes`);
    await player.tap(`${she}/spot_4`);

    // His chain can be found from the start, so no tool comes first.
    await player.tap(`${he}/spot_5`);
    await readComplaint(player);
    await player.tap(`${he}/spot_6`);
    await player.drag('scene/tools/scissors', `${he}/hump`);
    await player.tap(`${he}/spot_7`);
    // The hat keeps his hair dry.
    await player.drag('scene/tools/bucket', `${he}/face`);
    await player.tap(`${he}/hat`);
    await player.wait(1);
    // The same drag as before succeeds only now that the hat is off, which lets spot 8 be tapped.
    await player.drag('scene/tools/bucket', `${he}/face`);
    await player.tap(`${he}/spot_8`);
  },
});
