import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import type { Plugin } from 'vite';

/** Puts CREDITS.md beside the game's page, followed by the licences of what the game ships without importing it. */
export function credits(...licences: readonly string[]): Plugin {
  let own = '';
  return {
    name: 'game-credits',
    apply: 'build',
    configResolved({ root }) {
      own = join(root, 'CREDITS.md');
    },
    generateBundle() {
      const { resolve } = createRequire(import.meta.url);
      const texts = [own, ...licences.map((file) => resolve(file))].map((file) => readFileSync(file, 'utf8').trim());
      this.emitFile({ type: 'asset', fileName: 'CREDITS.md', source: `${texts.join('\n\n---\n\n')}\n` });
    },
  };
}
