import type { BundleContent } from '../engine';
import type { LevelTemplate } from './toolkit/frame';

interface LevelModule {
  /** The bundle's template, or all of them. */
  readonly default: LevelTemplate | readonly LevelTemplate[];
}

const folders = import.meta.glob<LevelModule>('./*/template.ts');

/** A bundle for each folder, fetched when one of its levels is first entered. */
export const levelBundles: Readonly<Record<string, () => Promise<BundleContent>>> = Object.fromEntries(
  Object.entries(folders).map(([path, load]) => [path.split('/')[1] as string, async () => contentOf((await load()).default)]),
);

function contentOf(levels: LevelModule['default']): BundleContent {
  const templates = 'root' in levels ? [levels] : levels;
  return {
    templates: Object.fromEntries(templates.map((level) => [level.name, level])),
    clips: Object.fromEntries(templates.flatMap(({ sounds }) => sounds.map((clip) => [`sound/${clip.name}`, clip]))),
  };
}
