/*
 * Builds the benchmark page, serves it from a temporary folder and runs its `measure` in Chromium,
 * once for each way of moving pictures. The build has to be finished before the preview server
 * starts, because both use the same folder. The page, the server and the folder live only for this
 * one call.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, type InlineConfig, preview } from 'vite';
import { startChromium } from '../chromium.mjs';
import type { Cost } from './frames';

declare global {
  // Only `var` adds a property to the type of `globalThis`; `let` or `const` would not.
  var measure: typeof import('./frames').measure;
}

// Without these, browsers round the time to a tenth of a millisecond.
const isolated = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' };

/** What a frame with 1,000 moving pictures costs the page, with the engine and with PixiJS alone. */
export async function measureFrames(): Promise<string[]> {
  const outDir = await mkdtemp(join(tmpdir(), 'bench-'));
  const settings: InlineConfig = {
    logLevel: 'warn',
    build: { outDir, emptyOutDir: true, target: 'es2022', rolldownOptions: { input: 'tools/bench/frames.html' } },
  };
  await build(settings);
  // Without this flag Chromium reports the heap size coarsely, too coarsely for the garbage of a
  // single frame.
  const browser = await startChromium('--enable-precise-memory-info');
  const server = await preview({ ...settings, preview: { port: 0, headers: isolated } });
  try {
    const page = await browser.newPage();
    page.on('pageerror', (error) => console.error(error));
    await page.goto(new URL('tools/bench/frames.html', server.resolvedUrls?.local[0]).href);
    // The page sets `measure` last, after both sides are ready, so its presence means that
    // measuring can begin.
    await page.waitForFunction('globalThis.measure');
    const lines = ['A frame with 1,000 moving pictures: time and garbage of the main thread'];
    for (const [way, name] of [
      ['update', 'moved by one component'],
      ['tweens', 'moved by a tween each'],
    ] as const) {
      // The function runs inside the page and cannot see variables from here, so `way` is passed
      // as an argument.
      const { engine, pixi } = await page.evaluate((way) => globalThis.measure(way), way);
      const cost = ({ time, garbage }: Cost) => `${time.toFixed(2)} ms, ${(garbage / 1024).toFixed(1)} KB`;
      lines.push(`  ${name}: ${cost(engine)}; PixiJS alone: ${cost(pixi)}; ratio ${(engine.time / pixi.time).toFixed(2)}`);
    }
    return lines;
  } finally {
    await browser.close();
    await server.close();
    await rm(outDir, { recursive: true });
  }
}
