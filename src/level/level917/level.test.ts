/*
 * Plays the level through to check that panning stops at its limits, that a dropped thing returns
 * to its panned home, and that the win brings `calm` to the middle.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, swipe, tap, wait } from '../../engine';

it('everything moves with the scene; things go home to where they are now, and she comes back to the middle', async () => {
  const play = await playLevel('917');
  const xOf = (name: string) => play.hands.find(name).x;
  await play.perform([
    swipe({ x: -100, y: 330 }, { x: 400, y: 0 }, 0.5),
    drag('umbrella', 'blown'),
    wait(0.2),
  ]);
  // A pull of 400 is cut short at each right limit: the fan would reach -100 but stops at -260,
  // the camera 620 but stops at 460.
  expect(['fan', 'blown', 'board', 'umbrella', 'camera'].map(xOf)).toEqual([-260, 240, 0, 240, 460]);
  // The wait outlasts the 0.5 s before the win and the 0.1 s glide after it.
  await play.perform([tap('switch'), wait(0.7)]);
  expect(play.hands.find('calm').position).toEqual({ x: 0, y: 0 });
});
