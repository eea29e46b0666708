import type { Plugin, Rolldown } from 'vite';

/** What PixiJS needs on every device; the rest of it is never loaded. */
const pixi = /pixi\.js[\\/]lib[\\/](app[\\/]Application|rendering[\\/]renderers[\\/]gl[\\/]WebGLRenderer)\.mjs/;
const level = /[\\/]src[\\/]levels[\\/](?!toolkit[\\/])([^\\/]+)[\\/]/;

/**
 * How the game's modules are put into files: PixiJS, the start, what levels share ("levels"), and what the screens share
 * ("frame"). Left to itself the build makes a file for every set of levels that have a module in common. What only one
 * level uses stays with it: it needs no group, and one that held less than all of it would import in a circle.
 */
export const chunks: Rolldown.CodeSplittingOptions = {
  includeDependenciesRecursively: false,
  groups: [
    { name: 'pixi', test: pixi, includeDependenciesRecursively: true, priority: 4 },
    { name: 'start', tags: ['$initial'], priority: 3 },
    {
      debugName: 'shared',
      name: (id, graph) => (servesScreens(id, graph) ? 'frame' : 'levels'),
      test: /^(?!.*pixi\.js)/,
      minShareCount: 2,
      priority: 1,
    },
  ],
};

/** Whether anything but levels leads to a module. */
function servesScreens(id: string, graph: Rolldown.ChunkingContext, seen = new Set<string>()): boolean {
  if (seen.has(id) || level.test(id)) return false;
  seen.add(id);
  const info = graph.getModuleInfo(id);
  return !!info && (info.isEntry || info.dynamicImporters.length > 0 || info.importers.some((importer) => servesScreens(importer, graph, seen)));
}

/** Names a level's file after its folder, since all their templates are called alike. */
export const fileName = ({ name, facadeModuleId }: Rolldown.PreRenderedChunk): string =>
  `assets/${level.exec(facadeModuleId ?? '')?.[1] ?? name}-[hash].js`;

/** Refuses files that import each other in a circle: whether they work would depend on which of them comes first. */
export function noCircles(): Plugin {
  return {
    name: 'game-no-circles',
    generateBundle(_, bundle) {
      const fine = new Set<string>();
      const follow = (file: string, way: readonly string[]) => {
        if (way.includes(file)) this.error(`files import each other in a circle: ${[...way.slice(way.indexOf(file)), file].join(' → ')}`);
        const chunk = bundle[file];
        if (chunk?.type === 'chunk' && !fine.has(file)) for (const next of chunk.imports) follow(next, [...way, file]);
        fine.add(file);
      };
      for (const file of Object.keys(bundle)) follow(file, []);
    },
  };
}

/** Sprite sheets, and textures by their address: PixiJS sets them up for everybody, but this game draws its own. */
const unasked = /pixi\.js[\\/]lib[\\/](spritesheet[\\/]init|rendering[\\/]renderers[\\/]shared[\\/]texture[\\/]utils[\\/]textureFrom)\.mjs/;

/** Lets the build leave out what the game doesn't use of PixiJS. */
export function barePixi(): Plugin {
  return {
    name: 'game-bare-pixi',
    apply: 'build',
    transform: { filter: { id: unasked }, handler: () => ({ moduleSideEffects: false }) },
  };
}
