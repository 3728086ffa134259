/*
 * Drops the items of level -25 in the order of each row's keys and checks after run(4) whether
 * game_success2 happened. The rows cover a swapped sum, an empty upper place and a missing phone.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

it.each([
  ['the sum in the other order', { toilet1: 'alone', toilet0: 'first', phone: 'second' }, true],
  ['the sum without the place above it', { toilet0: 'first', phone: 'second' }, false],
  ['a toilet alone, and one without a phone', { toilet0: 'alone', toilet1: 'second' }, false],
])('%s', async (_, places, isWon) => {
  const play = await playLevel('-25');
  await play.perform(Object.entries(places).map(([item, place]) => drag(item, place)));
  await play.run(4);
  expect(play.happened('game_success2')).toBe(isWon);
});
