import { type Player, plays } from '../toolkit/play/Player';

const street = 'contents/street';
/** It runs through the sign, on and on. */
const HEART = 6;
/** From one end of the street to the other. */
const way = [1, 2, 3, 6, 7, 4, 9, 10, 8, 5];

/** Pans by most of the view, and lets it rest. */
async function strollOn(player: Player): Promise<void> {
  const [from, to] = [
    { x: 350, y: 0 },
    { x: -350, y: 0 },
  ] as const;
  const finger = player.down(from);
  await player.glide(finger, from, to, 20);
  await player.wait(0.2);
  player.lift(finger, to);
  await player.wait(0.5);
}

export default plays({
  win: async (player) => {
    await player.swipe('contents', { x: 900, y: 0 });
    for (const id of way) {
      const spot = id === HEART ? `${street}/sign/window/led/spot_6` : `${street}/spot_${id}`;
      while (player.place(id === HEART ? `${street}/sign` : spot).x > 300) await strollOn(player);
      await player.tap(spot);
      if (id !== 9) continue;
      await player.until(() => player.find('popup/card').scale === 1, 'the invitation does not open');
      await player.tap('popup');
      await player.until(() => !player.find('popup').active, 'the invitation does not close');
    }
  },
});
