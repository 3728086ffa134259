import { defineConfig } from 'vitest/config';
import { firstLetters } from './tools/letters.ts';
import { pictures } from './tools/pictures.ts';

/** Their texts are there at once; all other letters are fetched when a text needs them. */
const FIRST_TEXTS = ['src/level/level-163'];

export default defineConfig({
  plugins: [pictures(), firstLetters(FIRST_TEXTS)],
  // Named here, so that a first visit doesn't find them one by one and start anew.
  optimizeDeps: {
    include: [
      'pixi.js',
      'pixi.js/filters',
      'pixi.js/graphics',
      'pixi.js/mesh',
      'planck',
      'polygon-clipping',
      'crypto-js',
    ],
  },
  build: { target: 'es2022' },
  test: {
    projects: [
      {
        extends: true,
        test: { name: 'node', include: ['{src,test,tools}/**/*.test.ts'], exclude: ['**/*.browser.test.ts'] },
      },
      {
        extends: true,
        test: { name: 'browser', include: ['{src,test}/**/*.browser.test.ts'], testTimeout: 60_000 },
      },
    ],
  },
});
