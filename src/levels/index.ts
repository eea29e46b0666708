import type { BundleContent, Clip, Template } from '../engine';

/** What a level's template module gives: its scene, or several, and what is heard in them. */
export interface LevelModule {
  readonly default: Template | readonly Template[];
  readonly sounds?: readonly Clip[];
}

const folders = import.meta.glob<LevelModule>('./*/template.ts');

/** A bundle for each folder, fetched when the level is first entered. */
export const levelBundles: Readonly<Record<string, () => Promise<BundleContent>>> = Object.fromEntries(
  Object.entries(folders).map(([path, load]) => [path.split('/')[1] as string, async () => contentOf(await load())]),
);

function contentOf({ default: scenes, sounds = [] }: LevelModule): BundleContent {
  const templates = 'root' in scenes ? [scenes] : scenes;
  return {
    templates: Object.fromEntries(templates.map((scene) => [scene.name, scene])),
    clips: Object.fromEntries(sounds.map((clip) => [`sound/${clip.name}`, clip])),
  };
}
