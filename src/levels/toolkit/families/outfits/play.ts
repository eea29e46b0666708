import { type Player, plays } from '../../play/Player';

/** Pulls a thing up out of the bar, which is leafed on or pulled back until it shows, and gives it to somebody. */
async function give(player: Player, id: number, guest: number): Promise<void> {
  const icon = player.find('wardrobe').getChildByName(`icon_${id}`) ?? player.find(`wardrobe/view/strip/icon_${id}`);
  const bar = player.place('wardrobe/view');
  for (let place = player.place(icon); Math.abs(place.x) > 420; place = player.place(icon)) {
    if (place.x > 0) await player.tap('wardrobe/more1');
    else {
      const to = { x: bar.x + 300, y: bar.y };
      const finger = player.down(bar);
      await player.glide(finger, bar, to, 20);
      await player.wait(0.3);
      player.lift(finger, to);
    }
    await player.wait(0.5);
  }
  await player.drag(icon, `wardrobe/guest${guest}/rect`);
}

/** All fifteen things, to those whose they are. */
export const outfitting = plays({
  win: async (player) => {
    // What does not fit is back in the bar a moment later.
    await give(player, 1, 2);
    await player.wait(1);
    for (let id = 1; id <= 15; id++) await give(player, id, Math.floor((id - 1) / 5));
  },
});
