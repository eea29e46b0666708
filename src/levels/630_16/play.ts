import { type Player, plays } from '../toolkit/play/Player';

/** Moves a thing while she looks away: what begins in time is over before she turns round. */
async function secretly(player: Player, move: () => Promise<void>): Promise<void> {
  const watching = player.find('villian/head/watching');
  if (player.find('villian').opacity > 0) {
    await player.until(() => watching.active, 'she never turns round');
    await player.until(() => !watching.active, 'she never turns away');
  }
  await move();
}

export default plays({
  async win(player) {
    const give = (item: string, to: string) => secretly(player, () => player.drag(`items/${item}`, to));
    await player.tap('pamphlet/folded');
    await player.until(() => !player.find('InputBlocker').active, 'the note never opens');
    // Nothing beneath the note can be moved: the hand only folds it again.
    const [key, safe] = [player.place('items/yaoshi'), player.place('safedoor')];
    const finger = player.down(key);
    await player.glide(finger, key, safe, 12);
    player.lift(finger, safe);
    await player.until(() => player.find('pamphlet/folded').active, 'the note stays open');
    await give('yaoshi', 'safedoor');
    await secretly(player, () => player.tap('fridge'));
    for (const [i, food] of ['dangao', 'huotuirou', 'niaoshi'].entries()) await give(food, `birds/crow${i}`);
    await give('pilers', 'chains');
    await secretly(player, () => player.swipe('opening/window', { x: 0, y: 200 }));
    await give('lighter', 'scarecrow');
    // The witch has left, so the charm can't be given to her any more.
    await player.drag('items/fuzhou', 'villain');
    await player.drag('items/meigongdao', 'tape');
    await player.tap('button');
  },
  async lose(player) {
    await player.drag('items/pilers', 'chains');
  },
});
