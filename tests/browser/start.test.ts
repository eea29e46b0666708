import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import type { Node, Touch } from '../../src/engine';
import { Game } from '../../tools/browser/game';
import { startChromium } from '../../tools/chromium.mjs';

let browser: Browser;
beforeAll(async () => {
  browser = await startChromium();
});
afterAll(() => browser?.close());

/** Takes away what the web views of older phones lack. */
function age(): void {
  const newer: readonly [object, readonly string[]][] = [
    [Object, ['hasOwn', 'groupBy']],
    [String.prototype, ['at', 'replaceAll']],
    [Array.prototype, ['at', 'findLast', 'findLastIndex', 'toSorted', 'toReversed', 'toSpliced', 'with']],
    [globalThis, ['structuredClone']],
  ];
  for (const [home, names] of newer) for (const name of names) Reflect.deleteProperty(home, name);
}

test('the built game starts on an older phone, shows its scene and hears a finger where it touches', async () => {
  const game = await Game.open(browser, inject('game'), { before: age });
  await game.run(0.5);
  expect(game.errors).toEqual([]);
  expect(await game.colours()).toBeGreaterThan(5);

  const { labels, parts } = await game.page.evaluate(() => {
    const root = globalThis.__PIXI_APP__?.stage.children[0];
    const { node } = root as unknown as { node: Node };
    node.on('touch-end', (touch: Touch) => Object.assign(globalThis, { heard: touch.location }));
    const parts: string[] = [];
    node.forAll((one) => parts.push(...one.components.map((part) => part.constructor.name)));
    return { labels: [root?.label, root?.children[0]?.label], parts };
  });
  expect(labels).toEqual(['Stage', 'Canvas']);
  // Components are looked up by the names of their classes, also in the code that has been made small.
  expect(parts).toContain('Sprite');
  await game.click('Canvas');
  expect(game.errors).toEqual([]);
  const heard = await game.page.evaluate(() => (globalThis as unknown as { heard: Touch['location'] }).heard);
  expect(heard.x).toBeCloseTo(0, 0);
  expect(heard.y).toBeCloseTo(0, 0);
  await game.close();
});
