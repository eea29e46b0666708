/*
 * Plays the level through by node paths, once to win and once to lose. The paths are made of the
 * names given in scenes.ts, so a renamed node breaks them.
 */
import type { Player } from '../toolkit/play/Player';
import { plays } from '../toolkit/play/Player';

const farm = 'mapscenes_parent/farm';
const stall = 'mapscenes_parent/stall';
const street = 'mapscenes_parent/street';

/**
 * Opens the rule and turns its page back, which the story waits for.
 */
const read = async (player: Player, rule: string): Promise<void> => {
  await player.tap(rule);
  await player.tap('ruleBook/cover/place/panel/ruleback');
};

/** Through the first two scenes, and to the gold in the third. */
export async function toTheGold(player: Player): Promise<void> {
  await player.tap(`${farm}/news`);
  await player.tap(`${farm}/newspanel/paper/close`);
  await read(player, `${farm}/rule`);
  // Item 3 is the banknote; it goes to the house before any net is used.
  await player.drag(`${farm}/tools/item3`, `${farm}/room`);
  for (const i of [0, 1, 2]) await player.drag(`${farm}/tools/item${i}`, `${farm}/chook${i}`);
  await player.tap(`${farm}/btns/answer1`);

  await read(player, `${stall}/rule`);
  for (const n of [0, 1, 2, 3, 4]) {
    await player.tap(`${stall}/findItems/item${n}`);
    // The fourth find opens the price list, which must be closed before the fifth can be tapped.
    if (n === 3) await player.tap(`${stall}/findpage/list/close`);
  }
  await player.tap(`${stall}/btns/answer0`);
  await player.tap(`${stall}/btns2/answer1`);

  await player.drag(`${street}/cart/radio`, `${street}/cart/role2`);
  await read(player, `${street}/rule`);
  await player.tap(`${street}/cart/guo`);
}

export default plays({
  async win(player) {
    await toTheGold(player);
    await player.drag(`${street}/cart/gold`, `${street}/role`);
  },
  async lose(player) {
    await read(player, `${farm}/rule`);
    // Uses a net without having paid for the light.
    await player.drag(`${farm}/tools/item1`, `${farm}/chook1`);
  },
});
