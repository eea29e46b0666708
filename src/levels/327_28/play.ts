/*
 * Plays the level by itself, once to a win and once to a loss, by tapping, dragging and swiping
 * nodes named by their path in the scene tree. Both runs first feed the two dolphins, then part:
 * the win goes on with the meat, the hall and the cabin, while the loss picks an answer at the
 * pool. Every step is awaited, so the order written is the order played.
 */
import type { Player } from '../toolkit/play/Player';
import { plays } from '../toolkit/play/Player';

export const feedDolphins = async (player: Player): Promise<void> => {
  await player.tap('scene/pool/things/item_rule');
  await player.tap('ruleBook/cover/place/panel/ruleback');
  await player.tap('scene/pool/clock');
  await player.tap('scene/pool/clock/content');
  await player.drag('scene/pool/things/bucket_normal', 'scene/pool/dolphin_normal');
  await player.drag('scene/pool/things/bucket_pink', 'scene/pool/dolphin_pink');
};

export default plays({
  async win(player) {
    await feedDolphins(player);
    await player.drag('scene/pool/things/meat', 'scene/pool/black_water');

    await player.tap('scene/hall/item_rule');
    await player.tap('ruleBook/cover/place/panel/ruleback');
    // Awaiting inside the loop keeps the seven taps in order, the two on role before the five
    // spots.
    for (const thing of ['role/overalls', 'role/bucket', 'spot_0', 'spot_1', 'spot_2', 'spot_3', 'spot_4']) await player.tap(`scene/hall/${thing}`);
    await player.tap('scene/hall/select_1/answer1');
    await player.tap('scene/hall/select_2/answer0');

    await player.drag('scene/cabin/scissors', 'scene/cabin/teddy');
    await player.tap('scene/cabin/teddy/item_rule');
    await player.tap('ruleBook/cover/place/panel/ruleback');
    await player.tap('scene/cabin/door');
    // A tap does not open it, and nothing gets through it.
    await player.tap('scene/cabin/curtain');
    await player.drag('scene/cabin/gold', 'scene/cabin/curtain');
    await player.swipeRight('scene/cabin/curtain');
    await player.drag('scene/cabin/gold', 'scene/cabin/role');
  },
  async lose(player) {
    await feedDolphins(player);
    await player.tap('scene/pool/btns/answer0');
  },
});
