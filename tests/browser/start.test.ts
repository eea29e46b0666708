/*
 * Starts the built game under conditions that a desktop browser does not offer by itself. The
 * functions age and phone are handed to Game.open as before, to change the page's globals ahead of
 * the game: one removes newer built-ins, the other plays the host app and notes calls and sounds
 * in asked. What the tests want to know is worked out inside the page, and plain values are sent
 * back. The last test only fetches text files from the server.
 */
import type { Container, WebGLRenderer } from 'pixi.js';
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

/** Takes away what the web views of older phones lack. */
function age(): void {
  // The very first start brings a red packet, which would cover the title.
  localStorage.setItem('firstenter', '1');
  const newer: readonly [object, readonly string[]][] = [
    [Object, ['hasOwn', 'groupBy']],
    [String.prototype, ['at', 'replaceAll']],
    [Array.prototype, ['at', 'findLast', 'findLastIndex', 'toSorted', 'toReversed', 'toSpliced', 'with']],
    [globalThis, ['structuredClone']],
  ];
  // Reflect.deleteProperty reports a failure by its result and does not throw, so one name that
  // cannot be removed does not stop the rest.
  for (const [home, names] of newer) for (const name of names) Reflect.deleteProperty(home, name);
}

test('the built game starts on an older phone, shows the title and hears a finger where it touches', async () => {
  const game = await Game.open(browser, inject('game'), { before: age });
  await game.shown('Canvas/PreStartUI');
  await game.run(0.5);
  // A blank or plain page would have fewer colours.
  expect(await game.colours()).toBeGreaterThan(5);

  const { labels, parts } = await game.page.evaluate(() => {
    const root = globalThis.__PIXI_APP__!.stage.children[0] as Container & { node: Node };
    const labels: string[] = [];
    // Follows the first child at each depth, so the labels form one path down from the root,
    // beginning with Stage, main, Canvas.
    for (let view: Container | undefined = root; view; view = view.children[0]) labels.push(view.label);
    const parts: string[] = [];
    // The nodes live in the page and cannot be handed to the test, so only the class names of
    // their components are collected.
    root.node.forAll((one) => parts.push(...one.components.map((part) => part.constructor.name)));
    return { labels, parts };
  });
  expect(labels.slice(0, 3)).toEqual(['Stage', 'main', 'Canvas']);
  // Components are looked up by the names of their classes, also in the code that has been made small.
  expect(parts).toContain('PreStartUI');

  await game.click('Canvas/PreStartUI/btn_start');
  await game.shown('Canvas/level');
  expect(game.errors).toEqual([]);
  await game.close();
});

declare global {
  /** What the page has asked of the phone. */
  var asked: string[];
}

function phone(): void {
  localStorage.setItem('firstenter', '1');
  globalThis.asked = [];
  // The second argument is the name of the method asked for. Through void, the host returns
  // undefined and not the new length of the list.
  globalThis.NativeHost = { getAdType: () => 3, callStaticMethod: (_, method) => void asked.push(method) };
  // Kept before it is replaced, so that the new function can still play the sound after noting it.
  const { start } = AudioBufferSourceNode.prototype;
  AudioBufferSourceNode.prototype.start = function (...when) {
    asked.push('sound');
    start.apply(this, when);
  };
}

test('the game finds its host, is heard from the first touch on, and shows again after the phone has taken its graphics card away', async () => {
  const game = await Game.open(browser, inject('game'), { before: phone });
  const asked = () => game.page.evaluate(() => globalThis.asked);
  await game.shown('Canvas/PreStartUI');
  await game.run(0.5);
  // The exact list matters: the banner has been asked for once, and no sound has started before
  // the first touch.
  expect(await asked()).toEqual(['onShowBannerAD']);
  await game.page.mouse.click(5, 5);
  await expect.poll(asked, { timeout: 30_000 }).toContain('sound');

  const before = await game.colours();
  await game.page.evaluate(async () => {
    const card = (globalThis.__PIXI_APP__!.renderer as WebGLRenderer).gl.getExtension('WEBGL_lose_context')!;
    card.loseContext();
    // The loss is announced by an event that comes later, and a context can be restored only after
    // that event has been handled. Restoring at once would fail.
    await new Promise((resolve) => setTimeout(resolve, 100));
    card.restoreContext();
  });
  // Half the colours are enough, as the picture need not be the same as before. With 40 at first,
  // more than 20 must return.
  await expect.poll(() => game.colours(), { timeout: 30_000 }).toBeGreaterThan(before / 2);
  await game.close();
});

test('the credits and notices that pictures, letters and code ask for go with the game', async () => {
  // The served address ends in a slash, so the file name can simply be appended.
  const texts = await Promise.all(['CREDITS.md', 'LICENCES.md'].map(async (file) => (await fetch(inject('game') + file)).text()));
  for (const asked of ['Johan Melin', 'Copyright (c) Microsoft', 'SIL OPEN FONT LICENSE', 'Mathew Groves', 'Mike Bostock']) {
    // The texts are joined, so a notice may stand in either file.
    expect(texts.join()).toContain(asked);
  }
});
