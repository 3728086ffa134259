/*
 * Plays level -239 with measured drags, to pin down the distance that wins and the side to which
 * the tail opens.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

// The limit is 600, so 590 and 610 lie just on either side. At 590 the first feather stands at 89
// * 590 / 600, about 87.5 degrees; a precision of -1 allows a difference of up to 5.
it.each([
  [590, false, 88],
  [610, true, 89],
])('rubbing %i units in all makes her laugh: %s', async (far, laughs, angle) => {
  const play = await playLevel('-239');
  // Two separate drags, 300 and then 290 or 310, show that the distance adds up over several
  // touches.
  for (const way of [300, far - 300]) {
    await play.perform([drag({ x: -150, y: -500 }, { x: way - 150, y: -500 })]);
  }
  await play.run(0.3);
  expect(play.hands.find('feather0').angle).toBeCloseTo(angle, -1);
  // Long enough for the part of the win that waits a second.
  await play.run(3);
  expect(play.happened('game_success1')).toBe(laughs);
});

// The direction of the very first movement mirrors the tail, so the last feather has to end up on
// the side of the finger.
it.each([-150, 150])('the foremost feather goes with the finger, by %i', async (x) => {
  const play = await playLevel('-239');
  await play.perform([drag({ x: 0, y: 60 }, { x, y: 60 })]);
  const feather = play.hands.find('feather11').worldBox();
  const middle = play.hands.find('tail').worldPosition.x;
  expect(Math.sign(feather.x + feather.width / 2 - middle)).toBe(Math.sign(x));
});
