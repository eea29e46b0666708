import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build, preview } from 'vite';
import type { Node } from '../../src/engine';
import { Game } from '../browser/game';
import { startChromium } from '../chromium.mjs';

const kilobytes = (bytes: number) => `${(bytes / 1024).toFixed(0)} KB`;
/** Fonts come compressed. */
const sent = (name: string, body: Buffer) => (name.endsWith('.woff2') ? body.length : gzipSync(body).length);

/** What the built game loads, and how soon a level answers that has been fetched before. */
export async function measureGame(): Promise<string[]> {
  const outDir = await mkdtemp(join(tmpdir(), 'bench-'));
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  const server = await preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0 } });
  const browser = await startChromium();
  try {
    const files = new Map<string, number>();
    for (const name of await readdir(join(outDir, 'assets'))) files.set(name, sent(name, await readFile(join(outDir, 'assets', name))));
    const levels = [...files].filter(([name]) => /^\d[\d_]*-.*\.js$/.test(name)).map(([, size]) => size);

    const game = await Game.open(browser, server.resolvedUrls?.local[0] as string, { before: () => localStorage.setItem('firstenter', '1') });
    await game.shown('Canvas/PreStartUI/btn_start');
    const loaded = await game.page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name.split('/').at(-1) ?? ''));
    const title = loaded.reduce((sum, name) => sum + (files.get(name) ?? 0), sent('index.html', await readFile(join(outDir, 'index.html'))));

    await game.click('Canvas/PreStartUI/btn_start');
    const times: number[] = [];
    for (let visit = 0; visit < 4; visit++) {
      times.push(await enterFirstLevel(game));
      await game.run(2);
      await game.click('Canvas/game/corner/btn_exit');
      await game.run(1);
      await game.click('Canvas/game/exitLayer/animationNode/btn_exit');
    }
    const again = times.slice(1).sort((a, b) => a - b);
    return [
      'The game, compressed',
      `  before the title shows: ${kilobytes(title)}`,
      `  a level: ${kilobytes(Math.min(...levels))} to ${kilobytes(Math.max(...levels))}`,
      `From the tap to a level that has been fetched before: ${again[1]?.toFixed(0)} ms`,
    ];
  } finally {
    await browser.close();
    await server.close();
    await rm(outDir, { recursive: true });
  }
}

/** Milliseconds from the tap on the first cell to its level's being there. */
async function enterFirstLevel(game: Game): Promise<number> {
  await game.run(1);
  const { x, y } = await game.shown('Canvas/level/board/pages/content/ItemPage/levelItem');
  await game.page.mouse.move(x, y);
  await game.page.mouse.down();
  const tapped = await game.page.evaluate(() => performance.now());
  await game.page.mouse.up();
  const entered = await game.page.waitForFunction(() => {
    const root = globalThis.__PIXI_APP__?.stage.children[0] as unknown as { node: Node };
    return root.node.children[0]?.find('Canvas/game/levelContent')?.children.length ? performance.now() : 0;
  });
  return (await entered.jsonValue()) - tapped;
}
