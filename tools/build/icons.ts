import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import type { Plugin } from 'vite';

interface IconSet {
  readonly icons: Readonly<Record<string, { readonly body: string }>>;
}

const call = /\bicon\(\s*(?:'([^']*)'|([^'\s)]))/g;

/** The records of all levels, which only name their icons: the game reads them at once, but shows those only in the list. */
const records = 'src/script/config/levels';
const ofCard = /^ *icon: '([^']*)',$/m;
const cards = 'game:cards';

/**
 * Gives each module the drawings of the icons it names, so that a level carries its own pictures and nobody else's.
 * Names must stand as plain texts in the call: `icon('ring')`. Those that the levels' records name are the module "game:cards".
 */
export function icons(): Plugin {
  let root = '';
  let set: IconSet | undefined;
  const drawings = (names: readonly string[], file: string): string => {
    set ??= createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json') as IconSet;
    const found: Record<string, string> = {};
    for (const name of names) {
      const body = set.icons[name]?.body;
      if (!body) throw new Error(`${file}: there is no icon "${name}"`);
      found[name] = body;
    }
    return JSON.stringify(found);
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
      const names = readdirSync(join(root, records)).map((name) => {
        const file = join(root, records, name);
        this.addWatchFile(file);
        const icon = ofCard.exec(readFileSync(file, 'utf8'))?.[1];
        if (!icon) throw new Error(`${file}: there has to be a line icon: '…', with a plain text`);
        return icon;
      });
      return `export default ${drawings(names, records)}`;
    },
    transform(code, id) {
      const file = id.split('?')[0] ?? '';
      if (!file.endsWith('.ts') || file.includes('node_modules') || file.endsWith('art/icon.ts')) return null;
      const names = Array.from(code.matchAll(call), ([, name, other]) => {
        if (name === undefined) throw new Error(`${file}: an icon's name must be a plain text in the call, icon('…'), not ${other}…`);
        return name;
      });
      if (names.length === 0) return null;
      // On the first line, so that the lines of the source keep their numbers.
      return { code: `import { drawIcons as __drawIcons } from '/src/art/icon.ts'; __drawIcons(${drawings(names, file)}); ${code}`, map: null };
    },
  };
}
