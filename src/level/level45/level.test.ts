import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move } from '../../engine';

it.each<[string, Move, boolean]>([
  ['just inside', drag('cactus', { on: 'box', x: 129, y: -39 }), true],
  ['on the edge', drag('cactus', { on: 'box', x: 130, y: 0 }), false],
  ['too low', drag('cactus', { on: 'box', x: 0, y: -40 }), false],
])('a thing let go %s', async (_, move, isTaken) => {
  const play = await playLevel('45');
  await play.perform([move]);
  await play.run(1);
  expect(play.hands.find('cactus').active).toBe(!isTaken);
});

it('the question may be taken by its end', async () => {
  const play = await playLevel('45');
  await play.perform([drag({ on: 'question', x: 250 }, 'box')]);
  await play.run(1);
  expect(play.hands.find('question').active).toBe(false);
});
