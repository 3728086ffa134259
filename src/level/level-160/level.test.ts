/*
 * Plays the level with scripted drags to show that a misplaced eyeball neither blocks the socket's
 * owner nor gets stuck.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, wait } from '../../engine';

it('an eye in a wrong socket stays there, in front of the right one', async () => {
  const play = await playLevel('-160');
  const [stray, right] = ['eye1', 'eye2'].map((name) => play.hands.find(name));
  // The last wait outlasts the half second in which a matching eyeball glides home.
  await play.perform([drag('eye1', 'socket2'), wait(0.5), drag('eye2', 'socket2'), wait(1)]);
  // The stray one isn't pulled to the middle, hence the tolerance.
  for (const eye of [stray, right]) expect(eye.distanceTo(play.hands.find('socket2'))).toBeLessThan(10);
  await play.perform([drag('eye1', 'socket1'), wait(1)]);
  expect(stray.distanceTo(play.hands.find('socket1'))).toBeCloseTo(0);
});
