import { existsSync } from 'node:fs';
import { defineConfig } from 'vitest/config';
import { greeting } from './tools/greeting.ts';
import { leanPixi } from './tools/leanPixi.ts';
import { firstLetters } from './tools/letters.ts';
import { pictures } from './tools/pictures.ts';
import { words } from './tools/words.ts';

/** What a new player reads first: the letters for it come with the game. */
const FIRST_TEXTS = [
  'launch',
  'config/words.ts',
  'game/words.ts',
  'game/game-start',
  'game/level-game',
  'game/power-no-enough',
  'level/level-1',
  'level/level-167',
  'level/level-163',
]
  .map((place) => `src/${place}`)
  .filter(existsSync);

/** The file of a level or a screen is called after its folder. */
const named = ({ facadeModuleId }: { facadeModuleId?: string | null }) =>
  `assets/${/([^/]+)\/prefab\.ts$/.exec(facadeModuleId ?? '')?.[1] ?? '[name]'}-[hash].js`;

export default defineConfig({
  plugins: [greeting(), leanPixi(), pictures(), words(), firstLetters(FIRST_TEXTS)],
  // Named here, so that a first visit doesn't find them one by one and start anew.
  optimizeDeps: {
    include: [
      'pixi.js',
      'pixi.js/filters',
      'pixi.js/graphics',
      'pixi.js/mesh',
      'planck',
      'poly-decomp-es',
      'polygon-clipping',
      'crypto-js/aes',
      'crypto-js/enc-utf8',
    ],
  },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 1000,
    // Fonts come in many small pieces, of which a text needs a few.
    assetsInlineLimit: (file) => (file.endsWith('.woff2') ? false : undefined),
    rolldownOptions: {
      // What is loaded when it is needed may still come with the first download.
      checks: { ineffectiveDynamicImport: false },
      input: ['index.html', 'tools/firstRooms.ts'],
      treeshake: { moduleSideEffects: [{ test: /\/src\/(look|sound)\//, sideEffects: false }] },
      output: {
        entryFileNames: named,
        chunkFileNames: named,
        // Beside these chunks each level and each screen is one of its own.
        codeSplitting: {
          groups: [
            { name: 'game', tags: ['$initial'], priority: 2 },
            // Few levels need it, so it is not among the pieces that all share.
            { name: 'physics', test: /src\/engine\/physics|node_modules\/planck/, priority: 1.5 },
            { name: 'polygons', test: /polygon-clipping|src\/engine\/polygons/, priority: 1.5 },
            // What screens share comes before the first puzzle; what levels share has to wait.
            { name: 'screens', test: /src\/game\//, minShareCount: 2, priority: 1.2 },
            { name: 'pieces', minShareCount: 2, priority: 1 },
          ],
        },
      },
    },
  },
  test: {
    // A line that comes when its test file is already over must not fail the run.
    disableConsoleIntercept: true,
    projects: [
      {
        extends: true,
        test: {
          name: 'node',
          include: ['{src,test,tools}/**/*.test.ts'],
          exclude: ['**/*.browser.test.ts'],
          setupFiles: 'test/chance.ts',
          // A level's first test also loads its pictures: on a busy machine that takes a while.
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['{src,test}/**/*.browser.test.ts'],
          globalSetup: 'tools/gameServer.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
});
