import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap, wait } from '../../engine';

it.each([
  ['laid onto the hand', drag('hammer', 'hand')],
  ['led slowly across it', drag('hammer', { on: 'hand', x: 60, y: 120 }, 4)],
])('a hammer %s strikes, goes home, and rests while the hand is half done', async (_, strike) => {
  const play = await playLevel('-156');
  const hammer = play.hands.find('hammer');
  const home = hammer.position;
  await play.perform([strike, wait(2)]);
  expect(play.sounds).toContain('wrong');
  expect(hammer.position).toEqual(home);
  await play.perform([tap('hand'), drag('hammer', { x: 0, y: -300 })]);
  expect(hammer.position).toEqual(home);
  await play.perform([tap('hand'), tap('hand'), wait(3)]);
  expect(play.happened('game_success1')).toBe(true);
});
