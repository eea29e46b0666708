import { defineConfig } from 'vitest/config';
import { barePixi, chunks, fileName, noCircles } from './tools/build/chunks.ts';
import { credits } from './tools/build/credits.ts';
import { font } from './tools/build/font.ts';
import { icons } from './tools/build/icons.ts';
import { words } from './tools/build/words.ts';

/** Components are looked up by the names of their classes; nobody asks for a function's. */
const keepNames = { class: true, function: false };

export default defineConfig({
  // The built game runs from any path.
  base: './',
  plugins: [
    noCircles(),
    barePixi(),
    icons(),
    font('Kuaile', '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf'),
    words(),
    credits('@expo-google-fonts/zcool-kuaile/LICENSE_FONT'),
  ],
  // All of it: a package found late would reload the page.
  optimizeDeps: { entries: ['index.html', 'src/**/*.ts'] },
  build: {
    // The web views of phones that came out around 2020 and were never updated.
    target: 'chrome83',
    // The notices of all code that is imported.
    license: { fileName: 'LICENCES.md' },
    // What is imported asks for its own file anyway; to name it twice for a hundred levels would be felt before the title.
    modulePreload: {
      polyfill: false,
      resolveDependencies: (file, needed, { hostType }) => needed.filter((one) => hostType === 'html' || one !== file),
    },
    rolldownOptions: {
      output: {
        keepNames: true,
        minify: { mangle: { keepNames }, compress: { keepNames } },
        codeSplitting: chunks,
        chunkFileNames: fileName,
      },
    },
  },
  test: {
    projects: [
      {
        extends: true,
        test: { name: 'game', include: ['tests/**/*.test.ts'], exclude: ['tests/browser/**'], testTimeout: 20_000, hookTimeout: 30_000 },
      },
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
