import type { Browser } from 'playwright-core';
import type { Node } from '../../src/engine';
import { likeACheapPhone } from './phone';

/** What the page notes while it starts. */
interface Start {
  /** Textures that went to the graphics card before it showed, and their bytes. */
  textures: number;
  bytes: number;
  /** Names of the files that have come. */
  files: string[];
  /** Milliseconds from the first byte of the page to the title; 0 until it shows. */
  title: number;
}

declare global {
  var start: Start;
}

/** Runs in the page before the game does. */
function watch(): void {
  // The very first start brings a red packet, which would cover the title.
  localStorage.setItem('firstenter', '1');
  const start: Start = { textures: 0, bytes: 0, files: [], title: 0 };
  globalThis.start = start;
  const look = () => {
    const root = globalThis.__PIXI_APP__?.stage.children[0] as unknown as { node: Node } | undefined;
    if (!root?.node.find('main/Canvas/PreStartUI')) return requestAnimationFrame(look);
    start.files = performance.getEntriesByType('resource').map(({ name }) => name.split('/').at(-1) ?? '');
    const [page] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
    // The frame that shows it ends before the next one's callbacks.
    return requestAnimationFrame(() => {
      Object.assign(start, globalThis.sent);
      start.title = performance.now() - (page?.responseStart ?? 0);
    });
  };
  look();
}

/** The start on a cheap phone. */
export async function measureTitle(browser: Browser, url: string): Promise<Start> {
  const page = await browser.newPage();
  await likeACheapPhone(page);
  await page.addInitScript(watch);
  await page.goto(url);
  await page.waitForFunction(() => globalThis.start.title, null, { timeout: 120_000 });
  const start = await page.evaluate(() => globalThis.start);
  await page.close();
  return start;
}
