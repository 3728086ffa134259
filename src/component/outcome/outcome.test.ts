import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';
import { OddOneOut } from '../odd-one-out';

test('once the right answer is given, a further tap is no mistake and loses nothing', async () => {
  const play = await playLevel('-656');
  await play.run(0.5);
  const { m1, tureIndex } = play.root.get(OddOneOut);
  const [right, other] = [0, 1].map((on) => m1.children[(tureIndex + on) % m1.children.length]);
  await play.perform([tap(right), tap(other)]);
  await play.run(4);
  expect(play.sounds).not.toContain('wrong');
  expect(['level-lost', 'game_success1'].map((name) => play.happened(name))).toEqual([false, true]);
});
