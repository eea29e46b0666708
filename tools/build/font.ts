import { createRequire } from 'node:module';
import { join, relative, sep } from 'node:path';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import { type ShownText, shownTexts } from './letters.ts';
import { Typeface } from './typeface.ts';

/** Shipped in any case, for texts that the game puts together while it runs: ASCII, and common marks. */
const always = `${Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('')}，。！？、：；（）《》“”‘’…—·×％`;

/** A level's folder or the file with its record: what belongs to that level alone. */
const ofLevel = /^src\/(?:levels|script\/config\/levels)\/([^/]*\d[^/]*?)(?:\.ts$|\/)/;

/** The bundle's name, also where a record goes by the name of a template: "516_lv_50" belongs to "516_50". */
const levelOf = (file: string): string | undefined => ofLevel.exec(file)?.[1]?.replace('lv', '').split('_').filter(Boolean).join('_');

/** The level that everybody plays first. Its letters come with the titles, or a single one could bring those of a hundred levels. */
const FIRST = '650';

/**
 * Ships the letters that the game shows and no others, in slices that the browser fetches when it first needs one of
 * their letters: "frame" for all but the levels, "list" for the titles in the list and the first level, "levels" for what
 * several levels share, and one for each level. A letter that the font lacks is an error: players would see a box.
 */
export function font(family: string, file: string): Plugin {
  const texts = new Map<string, ShownText[]>();
  let root = '';
  let face: Typeface;
  let building = false;
  let slices: { readonly url: string; readonly letters: string }[] = [];

  return {
    name: 'game-font',
    enforce: 'pre',
    configResolved(config) {
      root = config.root;
      building = config.command === 'build';
      face = new Typeface(createRequire(import.meta.url).resolve(file), join(config.cacheDir, 'font'));
    },
    transform(code, id) {
      const source = relative(root, id.split('?')[0] ?? '').replaceAll(sep, '/');
      if (!/^src\/.*\.ts$/.test(source)) return;
      const shown = shownTexts(code);
      for (const { text, line } of shown) {
        const lacking = [...text].filter((letter) => letter !== '\n' && !face.letters.has(letter));
        if (lacking.length > 0) this.error(`${source}:${line}: the game's font has no ${lacking.map((l) => `"${l}"`).join(', ')}`);
      }
      texts.set(source, shown);
    },
    async generateBundle() {
      slices = [];
      for (const [name, letters] of portions(texts)) {
        const source = await face.slice(letters);
        slices.push({ url: this.getFileName(this.emitFile({ type: 'asset', name: `${name}.woff2`, source })), letters });
      }
    },
    transformIndexHtml: {
      order: 'post',
      handler(_, { path }) {
        if (!building) return [style(`${rule(family, `/${relative(root, face.file).replaceAll(sep, '/')}`)}}`)];
        const base = '../'.repeat(path.split('/').length - 2) || './';
        const rules = slices.map(({ url, letters }) => `${rule(family, base + url)};unicode-range:${ranges(letters)}}`);
        const href = base + slices[0]?.url;
        const first = { tag: 'link', attrs: { rel: 'preload', as: 'font', type: 'font/woff2', crossorigin: true, href }, injectTo: 'head' } as const;
        return [first, style(rules.join(''))];
      },
    },
  };
}

/** Deals out all letters, each to one slice. The first is the one that the title needs. */
function portions(texts: ReadonlyMap<string, readonly ShownText[]>): Map<string, string> {
  const frame = new Set(always);
  const list = new Set<string>();
  const users = new Map<string, Set<string>>();
  for (const [file, shown] of texts) {
    const level = levelOf(file);
    for (const { text, key } of shown) {
      for (const letter of text) {
        if (level === undefined) frame.add(letter);
        else if (key === 'iconTitle' || level === FIRST) list.add(letter);
        else users.set(letter, (users.get(letter) ?? new Set()).add(level));
      }
    }
  }
  const slices = new Map<string, string[]>([['frame', [...frame]]]);
  const put = (slice: string, letter: string) => slices.set(slice, [...(slices.get(slice) ?? []), letter]);
  for (const letter of list) if (!frame.has(letter)) put('list', letter);
  for (const [letter, levels] of users) {
    if (!frame.has(letter) && !list.has(letter)) put(levels.size > 1 ? 'levels' : `level-${[...levels][0]}`, letter);
  }
  return new Map(
    [...slices].map(([name, letters]) => [
      name,
      letters
        .filter((l) => l !== '\n')
        .sort()
        .join(''),
    ]),
  );
}

const style = (children: string): HtmlTagDescriptor => ({ tag: 'style', children, injectTo: 'head' });

/** Without its closing brace, as a `unicode-range` may follow. Until the letters are there, the canvas draws with the device's own. */
const rule = (family: string, url: string): string => `@font-face{font-family:${family};font-display:swap;src:url(${url})`;

/** As CSS writes them: U+4e00-4e02,U+4e09. */
function ranges(letters: string): string {
  const runs: [from: number, to: number][] = [];
  for (const letter of letters) {
    const code = letter.charCodeAt(0);
    const last = runs.at(-1);
    if (last?.[1] === code - 1) last[1] = code;
    else runs.push([code, code]);
  }
  return runs.map(([from, to]) => `U+${from.toString(16)}${to > from ? `-${to.toString(16)}` : ''}`).join();
}
