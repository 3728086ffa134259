/*
 * Plays counting levels through their keys, checking the number shown and whether success follows.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { Label, tap, wait } from '../../engine';

it('counts down to nothing and not below; while a slip is marked, the keys rest', async () => {
  const play = await playLevel('221');
  const shown = () => play.hands.find('value').get(Label).string;
  await play.perform([tap('minus')]);
  expect(shown()).toBe('0');
  // Three is wrong here, so the last plus falls while the mark shows and is ignored.
  await play.perform([tap('plus', 3), tap('confirm'), tap('plus')]);
  expect(shown()).toBe('3');
  // The wait outlasts the mark, whose end frees the keys.
  await play.perform([wait(0.7), tap('minus')]);
  expect(shown()).toBe('2');
  // Zero is this level's answer.
  await play.perform([tap('clear'), tap('confirm')]);
  expect(play.happened('game_success1')).toBe(true);
});

it('one too many is as wrong as one too few', async () => {
  const play = await playLevel('31');
  await play.perform([tap('plus', 10), tap('confirm'), wait(1)]);
  expect(play.happened('game_success1')).toBe(false);
});
