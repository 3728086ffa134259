/*
 * Takes hair and mole on the father but the glove on the boy, then taps the man himself instead of
 * his letter.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap, wait } from '../../engine';

it('what the boy has of his father is found on the father, too', async () => {
  const play = await playLevel('-80');
  const seen = ['hisHair', 'hisMole', 'glove'].flatMap((place) => [tap(place), wait(0.6)]);
  await play.perform([...seen, tap('second'), wait(2)]);
  expect(play.happened('game_success1')).toBe(true);
});
