/*
 * Lets go of the cactus at three spots around the box and checks whether it was packed. What
 * counts is where the cactus lies, not the finger.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move } from '../../engine';

it.each<[string, Move, boolean]>([
  ['over the box', drag('cactus', { on: 'box', x: 80, y: 60 }), true],
  ['beside it', drag('cactus', { on: 'box', x: 150 }), false],
  ['beside it, with the finger on the box', drag({ on: 'cactus', x: -50 }, { on: 'box', x: 90 }), false],
])('a thing let go %s', async (_, move, isTaken) => {
  const play = await playLevel('45');
  await play.perform([move]);
  // A packed thing shrinks for 0.5 seconds before it is hidden.
  await play.run(1);
  expect(play.hands.find('cactus').active).toBe(!isTaken);
});
