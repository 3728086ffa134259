/*
 * Plays the level through with simulated hands and time, to check the lever, the sevens and the
 * moment when both meet.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap } from '../../engine';

const put = (seven: number, window: number, seconds = 0.2) =>
  drag(`seven${seven}`, `window${window}`, seconds);

// Eight seconds suffice for 0.67 of lever, 3 of spinning, three stops of about half a second at
// most, and 1 before the restart.
it('the reels run to their end, and the level begins anew', async () => {
  const play = await playLevel('-489');
  await play.perform([tap('pull')]);
  await play.run(8);
  expect(play.log.map(({ name }) => name)).toEqual(['onRestartBtn']);
});

// The last drag takes 0.2 seconds, well within the 0.67 of the lever, so the reels must not start.
it('a last seven that comes while the lever goes down still wins', async () => {
  const play = await playLevel('-489');
  await play.perform([put(0, 0), put(1, 1), tap('pull'), put(2, 2)]);
  await play.run(9);
  expect(play.happened('game_success1')).toBe(true);
  expect(play.happened('onRestartBtn')).toBe(false);
});

it('a window takes one seven; the next one stays where it is let go', async () => {
  const play = await playLevel('-489');
  await play.perform([put(0, 1), put(1, 1)]);
  expect(play.hands.find('seven0').active).toBe(false);
  expect(play.hands.find('seven1').worldPosition).toEqual(play.hands.find('window1').worldPosition);
});
