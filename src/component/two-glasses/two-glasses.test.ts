import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

it('gives each of two eggs that are found at once a nest of its own', async () => {
  const play = await playLevel('-1094');
  const find = (name: string) => play.hands.find(name);
  await play.run(0.1);
  find('glass1').position = find('egg0').position;
  find('glass2').position = find('egg1').position;
  await play.perform([drag({ on: 'glass2/lens' }, { on: 'glass2/lens', x: 4 }, 0.1)]);
  await play.run(1);
  const eggsIn = (nest: string) => find(nest).children.filter(({ name }) => name.startsWith('egg')).length;
  expect([0, 1, 2].map((index) => eggsIn(`nest${index}`))).toEqual([1, 1, 0]);
});
