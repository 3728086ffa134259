import { expect, onTestFinished, test } from 'vitest';
import { events, find, instantiate, type Prefab, resources } from '../src/engine';
import { ResPath } from '../src/frame';
import { Game } from './game';
import { ShownTexts } from './shownTexts';

const paths = [...new Set(Object.values(ResPath))].filter((path) => resources.has('prefab', path));

/** What a screen can't do without. */
const givenTo: Record<string, unknown[]> = { [ResPath.UIItemInfoTips]: [{ id: 1, type: 0, isGet: true }] };

test.each(paths)('%s reads well in English', async (path) => {
  const game = new Game('android');
  const texts = new ShownTexts('en');
  onTestFinished(() => {
    texts.end();
    game.end();
  });
  if (events.has(path)) await game.open(path, ...(givenTo[path] ?? []));
  else find('Canvas')!.add(instantiate(await resources.load<Prefab>('prefab', path)));
  await game.run(1);
  expect(texts.chinese, 'texts that no words.ts translates').toEqual([]);
});

test.each([
  ['-20000', 1],
  ['-daub-template', 1],
  ['-drawone-template', 0],
])('the template %s opens, and is solved by itself %i times', async (id, times) => {
  const game = new Game('android');
  onTestFinished(() => game.end());
  const path = `kvorm_qev/prefab/level/kvorm_qev_level${id}`;
  find('Canvas')!.add(instantiate(await resources.load<Prefab>('prefab', path)));
  await game.run(3);
  expect(game.count('game_success1')).toBe(times);
});
