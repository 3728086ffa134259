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
