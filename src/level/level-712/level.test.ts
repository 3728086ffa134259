/*
 * Plays the level through a slip and on to the win, counting the wrong marks on the way.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';

it('tells one slip, and can still be solved after it', async () => {
  const play = await playLevel('-712');
  const wrongMarks = () => play.sounds.filter((name) => name === 'wrong').length;
  // Marks cell1 and clears it again: two taps, and nothing is marked.
  await play.perform([tap('cell1', 2)]);
  expect(wrongMarks()).toBe(1);
  // The pair is complete at the third of these, but cell5 must be cleared first.
  await play.perform([tap('cell5'), tap('cell29'), tap('cell1'), tap('cell5')]);
  await play.run(1.5);
  expect(wrongMarks()).toBe(1);
  expect(play.happened('game_success1')).toBe(true);
});
