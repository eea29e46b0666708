import { defineConfig } from 'vitest/config';
import { icons } from './tools/build/icons';

export default defineConfig({
  base: './',
  plugins: [icons()],
  test: { include: ['tests/**/*.test.ts'] },
});
