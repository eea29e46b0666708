import { type Player, plays } from '../toolkit/play/Player';

/** Steps each of hair, face, clothes and shoes on to the wanted look. */
async function dress(player: Player, looks: readonly number[]): Promise<void> {
  for (const [i, look] of looks.entries()) for (let k = 0; k < look; k++) await player.tap(`selector${i}/next`);
}

const arrival = (player: Player) => player.until(() => player.find('book').x === 0, 'the next customer');

async function confirm(player: Player): Promise<void> {
  await player.tap('resolveBtn');
  await player.until(() => player.find('book').x > 0, 'him to leave');
}

export default plays({
  win: async (player) => {
    for (const looks of [
      [3, 1, 2, 3],
      [1, 3, 3, 1],
      [4, 2, 1, 2],
    ]) {
      await arrival(player);
      await dress(player, looks);
      await confirm(player);
    }
    await arrival(player);
    await player.tap('door/leaf');
    await player.wait(0.6);
    await player.drag('hualan', 'role/rect');
    await dress(player, [2, 1, 4]);
    await confirm(player);
  },
  // All of them get a bare robot with a smile.
  lose: async (player) => {
    for (let i = 0; i < 4; i++) {
      await arrival(player);
      await player.tap('selector1/next');
      await confirm(player);
    }
  },
});
