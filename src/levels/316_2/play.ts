/*
 * Plays the level to a win by itself, tapping whatever hides a sum before the sum behind it.
 */
import { plays } from '../toolkit/play/Player';

const room = 'contents/room';

export default plays({
  win: async (player) => {
    // Joins the parts under the room: take('cabinet', 'spot_3') taps contents/room/cabinet/spot_3.
    const take = (...path: string[]) => player.tap([room, ...path].join('/'));
    await take('spot_2');
    await take('mirror');
    await take('spot_1');
    await take('cabinet');
    await take('cabinet', 'spot_3');
    await take('basket', 'full');
    // From the middle the room needs 360 to reach its end, so 900 is more than enough.
    await player.swipe('contents', { x: 900, y: 0 });
    await take('spot_4');
    await take('curtain');
    await take('spot_8');
    await player.swipe('contents', { x: -900, y: 0 });
    await player.swipe('contents', { x: -900, y: 0 });
    await take('cover');
    await take('cover', 'spot_7');
    await take('toiletPaper');
    await take('toiletPaper', 'spot_6');
    await take('spot_5');
    await player.drag(`${room}/hammer`, `${room}/crack`);
    await take('brokenWall', 'spot_9');
  },
});
