import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import type { Plugin } from 'vite';

interface IconSet {
  readonly icons: Readonly<Record<string, { readonly body: string }>>;
}

const call = /\bicon\(\s*(?:'([^']*)'|([^'\s)]))/g;

/** The records of all levels. The game reads them at once, but shows their icons only in the list. */
const records = 'src/script/config/levels';
const ofCard = /^( *)icon: (icon\([^)]*\)),$/m;
const cards = 'game:cards';

/**
 * Gives each module the drawings of the icons it names, so that a level carries its own pictures and nobody else's.
 * Names must stand as plain texts in the call: `icon('ring')`. Those of the levels' records come together, with the module
 * "game:cards"; until then nobody may ask a record for its icon.
 */
export function icons(): Plugin {
  let root = '';
  let set: IconSet | undefined;
  const drawing = (name: string) => {
    set ??= createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json') as IconSet;
    return set.icons[name]?.body;
  };
  /** Code that hands over the drawings for all that is called in `code`; empty if nothing is. */
  const handOver = (code: string, file: string): string => {
    const found: Record<string, string> = {};
    for (const [, name, other] of code.matchAll(call)) {
      if (other !== undefined) throw new Error(`${file}: an icon's name must be a plain text in the call, icon('…')`);
      const body = drawing(name as string);
      if (!body) throw new Error(`${file}: there is no icon "${name}"`);
      found[name as string] = body;
    }
    if (Object.keys(found).length === 0) return '';
    return `import { drawIcons as __drawIcons } from '/src/art/icon.ts'; __drawIcons(${JSON.stringify(found)});`;
  };
  return {
    name: 'game-icons',
    enforce: 'pre',
    configResolved(config) {
      root = config.root;
    },
    resolveId: (id) => (id === cards ? `\0${cards}` : null),
    load(id) {
      if (id !== `\0${cards}`) return null;
      const files = readdirSync(join(root, records)).map((name) => join(root, records, name));
      for (const file of files) this.addWatchFile(file);
      return handOver(files.map((file) => readFileSync(file, 'utf8')).join('\n'), records);
    },
    transform(code, id) {
      const file = id.split('?')[0] ?? '';
      if (!file.endsWith('.ts') || file.includes('node_modules') || file.endsWith('art/icon.ts')) return null;
      if (file.includes(`/${records}/`) && ofCard.test(code)) return { code: code.replace(ofCard, '$1get icon() { return $2; },'), map: null };
      const given = handOver(code, file);
      // On the first line, so that the lines of the source keep their numbers.
      return given ? { code: `${given} ${code}`, map: null } : null;
    },
  };
}
