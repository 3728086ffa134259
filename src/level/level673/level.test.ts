import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';
import answer from './answer';
import { Level673 } from './level';

const [tickle] = answer.solve;

it('only the longest wins, and only once all have stretched', async () => {
  const play = await playLevel('673');
  const level = play.root.get(Level673);
  await play.perform([tap('cat1')]);
  await play.run(1);
  expect(level.isEnd).toBe(false);
  await play.perform([tickle, tap('cat0'), tap('cat2')]);
  expect([level.finshArr, level.isEnd]).toEqual([[1, 1, 1], false]);
  await play.perform([tap('cat1')]);
  expect(level.isEnd).toBe(true);
});
