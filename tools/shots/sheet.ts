import { existsSync, readFileSync, rmSync } from 'node:fs';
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

/** Pictures on a sheet: a page with a thousand of them is more than a browser can take. */
const MOST = 150;

/** Puts the pictures next to each other, on as many sheets as they need, and returns where these are. */
export async function saveSheets(browser: Browser, albums: readonly Album[]): Promise<string[]> {
  const sheets: Album[][] = [[]];
  let count = 0;
  for (const album of albums) {
    if (count > 0 && count + album.pictures.length > MOST) {
      sheets.push([]);
      count = 0;
    }
    sheets.at(-1)?.push(album);
    count += album.pictures.length;
  }
  const paths: string[] = [];
  for (const [i, sheet] of sheets.entries()) paths.push(await saveSheet(browser, sheet, `shots/sheet${i ? i + 1 : ''}.png`));
  // Further sheets may be left from a larger run before this one.
  for (let i = sheets.length + 1; existsSync(`shots/sheet${i}.png`); i++) rmSync(`shots/sheet${i}.png`);
  return paths;
}

/** In a size at which the pictures can be told apart. */
async function saveSheet(browser: Browser, albums: readonly Album[], path: string): Promise<string> {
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
  await page.screenshot({ path, fullPage: true });
  await page.close();
  return path;
}
