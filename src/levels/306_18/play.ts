/*
 * Scripts one winning and one losing run, using node paths from the template. The order counts,
 * since she refuses some things until she is young enough.
 */
import { plays } from '../toolkit/play/Player';

const room = 'sceneItemNode';
const her = 'playerNode/rect';

export default plays({
  win: async (player) => {
    const give = (thing: string) => player.drag(`${room}/${thing}`, her);
    await give('hoop'); // At 80 she knows better.
    await player.tap(`${room}/radio`);
    await give('photo');
    await give('gun');
    await player.tap(`${room}/drawer/closed`);
    await give('drawer/open/cosmetics');
    // From 40 down to 36, the last age at which she still takes the hoop.
    await give('beef');
    await give('hoop');
    await player.drag(`${room}/air_ctrl`, `${room}/air`);
    await player.tap(`${room}/door/closed`);
    await give('door/open/clothes');
  },
  lose: async (player) => {
    await player.drag(`${room}/cup`, `${room}/milk_tea`);
    await player.drag(`${room}/cup`, her);
  },
});
