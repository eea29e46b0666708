/*
 * Wins by finding all ten cups on the way from the right end of the flat to the left, opening each
 * hiding place before the cup in it is tapped. Only cup5 stands outside the flat, so its path is a
 * bare name.
 */
import { plays } from '../toolkit/play/Player';

const flat = 'window/bg';

export default plays({
  win: async (player) => {
    const left = (way: number) => player.swipe('window', { x: way, y: 0 });
    await player.tap('cup5');
    await player.tap(`${flat}/cup8`);
    await player.tap(`${flat}/fridge`);
    await player.tap(`${flat}/inFridge/cup4`);
    await left(100);
    await player.tap(`${flat}/cup7`);
    // This drag ends away from the wall and so goes through the answer to a miss before the next
    // one hits.
    await player.drag(`${flat}/hammer`, { x: 0, y: -300 });
    await player.drag(`${flat}/hammer`, `${flat}/wall`);
    await player.tap(`${flat}/hole/cup3`);
    await left(170);
    await player.tap(`${flat}/cup2`);
    await player.tap(`${flat}/cup0`);
    await player.tap(`${flat}/blind`);
    await player.tap(`${flat}/sill/cup1`);
    await left(400);
    await player.tap(`${flat}/cup6`);
    await player.tap(`${flat}/door`);
    await player.tap(`${flat}/doorway/cup9`);
  },
});
