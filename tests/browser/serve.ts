import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the built game is served. */
    game: string;
  }
}

/** Builds the game for the browser's tests, and serves it below a path of its own: it must run from any. */
export default async function serve(project: TestProject): Promise<() => Promise<void>> {
  const outDir = await mkdtemp(join(tmpdir(), 'game-'));
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  const server = await preview({ logLevel: 'warn', base: '/some/where/', build: { outDir }, preview: { port: 0 } });
  project.provide('game', server.resolvedUrls?.local[0] as string);
  return async () => {
    await server.close();
    await rm(outDir, { recursive: true });
  };
}
