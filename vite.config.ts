import { defineConfig } from 'vitest/config';
import { font } from './tools/build/font.ts';
import { icons } from './tools/build/icons.ts';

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
          groups: [
            // What PixiJS draws with on every device, in one file. The rest of it is fetched by nobody.
            { name: 'pixi', test: /node_modules\/(?!pixi\.js\/lib\/.*(gpu|canvas|worker))/i, tags: ['$initial'] },
          ],
        },
      },
    },
  },
  test: { include: ['tests/**/*.test.ts'] },
});
