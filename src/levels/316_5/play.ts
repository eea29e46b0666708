import { type Player, plays } from '../toolkit/play/Player';

const room = 'contents/room';

/** Finds everything, and takes the phone. */
async function search(player: Player): Promise<void> {
  const take = (spot: string) => player.tap(`${room}/${spot}`);
  await take('spot_3');
  await player.tap('holder/popup/3/print/mark_4');
  await take('suitcase');
  await take('suitcase/zhiz_6');
  await player.drag(`${room}/cloth`, `${room}/banner_7`);
  for (const id of [2, 5, 9]) await take(`spot_${id}`);
  await player.swipe('contents', { x: -700, y: 0 });
  await take('spot_1');
  await player.swipe('contents', { x: 900, y: 0 });
  for (const id of [8, 10]) await take(`spot_${id}`);
  await player.swipe('contents', { x: -400, y: 0 });
  await take('phone/screen');
}

export default plays({
  win: async (player) => {
    await search(player);
    // Nobody can be called before the phone is in her hand.
    await player.wait(0.5);
    await player.tap('holder/popup/11/list/3');
  },
  // She hesitates until the battery is empty.
  lose: search,
});
