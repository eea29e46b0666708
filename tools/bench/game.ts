/*
 * Builds the game into a temporary folder, serves it and measures it in one browser: file sizes,
 * the title, the opening of levels, and repeated entries into the first level. Sizes come from the
 * files on disk and are matched by name with what the page has loaded. The measurements run one
 * after another, so they do not slow each other down. The results become printable lines, and the
 * browser, the server and the folder are removed even after a failure.
 */
import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build, preview } from 'vite';
import type { Node } from '../../src/engine';
import { Game } from '../browser/game';
import { startChromium } from '../chromium.mjs';
import { type Level, measureOpenings } from './opening';
import { measureTitle } from './title';

const kilobytes = (bytes: number) => `${(bytes / 1024).toFixed(0)} KB`;
/**
 * Sorts a copy, so the caller's values keep their order, which matters for `times`, where the
 * first entry is special.
 */
const median = (values: readonly number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] as number;
/** A small one, one whose first scene is large, and the one with the most pictures. */
const measured: readonly Level[] = [
  ['650', 'lv650'],
  ['327_28', '327_lv_28'],
  ['516_29', '516_lv_29'],
];
/** Fonts come compressed. */
const sent = (name: string, body: Buffer) => (name.endsWith('.woff2') ? body.length : gzipSync(body).length);

/** What the built game loads, how soon its title shows, and how soon a level answers that has been fetched before. */
export async function measureGame(): Promise<string[]> {
  const outDir = await mkdtemp(join(tmpdir(), 'bench-'));
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  const server = await preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0 } });
  const browser = await startChromium();
  try {
    const url = server.resolvedUrls?.local[0] as string;
    // The page itself is not in the `assets` folder, so it is added separately.
    const files = new Map([['', sent('', await readFile(join(outDir, 'index.html')))]]);
    for (const name of await readdir(join(outDir, 'assets'))) files.set(name, sent(name, await readFile(join(outDir, 'assets', name))));
    // A name that is not among the built files counts as 0 bytes.
    const size = (names: readonly string[]) => names.reduce((sum, name) => sum + (files.get(name) ?? 0), 0);

    // Three runs give a median for the time. The textures, bytes and loaded files are taken from
    // the first run alone.
    const starts = [await measureTitle(browser, url), await measureTitle(browser, url), await measureTitle(browser, url)];
    const { textures, bytes, files: early } = starts[0] as (typeof starts)[0];

    const openings = await measureOpenings(browser, url, measured);

    const game = await Game.open(browser, url, { before: () => localStorage.setItem('firstenter', '1') });
    await game.click('Canvas/PreStartUI/btn_start');
    // This first entry still has to fetch the level. It stays at the front of `times` and is cut
    // off by `slice(1)` below, which leaves the three visits of the loop.
    const times = [await enterFirstLevel(game)];
    // Read before the further visits, so it holds what was loaded up to the first level. Names are
    // cut to their last part to match the keys of `files`.
    const loaded = await game.page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name.split('/').at(-1) ?? ''));
    for (let visit = 0; visit < 3; visit++) {
      await game.run(2);
      await game.click('Canvas/game/corner/btn_exit');
      await game.run(1);
      await game.click('Canvas/game/exitLayer/animationNode/btn_exit');
      times.push(await enterFirstLevel(game));
    }
    // A level has a file of its own, and mostly one with letters that no other needs.
    const levels = [...files.keys()]
      .flatMap((name) => /^(\d[\d_]*)-.*\.js$/.exec(name)?.[1] ?? [])
      .map((level) => size([...files.keys()].filter((name) => name.startsWith(`${level}-`) || name.startsWith(`level-${level}-`))));
    return [
      'The game, compressed',
      `  before the title shows: ${kilobytes(size(['', ...early]))}`,
      `  from there into the first level: ${kilobytes(size(loaded.filter((name) => !early.includes(name))))}`,
      `  each further level: ${kilobytes(Math.min(...levels))} to ${kilobytes(Math.max(...levels))}`,
      'The title on a cheap phone',
      `  from the first byte: ${(median(starts.map(({ title }) => title)) / 1000).toFixed(1)} s`,
      `  drawn for it: ${textures} textures, ${(bytes / 2 ** 20).toFixed(0)} MB`,
      'From the tap to a level on a cheap phone',
      ...openings.map(({ time, textures, bytes, longest }, i) => {
        const drawn = `${textures} textures, ${(bytes / 2 ** 20).toFixed(0)} MB`;
        return `  ${measured[i]?.[0]}: ${(time / 1000).toFixed(1)} s, ${drawn}; longest frame after it ${longest.toFixed(0)} ms`;
      }),
      `From the tap to a level that has been fetched before: ${median(times.slice(1)).toFixed(0)} ms`,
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
  // Read between press and release, so the time covers the release and what follows, and not the
  // moving of the mouse.
  const tapped = await game.page.evaluate(() => performance.now());
  await game.page.mouse.up();
  const entered = await game.page.waitForFunction(() => {
    const root = globalThis.__PIXI_APP__?.stage.children[0] as unknown as { node: Node };
    // The 0 keeps the page waiting. Once the level has content, the page's own time is returned,
    // so the way back to this process is not counted, and both times come from the same clock.
    return root.node.children[0]?.find('Canvas/game/levelContent')?.children.length ? performance.now() : 0;
  });
  return (await entered.jsonValue()) - tapped;
}
