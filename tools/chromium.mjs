import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'chrome.exe'];

/** The program that CHROMIUM names, or else the one that is installed. */
export function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return process.env.CHROMIUM || names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}

/** Starts Chromium without a window. It draws WebGL in software, so that pictures are the same everywhere. */
export async function startChromium(...flags) {
  const executablePath = findChromium();
  if (!executablePath) throw new Error('no Chromium found: name one in the setting CHROMIUM');
  const { chromium } = await import('playwright-core');
  return chromium.launch({ executablePath, args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', ...flags] });
}
