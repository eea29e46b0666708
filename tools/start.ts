import { readdirSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { build, preview } from 'vite';

/** What the built game is made of. */
const sources = ['index.html', 'package-lock.json', 'vite.config.ts', 'src', 'tools/build'];

/** When a file or anything in a folder last changed; a folder itself changes when something in it comes or goes. */
function changed(path: string): number {
  const stats = statSync(path);
  const inside = stats.isDirectory() ? readdirSync(path).map((name) => changed(join(path, name))) : [];
  return Math.max(stats.mtimeMs, ...inside);
}

/** Builds the game if that has not been done since the last change. */
async function bringUpToDate(): Promise<void> {
  const built = 'dist/index.html';
  const begun = new Date();
  if (Math.max(...sources.map(changed)) <= (statSync(built, { throwIfNoEntry: false })?.mtimeMs ?? 0)) return;
  console.log('Building the game…');
  await build({ logLevel: 'warn' });
  // Dated to the beginning, so that what changed meanwhile is built next time.
  utimesSync(built, begun, begun);
}

const port = Number(process.env['PORT'] || 0);
await bringUpToDate();
try {
  // Open to the network around, so that a phone can play too.
  const server = await preview({ preview: { host: true, port: port || 4173, strictPort: port > 0 } });
  server.printUrls();
} catch (error) {
  console.error(`${error instanceof Error ? error.message : error}. Choose another port: PORT=4200 npm start`);
  process.exit(1);
}
