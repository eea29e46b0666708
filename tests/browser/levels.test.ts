/*
 * Opens the built levels one after the other in the browser and collects what goes wrong, by
 * level. Up to four pages work from one shared list, and each stays open from level to level, so
 * that what one level leaves behind can show in the next. On a page, deal puts the wanted level
 * into the first card, enterLevel clicks that card, and leaveLevel returns to the list for the
 * next round.
 */
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import type { Node } from '../../src/engine';
import { levelBundles } from '../../src/levels';
import { LevelConfig, PopularLevelConfig } from '../../src/script/config/LevelConfig';
import type { LevelRecord } from '../../src/script/config/record';
import { Game } from '../../tools/browser/game';
import { startChromium } from '../../tools/chromium.mjs';
import { deal, enterLevel, leaveLevel, notTheFirstStart, openList, sideBySide, small } from './way';

let browser: Browser;
beforeAll(async () => {
  browser = await startChromium();
});
afterAll(() => browser?.close());

/**
 * Levels without an entry in levelBundles are left out.
 */
const built = [...LevelConfig.flat(), ...PopularLevelConfig].filter(({ localRes }) => localRes in levelBundles);

/** How many pictures and texts of a level are on the screen. */
const drawn = (game: Game, path: string): Promise<number> =>
  game.page.evaluate((path) => {
    const root = globalThis.__PIXI_APP__?.stage.children[0] as unknown as { node: Node };
    let count = 0;
    root.node
      .child(0)
      .get(path)
      .forAll(({ activeInTree, view }) => {
        const { patches } = view as unknown as { patches: { texture: { width: number } }[] };
        // Patches with a texture no wider than one pixel do not count, nor does anything below a
        // node that is switched off.
        if (activeInTree) count += patches.filter(({ texture }) => texture.width > 1).length;
      });
    return count;
  }, path);

/** Enters a level from the list and leaves it again. Returns what went wrong. */
async function visit(game: Game, level: LevelRecord): Promise<string[]> {
  await deal(game, level);
  await enterLevel(game);
  const path = `Canvas/game/levelContent/${level.preName}`;
  if (!(await game.place(path))) game.errors.push('the level does not show');
  else if ((await drawn(game, path)) < 5) game.errors.push('there is next to nothing to be seen');
  await leaveLevel(game);
  // The splice empties the list while returning it, so the next level on this page starts without
  // the errors of this one.
  return game.errors.splice(0);
}

test('every level of the built game opens and can be left, whatever was opened before it', { timeout: 600_000 }, async () => {
  expect(built.length).toBeGreaterThan(0);
  const wrong: Record<string, string[]> = {};
  await sideBySide(built, async (next) => {
    const game = await Game.open(browser, inject('game'), { speed: 0, size: small, before: notTheFirstStart });
    await openList(game);
    // The list is shared between the pages, so which levels follow each other on a page depends on
    // how fast the pages are. An empty list gives undefined and ends the loop.
    for (let level = next(); level; level = next()) {
      const errors = await visit(game, level);
      if (errors.length > 0) wrong[level.preName] = errors;
    }
    await game.close();
  });
  // Compared only at the end, so that one bad level does not hide the others.
  expect(wrong).toEqual({});
});
