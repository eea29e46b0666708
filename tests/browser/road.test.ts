/*
 * Plays through a new player's first session in the built game, then restarts it and checks that
 * the progress was kept. Game.open gets no function to run beforehand, unlike in the tests that
 * skip the first start, so the red packet comes up and has to be dealt with before the title can
 * be clicked. The steps depend on one another, since each click needs the layer that the step
 * before has opened.
 */
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { LevelConfig } from '../../src/script/config/LevelConfig';
import { Game } from '../../tools/browser/game';
import { startChromium } from '../../tools/chromium.mjs';
import { card, openList } from './way';

let browser: Browser;
beforeAll(async () => {
  browser = await startChromium();
});
afterAll(() => browser?.close());

/** Grabs the red packet and taps until its video is on offer, which counts at once where there are no ads. */
async function takeRedPacket(game: Game): Promise<void> {
  const packet = 'Canvas/redpacketLayer/animationNode';
  await game.click(`${packet}/panel1/btn_Grab`);
  await game.shown(`${packet}/panel2/btn_hit`);
  // The number of taps is not fixed. The loop ends when the video button has its place on the
  // screen, and only the test's time limit stops it otherwise.
  while (!(await game.place(`${packet}/panel2/btn_hit_video`))) await game.click(`${packet}/panel2/btn_hit`);
  await game.click(`${packet}/panel2/btn_hit_video`);
  await game.click(`${packet}/panel3/btn_award`);
  await game.run(1);
}

test('a new player opens the red packet, solves a level, collects, goes on to the next one, and finds it all again later', async () => {
  const game = await Game.open(browser, inject('game'), { speed: 0 });
  await takeRedPacket(game);
  await openList(game);
  await game.click(card);
  // The twelve marks of the level. The result layer is expected only after the last has been
  // clicked.
  for (const oddity of ['skies', 'sea', 'date', 'cage', 'diver', 'snowman', 'plant', 'shoe', 'swimmer', 'table', 'phone', 'cat'])
    await game.click(`Canvas/game/levelContent/lv650/marks/${oddity}Mark`);
  await game.shown('Canvas/game/resultLayer');
  // A second red packet comes with the result and has to be finished before the result's own
  // button is clicked.
  await takeRedPacket(game);
  await game.click('Canvas/game/resultLayer/animationNode/btn_normal');
  await game.run(1);
  await game.click('Canvas/game/boxLayer/animationNode/btn_continue');
  await game.run(1);
  // Not every build has a bonus level to offer.
  const offer = 'Canvas/game/popularLevelLayer/animationNode/btn_close';
  if (await game.place(offer)) await game.click(offer);
  // Index 1 of the first group is its second level.
  await game.shown(`Canvas/game/levelContent/${LevelConfig[0]?.[1]?.preName}`);

  // From here on, what is seen can only come from what was stored.
  await game.restart();
  await openList(game);
  await game.shown(`${card}/guo`);
  // Only gold and key are compared; the record may hold more.
  expect(JSON.parse((await game.stored('Find')) ?? '')).toMatchObject({ gold: 300, key: 1 });
  expect(game.errors).toEqual([]);
  await game.close();
});
