/*
 * Tests the limit of the rope pull and that the rocket is no help.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, swipe } from '../../engine';

// From y 100 the limit lies at -50: a pull of 150 just reaches it and fails, 151 passes it.
it.each<[string, Move, boolean]>([
  ['a pull of 150', swipe({ x: 300, y: 100 }, { x: 0, y: -150 }), false],
  ['a pull of 151', swipe({ x: 300, y: 100 }, { x: 0, y: -151 }), true],
  ['a pull to the side', swipe({ x: -300, y: 100 }, { x: 500, y: -100 }), false],
  ['a rocket on the hook', drag('rocket', 'hook'), false],
])('%s', async (_, move, isRight) => {
  const play = await playLevel('-227');
  const home = play.hands.find('rocket').position;
  await play.perform([move]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isRight);
  // The rocket must be back home after every move.
  expect(play.hands.find('rocket').position).toEqual(home);
});
