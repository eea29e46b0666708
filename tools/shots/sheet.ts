import { readFileSync } from 'node:fs';
import type { Browser } from 'playwright-core';

/** The pictures of one subject, and what went wrong on the way. */
export interface Album {
  readonly name: string;
  readonly pictures: { readonly path: string; readonly moment: string }[];
  readonly errors: string[];
}

const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** The first ones; the terminal has them all. */
const complaints = (errors: readonly string[]) =>
  errors.length > 0
    ? `<pre>${escaped(errors.slice(0, 3).join('\n').slice(0, 600))}${errors.length > 3 ? `\nand ${errors.length - 3} more` : ''}</pre>`
    : '';

/** Puts all pictures on one page, in a size at which they can be told apart, and returns where it is. */
export async function saveSheet(browser: Browser, albums: readonly Album[]): Promise<string> {
  const count = albums.reduce((sum, { pictures }) => sum + pictures.length, 0);
  const width = count <= 24 ? 225 : 112;
  const blocks = albums.map(({ name, pictures, errors }) => {
    const shown = pictures.map(
      ({ path, moment }) =>
        `<figure><img src="data:image/png;base64,${readFileSync(path, 'base64')}"><figcaption>${escaped(moment)}</figcaption></figure>`,
    );
    return `<section><h2>${name}</h2>${complaints(errors)}<div>${shown.join('')}</div></section>`;
  });
  const page = await browser.newPage({ viewport: { width: Math.min(count, count <= 24 ? 8 : 17) * (width + 4) + 40, height: 400 } });
  await page.setContent(`<style>
    body { margin: 8px; display: flex; flex-wrap: wrap; gap: 12px; font: 12px sans-serif; background: #fff }
    h2 { font-size: 14px; margin: 0 0 4px } pre { color: #c00; white-space: pre-wrap; width: 0; min-width: 100% }
    section { border: 1px solid #ccc; padding: 4px } section div { display: flex; flex-wrap: wrap; gap: 4px }
    figure { margin: 0; width: ${width}px } img { width: 100%; display: block }
  </style>${blocks.join('')}`);
  const path = 'shots/sheet.png';
  await page.screenshot({ path, fullPage: true });
  return path;
}
