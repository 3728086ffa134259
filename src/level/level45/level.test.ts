import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move } from '../../engine';

it.each<[string, Move, boolean]>([
  ['over the box', drag('cactus', { on: 'box', x: 0, y: 119 }), true],
  ['on a corner of it', drag('cactus', { on: 'box', x: 150, y: -120 }), true],
  ['beside it', drag('cactus', { on: 'box', x: 190, y: 0 }), false],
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
