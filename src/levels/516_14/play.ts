import { plays } from '../toolkit/play/Player';

const [ring, rod, rules, socks, radio, wallet, pan, phone] = ['item0', 'item1', 'item2', 'item3', 'item4', 'item5', 'item6', 'item7'] as const;

export default plays({
  win: async (player) => {
    await player.drag(ring, 'bridesRect');
    await player.drag(rod, 'xn/rect');
    // He is still talking, but a kiss counts at any time.
    const [lips, cheek] = [player.place('xn/mouthrect'), player.place('zhenai/xnrect')];
    const finger = player.down(lips);
    await player.glide(finger, lips, cheek, 12);
    player.lift(finger, cheek);
    await player.drag(rules, 'bridesRect');
    for (const thing of [socks, 'spider']) await player.drag(thing, 'xn/rect');
    await player.drag(radio, 'bridesRect');
    await player.drag(wallet, 'xn/rect');
    await player.drag(pan, 'bridesRect');
    await player.drag(phone, 'xn/rect');
  },
  /** Things that are given to the wrong side are refused, until the tide comes. */
  lose: async (player) => {
    await player.drag(ring, 'xn/rect');
    await player.drag(rod, 'bridesRect');
    await player.drag(phone, 'zhenai/rect');
  },
});
