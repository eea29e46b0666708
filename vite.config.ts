import { defineConfig } from 'vitest/config';
import { font } from './tools/build/font.ts';
import { icons } from './tools/build/icons.ts';

/** A level's folder. */
const level = /\/src\/levels\/(?!toolkit\/)([^/]+)\//;

export default defineConfig({
  // The built game runs from any path.
  base: './',
  plugins: [icons(), font('Kuaile', '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf')],
  build: {
    // The web views of phones that came out around 2020 and were never updated.
    target: 'chrome83',
    rolldownOptions: {
      output: {
        // Components are looked up by the names of their classes.
        keepNames: true,
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [
            // What PixiJS needs on every device, in one file. The rest of it is fetched by nobody.
            {
              name: 'pixi',
              test: /pixi\.js\/lib\/(app\/Application|rendering\/renderers\/gl\/WebGLRenderer)\.mjs/,
              includeDependenciesRecursively: true,
              priority: 4,
            },
            // What the first screen needs, a level's own, and what levels have in common.
            { name: 'game', tags: ['$initial'], priority: 3 },
            { debugName: 'level', name: (id) => level.exec(id)?.[1] ?? null, test: level, priority: 2 },
            { name: 'levels', test: /\/src\//, minShareCount: 2, priority: 1 },
          ],
        },
      },
    },
  },
  test: {
    projects: [
      { extends: true, test: { name: 'game', include: ['tests/**/*.test.ts'], exclude: ['tests/browser/**'] } },
      // Last and with patience: drawing in software takes all that a small machine has.
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['tests/browser/*.test.ts'],
          globalSetup: 'tests/browser/serve.ts',
          testTimeout: 180_000,
          hookTimeout: 60_000,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
