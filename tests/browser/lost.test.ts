/*
 * Checks that the game recovers when a file fails, hangs or has gone from the server. The first
 * test records which files a whole run fetches, then starts the game once for each of them with
 * that file lost. The other two hold back or refuse a script by routing its request, and let it
 * through later.
 */
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import type { Node } from '../../src/engine';
import { Game } from '../../tools/browser/game';
import { startChromium } from '../../tools/chromium.mjs';
import { card, enterLevel, openList, sideBySide, small } from './way';

let browser: Browser;
beforeAll(async () => {
  browser = await startChromium();
});
afterAll(() => browser?.close());

const level = 'Canvas/game/levelContent/lv650';

/** Touches the page as long as it has nothing but an offer to try again. */
function touch(): void {
  localStorage.setItem('firstenter', '1');
  // The selector finds the button only while it is not hidden, so the timer does nothing until
  // there is an offer.
  setInterval(() => document.querySelector<HTMLElement>('#retry:not([hidden])')?.click(), 200);
}

/** Starts the game, touching whatever offers to try again. */
async function start(lost = ''): Promise<Game> {
  const game = await Game.open(browser, inject('game'), { speed: 0, size: small, before: touch, lost });
  // Clicks the middle of the page between short runs of game time, for at most 100 rounds. After
  // that, shown has to decide whether the title is there.
  for (let tries = 0; tries < 100 && !(await game.place('Canvas/PreStartUI/btn_start')); tries++) {
    await game.page.mouse.click(small.width / 2, small.height / 2);
    await game.run(0.2);
  }
  await game.shown('Canvas/PreStartUI/btn_start');
  return game;
}

const hasPicture = (game: Game): Promise<boolean> =>
  game.page.evaluate((card) => {
    const root = globalThis.__PIXI_APP__?.stage.children[0] as unknown as { node: Node };
    const { icon } = root.node.child(0).get(card).getComponent('levelItem') as unknown as { icon: { picture: object | null } };
    return icon.picture !== null;
  }, card);

const lacksLetters = (game: Game): Promise<boolean> => game.page.evaluate(() => [...document.fonts].some(({ status }) => status === 'error'));

/** From the title into the first level, asking again where that does not come. */
async function enter(game: Game): Promise<void> {
  await openList(game);
  await expect.poll(() => hasPicture(game)).toBe(true);
  await enterLevel(game);
  // enterLevel also returns when the offer to try again appears, so the level may be missing here.
  // Then the retry button has to bring it.
  if (await game.place(level)) return;
  await game.run(0.5);
  await game.click('Canvas/game/lost/btn_retry');
  await game.shown(level);
}

const filesOf = (game: Game): Promise<string[]> =>
  game.page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.startsWith('http'))
      .map(({ name }) => name.split('/').at(-1) as string),
  );

test('with any one file lost on the way, the game still gets going', async () => {
  const whole = await start();
  // The files fetched up to the title, kept apart from those that only the way into a level asks
  // for.
  const first = await filesOf(whole);
  await enter(whole);
  const files = await filesOf(whole);
  await whole.close();
  expect(files.length).toBeGreaterThan(first.length);

  await sideBySide(files, async (next) => {
    for (let file = next(); file; file = next()) {
      const game = await start(file);
      // When start returns, the title has already come despite the loss. The way into the level is
      // gone only for files fetched after the title and for those whose names begin with localRes.
      if (!first.includes(file) || file.startsWith('localRes')) {
        await enter(game);
        await expect.poll(() => lacksLetters(game), { message: file }).toBe(false);
      }
      // Proves that the file really was lost. Without it, a run in which nothing failed would pass
      // as well.
      expect(game.errors.join(), file).toContain('ERR_FAILED');
      await game.close();
    }
  });
});

test.each(['frame', 'loading'])('a "%s" file that hangs is offered again, and shows should it come after all', async (file) => {
  const page = await browser.newPage({ viewport: small });
  // Timers of the page run twenty times as fast.
  await page.addInitScript(() => {
    // The original is kept under another name, as the replacement would otherwise call itself. A
    // wait of 10 seconds becomes half a second.
    const wait = setTimeout;
    Object.assign(globalThis, { setTimeout: (then: () => void, ms = 0) => wait(then, ms / 20) });
  });
  let come = () => {};
  // The promise runs its function at once, so come is already the real resolver when the route is
  // set up.
  const late = new Promise<void>((resolve) => {
    come = resolve;
  });
  // The request is neither answered nor refused until come is called, which is how a hanging
  // connection looks to the page.
  await page.route(`**/${file}-*.js`, (route) => late.then(() => route.continue()));
  // Waiting for the load event, as goto does by default, could take as long as the script that
  // hangs.
  await page.goto(inject('game'), { waitUntil: 'commit' });
  const offer = page.locator('#retry');
  await offer.waitFor();
  come();
  await offer.waitFor({ state: 'hidden' });
  expect(await page.locator('canvas').count()).toBe(1);
  await page.close();
});

test('a level that an update has taken from the server comes with a fresh page', async () => {
  const game = await start();
  const file = '**/650-*.js';
  await game.page.route(file, (route) => route.fulfill({ status: 404 }));
  await openList(game);
  await enterLevel(game);
  await game.run(0.5);
  // Set up before the click, so that the load event cannot slip by unheard.
  const loaded = game.page.waitForEvent('load');
  // The 404 stays in force until the page navigates. A retry within the old page therefore cannot
  // succeed, and only the fresh page gets the file.
  game.page.once('framenavigated', () => void game.page.unroute(file));
  await game.click('Canvas/game/lost/btn_retry');
  await loaded;
  // The test clicks no card after the reload, so the page has to find its way back into the level.
  await expect.poll(() => game.place(level), { timeout: 60_000 }).not.toBeNull();
  await game.close();
});
