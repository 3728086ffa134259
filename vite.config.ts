import { readFileSync } from 'node:fs';
import { loadEnv } from 'vite';
import { defineConfig } from 'vitest/config';
import { downloads, nextRooms } from './tools/downloads.ts';
import { greeting } from './tools/greeting.ts';
import { leanPixi } from './tools/leanPixi.ts';
import { firstLetters } from './tools/letters.ts';
import { licences } from './tools/licences.ts';
import { packed } from './tools/packed.ts';
import { phrases } from './tools/phrases.ts';
import { pictures } from './tools/pictures.ts';
import { words } from './tools/words.ts';

/** What a new player reads first: the letters for it come with the game. */
const FIRST_TEXTS = [
  'src/config/words.ts',
  'src/launch/words.ts',
  'src/game/words.ts',
  ...Array.from(
    readFileSync('tools/firstRooms.ts', 'utf8').matchAll(/^import '\.\.\/(src\/.+)\/prefab';/gm),
    ([, room]) => room,
  ),
  ...nextRooms,
  'src/level/level-167',
  'src/level/level-163',
];

// "0" means no: whoever asks for the setting then finds none.
if (loadEnv('production', '.').VITE_OFFICE === '0') process.env.VITE_OFFICE = '';
const hasOffice = Boolean(loadEnv('production', '.').VITE_OFFICE);

/** The file of a level or a screen is called after its folder. */
const named = ({ facadeModuleId }: { facadeModuleId?: string | null }) =>
  `assets/${/([^/]+)\/prefab\.ts$/.exec(facadeModuleId ?? '')?.[1] ?? '[name]'}-[hash].js`;

export default defineConfig({
  // Relative, so that a build plays in any folder of a server.
  base: './',
  plugins: [
    greeting(),
    leanPixi(),
    pictures(),
    words(),
    phrases(),
    firstLetters(FIRST_TEXTS),
    licences(),
    packed(),
  ],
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
      '@noble/ciphers/aes.js',
    ],
  },
  build: {
    target: ['chrome87', 'safari14'],
    // In kB. All that the first screens need comes in one file, packed to a quarter of its size.
    chunkSizeWarningLimit: 1500,
    // Fonts come in many small pieces, of which a text needs a few.
    assetsInlineLimit: (file) => (file.endsWith('.woff2') ? false : undefined),
    rolldownOptions: {
      // What is loaded when it is needed may still come with the first download.
      checks: { ineffectiveDynamicImport: false, pluginTimings: false },
      input: ['index.html', 'tools/firstRooms.ts', ...(hasOffice ? ['tools/firstOffice.ts'] : [])],
      treeshake: { moduleSideEffects: [{ test: /\/src\/(look|sound)\//, sideEffects: false }] },
      output: {
        entryFileNames: named,
        chunkFileNames: named,
        codeSplitting: { groups: downloads },
      },
    },
  },
  test: {
    // A line that comes when its test file is already over must not fail the run.
    disableConsoleIntercept: true,
    // What is left out would bury the few that were asked for.
    hideSkippedTests: true,
    projects: [
      {
        extends: true,
        test: {
          name: 'node',
          include: ['{src,test,tools}/**/*.test.ts'],
          // A run of all tests asks each level all questions in one go.
          exclude: ['**/*.browser.test.ts', `test/${process.env.TOGETHER ? 'questions' : 'together'}/*`],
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
          // Longer than a page's own patience, which tells what it waited for.
          testTimeout: 120_000,
          hookTimeout: 120_000,
        },
      },
    ],
  },
});
