/*
 * Plays the level through a timeout and then to the win, to prove that a reset restores the rope,
 * the bomb and the clock.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, Label, type Move, swipe } from '../../engine';

/**
 * Without a label this gives NaN, and the comparison fails.
 */
const secondsOn = (label: Label | null) => Number(label?.string);

/** Somebody has the bomb in hand, and thinks. */
const holdTheBomb: Move = async (hands) => {
  // There is no release: the bomb is still in hand when the time runs out.
  await hands.down('bomb');
  // Ends near x = 240, y = 56, short of the edge of 300, so the bomb is not thrown.
  await hands.move({ on: 'bomb', x: 60, y: 90 });
};

test('when the time is up all begins anew, also after the rope was cut', async () => {
  const play = await playLevel('-193');
  const find = (name: string) => play.hands.find(name);
  const place = find('bomb').position;
  await play.perform([drag('crab', 'rope'), holdTheBomb]);
  expect(find('bomb').position).not.toEqual(place);
  // Thirty seconds on the clock, one until the reset, and a little of the new round.
  await play.run(31.5);
  expect(secondsOn(find('time').getComponent(Label))).toBeGreaterThan(27);
  expect([find('rope').opacity, find('bomb').opacity, find('crab').opacity]).toEqual([255, 255, 255]);
  expect(find('bomb').position).toEqual(place);
  // The rope is whole again, so the same swipe that wins later must do nothing here.
  await play.perform([swipe('bomb', { x: 260, y: 0 })]);
  expect(play.happened('game_success1')).toBe(false);
  await play.perform([drag('crab', 'rope'), swipe('bomb', { x: 260, y: 0 })]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(true);
});
