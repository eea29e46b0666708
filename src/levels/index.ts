import type { BundleContent } from '../engine';
import type { Help } from '../script/config/record';
import type { LevelTemplate } from './toolkit/frame';

interface LevelModule {
  /** The bundle's template, or all of them. */
  readonly default: LevelTemplate | readonly LevelTemplate[];
  /** The help that comes with it, or with each of them by its name. */
  readonly help?: Help | Readonly<Record<string, Help>>;
}

const folders = import.meta.glob<LevelModule>('./*/template.ts');

/** A bundle for each folder, fetched when one of its levels is first entered. */
export const levelBundles: Readonly<Record<string, () => Promise<BundleContent>>> = Object.fromEntries(
  Object.entries(folders).map(([path, load]) => [path.split('/')[1] as string, async () => contentOf(await load())]),
);

function contentOf({ default: levels, help = {} }: LevelModule): BundleContent {
  const templates = ('root' in levels ? [levels] : levels).map((level) => ({
    ...level,
    help: level.name in help ? help[level.name as keyof Help] : help,
  }));
  return {
    templates: Object.fromEntries(templates.map((level) => [level.name, level])),
    clips: Object.fromEntries(templates.flatMap(({ sounds }) => sounds.map((clip) => [`sound/${clip.name}`, clip]))),
  };
}
