import { defineConfig } from 'vitest/config';
import { pictures } from './tools/pictures.ts';

export default defineConfig({
  plugins: [pictures()],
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
