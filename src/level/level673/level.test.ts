import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { stroke, tap, wait } from '../../engine';

it.each(['wand', 'feather'])(
  'takes the longest cat wherever it is tapped, after the %s was left on it',
  async (held) => {
    const play = await playLevel('673');
    await play.perform([
      stroke([held, { x: 66, y: -250 }, { x: 66, y: 140 }, { x: 0, y: -60 }], 1.5),
      wait(0.4),
      tap({ x: 0, y: 40 }),
    ]);
    await play.run(3);
    expect(play.happened('game_success1')).toBe(true);
  },
);

it('marks no cat as wrong that still sleeps, least of all the longest', async () => {
  const play = await playLevel('673');
  const count = play.root.children.length;
  await play.perform([tap('cat1')]);
  expect(play.root.children.length).toBe(count);
  await play.perform([stroke(['wand', { x: 66, y: -250 }, { x: 66, y: -60 }, { x: 150, y: -385 }], 1.5)]);
  await play.perform([wait(0.4), tap('cat1')]);
  expect(play.happened('level-won')).toBe(true);
});
