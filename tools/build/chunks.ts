import type { Rolldown } from 'vite';

/** What PixiJS needs on every device; the rest of it is fetched by nobody. */
const pixi = /pixi\.js[\\/]lib[\\/](app[\\/]Application|rendering[\\/]renderers[\\/]gl[\\/]WebGLRenderer)\.mjs/;
const level = /[\\/]src[\\/]levels[\\/](?!toolkit[\\/])([^\\/]+)[\\/]/;

/**
 * How the game's modules are put into files: PixiJS, the start, each level, what levels share ("levels"), and what the
 * screens share ("frame"). Left to itself the build makes a file for every set of levels that have a module in common.
 */
export const chunks: Rolldown.CodeSplittingOptions = {
  includeDependenciesRecursively: false,
  groups: [
    { name: 'pixi', test: pixi, includeDependenciesRecursively: true, priority: 4 },
    { name: 'start', tags: ['$initial'], priority: 3 },
    { debugName: 'level', name: (id) => level.exec(id)?.[1] ?? null, test: level, priority: 2 },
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
