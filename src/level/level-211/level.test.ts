/*
 * Makes sure that a crash is final, even for the move that otherwise wins.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { perform } from '../../engine';
import answer from './answer';

it('whom a bull has hit can leave the road no more', async () => {
  const play = await playLevel('-211');
  // Nobody touches the runner, so he stays in the lane where the first bull is sent.
  while (!play.sounds.includes('wrong')) await play.run(0.1);
  await play.perform([(hands) => perform(hands, answer.solve)]);
  // Longer than the 2.2, 0.2 and 1 seconds of a win together, so a wrongly granted one would show
  // up in the log.
  await play.run(4);
  expect(play.log.map(({ name }) => name).filter((name) => name !== 'game_quake')).toEqual(['onRestartBtn']);
});
