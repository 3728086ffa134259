import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { perform, tap, wait } from '../../engine';
import answer from './answer';

it('the cradle comes once, however often the knife is touched', async () => {
  const play = await playLevel('1060');
  const [cut, pause, ...rest] = answer.solve;
  await play.perform([cut, pause]);
  const { x } = play.hands.find('cradle');
  await play.perform([tap('knife', 3), wait(1)]);
  expect(play.hands.find('cradle').x).toBe(x);
  await play.perform([(hands) => perform(hands, rest), wait(5)]);
  expect(play.happened('game_success2')).toBe(true);
});
