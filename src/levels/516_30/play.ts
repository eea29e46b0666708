/*
 * Plays the level through to a win or a loss by node paths. Both share toTheWitch, which passes
 * the first two rooms; the order of props follows the gates in the controller.
 */
import { type Player, plays } from '../toolkit/play/Player';

/** To the last room, where the witch waits for her things. */
export async function toTheWitch(player: Player): Promise<void> {
  await player.tap('startScene/rect');

  const tomb = 'scenes/tomb';
  // The headdress waits for gate 3, so this early try is refused and it is dragged again below.
  await player.drag(`${tomb}/falao`, `${tomb}/rect`);
  await player.tap(`${tomb}/xiezi1`);
  for (const thing of ['wsz', 'tuoba', 'falao']) await player.drag(`${tomb}/${thing}`, `${tomb}/rect`);
  await player.wait(2);
  await player.tap('opendoorBtn');

  const crypt = 'scenes/crypt';
  await player.drag(`${crypt}/maozi1`, `${crypt}/rect`);
  await player.drag(`${crypt}/chuizi`, `${crypt}/gc`);
  await player.tap(`${crypt}/hua`);
  for (const thing of ['guanfu', 'mianju', 'fulu']) await player.drag(`${crypt}/${thing}`, `${crypt}/rect`);
  await player.wait(2);
  await player.tap('opendoorBtn');
}

const kitchen = 'scenes/kitchen';

export async function dressWitch(player: Player): Promise<void> {
  // Ruby and hat may swap places; the rest must keep this order.
  for (const thing of ['guaizhang1', 'hongzuan', 'maozi', 'baiqunzi1', 'zhuaiz1']) await player.drag(`${kitchen}/${thing}`, `${kitchen}/rect`);
}

export default plays({
  win: async (player) => {
    await toTheWitch(player);
    await dressWitch(player);
    await player.wait(2);
    await player.tap('opendoorBtn');
  },
  lose: async (player) => {
    await toTheWitch(player);
    // The cross needs no earlier prop.
    await player.drag(`${kitchen}/shizijia`, `${kitchen}/rect`);
  },
});
