/*
 * Checks the limits of the counter and the condition on the box in one continuous play, so every
 * step starts from what the step before it left.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, Label, tap, wait } from '../../engine';

it('counts from 0 to 99, and takes seven only from who has looked under the box', async () => {
  const play = await playLevel('-469');
  const value = play.hands.find('value').get(Label);
  await play.perform([tap('minus')]);
  expect(value.string).toBe('0');
  // A hundred taps from 0 reach 99 and stop there, as the tap on minus before stopped at 0.
  await play.perform([tap('plus', 100)]);
  expect(value.string).toBe('99');
  // Neither 99 nor seven is accepted while the box is on, and the counter has to be back at 0
  // afterwards.
  await play.perform([tap('confirm'), tap('plus', 7), tap('confirm')]);
  expect(value.string).toBe('0');
  const { x, y } = play.hands.find('errorNode');
  expect([x, y]).toEqual([0, -161.764]);
  // The box now stands 90 from its place, 10 short, so seven still doesn't win.
  await play.perform([drag('box', { on: 'box', y: 90 }), tap('plus', 7), tap('confirm'), wait(1)]);
  expect(play.happened('game_success1')).toBe(false);
  // Only 20 more, but 110 in all: the distance counts from the box's place and not from the start
  // of each drag.
  await play.perform([drag('box', { on: 'box', y: 20 }), tap('plus', 7), tap('confirm'), wait(1)]);
  expect(play.happened('game_success1')).toBe(true);
});
