import { createRequire } from 'node:module';
import type { Plugin } from 'vite';

interface IconSet {
  readonly icons: Readonly<Record<string, { readonly body: string }>>;
}

const call = /\bicon\(\s*(?:'([^']*)'|([^'\s)]))/g;

/**
 * Gives each module the drawings of the icons it names, so that a level carries its own pictures and nobody else's.
 * Names must stand as plain texts in the call: `icon('ring')`.
 */
export function icons(): Plugin {
  let set: IconSet | undefined;
  const drawing = (name: string) => {
    set ??= createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json') as IconSet;
    return set.icons[name]?.body;
  };
  return {
    name: 'game-icons',
    enforce: 'pre',
    transform(code, id) {
      const file = id.split('?')[0] ?? '';
      if (!file.endsWith('.ts') || file.includes('node_modules') || file.endsWith('art/icon.ts')) return null;
      const found: Record<string, string> = {};
      for (const [, name, other] of code.matchAll(call)) {
        if (other !== undefined) this.error(`${file}: an icon's name must be a plain text in the call, icon('…')`);
        const body = drawing(name as string);
        if (!body) this.error(`${file}: there is no icon "${name}"`);
        found[name as string] = body;
      }
      if (Object.keys(found).length === 0) return null;
      // On the first line, so that the lines of the source keep their numbers.
      return { code: `import { drawIcons as __drawIcons } from '/src/art/icon.ts'; __drawIcons(${JSON.stringify(found)}); ${code}`, map: null };
    },
  };
}
