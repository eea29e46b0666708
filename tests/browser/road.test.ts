import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import type { Node } from '../../src/engine';
import { Game } from '../../tools/browser/game';
import { startChromium } from '../../tools/chromium.mjs';

let browser: Browser;
beforeAll(async () => {
  browser = await startChromium();
});
afterAll(() => browser?.close());

const cells = 'Canvas/level/board/pages/content/ItemPage';

/** Puts the empty level in the place of the first two of the list. */
const lend = (game: Game) =>
  game.page.evaluate((cells) => {
    const root = globalThis.__PIXI_APP__?.stage.children[0] as unknown as { node: Node };
    for (const cell of root.node.children[0]?.find(cells)?.children.slice(0, 2) ?? []) {
      const { record } = cell.getComponent('levelItem') as unknown as { record: object };
      Object.assign(record, { localRes: 'empty', preName: 'empty' });
    }
  }, cells);

/** Grabs the red packet and taps until its video is on offer, which counts at once where there are no ads. */
async function takeRedPacket(game: Game): Promise<void> {
  const packet = 'Canvas/redpacketLayer/animationNode';
  await game.click(`${packet}/panel1/btn_Grab`);
  await game.shown(`${packet}/panel2/btn_hit`);
  while (!(await game.place(`${packet}/panel2/btn_hit_video`))) await game.click(`${packet}/panel2/btn_hit`);
  await game.click(`${packet}/panel2/btn_hit_video`);
  await game.click(`${packet}/panel3/btn_award`);
  await game.run(1);
}

test('a new player opens the red packet, solves a level, collects, goes on to the next one, and finds it all again later', async () => {
  const game = await Game.open(browser, inject('game'), { speed: 0 });
  await takeRedPacket(game);
  await game.click('Canvas/PreStartUI/btn_start');
  await game.run(1);
  await lend(game);
  await game.click(`${cells}/levelItem`);
  await game.click('Canvas/game/levelContent/empty/win');
  await game.shown('Canvas/game/resultLayer');
  await takeRedPacket(game);
  await game.click('Canvas/game/resultLayer/animationNode/btn_normal');
  await game.run(1);
  await game.click('Canvas/game/boxLayer/animationNode/btn_continue');
  await game.run(1);
  // Not every build has a bonus level to offer.
  const offer = 'Canvas/game/popularLevelLayer/animationNode/btn_close';
  if (await game.place(offer)) await game.click(offer);
  await game.shown('Canvas/game/levelContent/empty');

  await game.restart();
  await game.click('Canvas/PreStartUI/btn_start');
  await game.shown(`${cells}/levelItem/guo`);
  expect(JSON.parse((await game.stored('Find')) ?? '')).toMatchObject({ gold: 300, key: 1 });
  expect(game.errors).toEqual([]);
  await game.close();
});
