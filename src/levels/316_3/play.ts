/*
 * Plays the level to its end: turns one page on and back, then gives each role its two props in
 * order, after one wrong drag that must do no harm.
 */
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    const turned = (page: number) => player.until(() => player.place(`map/content/page_${page}`).x === 0, `page ${page} does not show`);
    await turned(1);
    await player.tap('map/content/page_1/on');
    await turned(2);
    await player.tap('map/content/page_2/back');
    for (let role = 1; role <= 5; role++) {
      const page = `map/content/page_${role}`;
      // No tap is needed here, since a finished role makes the level scroll on.
      await turned(role);
      // The wrong one first: it costs nothing.
      if (role === 1) await player.drag('upper/icon_2', `${page}/role_1/state_1`);
      await player.drag(`upper/icon_${role}`, `${page}/role_${role}/state_1`);
      await player.drag(`ui_bottom/lower/icon_${role + 5}`, player.place(`${page}/role_${role}/state_1`));
    }
  },
});
