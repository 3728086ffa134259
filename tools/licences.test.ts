/*
 * Builds the whole game in memory and compares the packages whose modules went into it, gathered
 * by a small plugin, with the names that the emitted `licences.txt` lists.
 */
import { build, type Rolldown } from 'vite';
import { expect, test, vi } from 'vitest';

test('whatever package the game contains stands in its licences', async () => {
  vi.stubEnv('VITE_OFFICE', '1');
  const contained = new Set<string>();
  const watch = {
    name: 'watch',
    generateBundle(this: Rolldown.PluginContext) {
      for (const id of this.getModuleIds()) {
        // The greedy start reaches the last `node_modules`, so a nested package counts by its own
        // name.
        const [, name] = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(id) ?? [];
        if (name) contained.add(name);
      }
    },
  };
  const { output } = (await build({
    mode: 'test',
    logLevel: 'error',
    build: { write: false, minify: false },
    plugins: [watch],
  })) as Rolldown.RolldownOutput;
  const file = output.find(({ fileName }) => fileName === 'licences.txt') as Rolldown.OutputAsset;
  const listed = Array.from(String(file.source).matchAll(/^-+\n(\S+) .+\n-+\n\n.*\S/gm), ([, name]) => name);
  expect(listed).toEqual(expect.arrayContaining(['@iconify-json/noto', '@fontsource/jua', ...contained]));
  // Without this, an empty set would pass unseen.
  expect(contained).toContain('pixi.js');
});
