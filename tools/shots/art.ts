/*
 * Lays out one sheet at a time, measures it, and stretches the window to that height before the
 * shot.
 */
import type { Page } from './gallery';
import { inside, type Subject } from './subject';

const pages: readonly Page[] = ['people', 'wardrobe', 'things', 'places'];

/** Contact sheets of everything drawn. */
export const art: Subject = {
  name: 'art',
  async visit(game, shoot) {
    for (const page of pages) {
      // Undoes the height left by the sheet before, so that each is laid out in the same window.
      await game.page.setViewportSize({ width: 1500, height: 800 });
      await inside(game, 'showArt', page);
      const height = await game.page.evaluate(() => document.querySelector('main')?.scrollHeight ?? 0);
      await game.page.setViewportSize({ width: 1500, height });
      await shoot(page);
    }
  },
};
