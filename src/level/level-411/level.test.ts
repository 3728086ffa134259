/*
 * Checks the rhythm of the shots and the boulder's way home, with waits fitted to the level's
 * tweens.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap, wait } from '../../engine';

// The 1.4 s are 0.4 out, 0.3 pause, 0.4 back and 0.3 for the next pebble. At a steady pace the
// bird is about 157 aside after 0.3 s, hence the bound of 150.
it('shoots once in 1.4 s, and brings the bird back', async () => {
  const play = await playLevel('-411');
  const bird = play.hands.find('bird');
  const shots = () => play.sounds.filter((name) => name === 'whoosh').length;
  await play.perform([tap('sling'), wait(0.3)]);
  expect(Math.abs(bird.x)).toBeGreaterThan(150);
  await play.perform([tap('sling', 2)]);
  expect(shots()).toBe(1);
  await play.run(1);
  expect(bird.x).toBe(0);
  await play.perform([tap('sling')]);
  expect(shots()).toBe(2);
});

// The glide home takes 0.2 s, so after 0.3 s the position is exactly the old one.
it('takes the boulder only in the pouch', async () => {
  const play = await playLevel('-411');
  const boulder = play.hands.find('boulder');
  const home = boulder.position;
  await play.perform([drag('boulder', { on: 'boulder', y: 300 }), wait(0.3)]);
  expect(boulder.position).toEqual(home);
  expect(play.hands.find('errorNode').active).toBe(true);
});
