/*
 * Checks which cat turns black when the word is let go at places near two cats or on a cat's edge,
 * so that the hit test in Level_575 picks the expected one.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

it.each([
  ['the face of the one beside the sofa cat', { x: 55, y: -77 }, 'napping-cat'],
  ['the sofa cat', { x: -45, y: -27 }, 'sofa-cat'],
  ['the floor, with its edge on the sofa cat', { x: -90, y: -170 }, 'sofa-cat'],
])('the word let go on %s', async (_, place, black) => {
  const play = await playLevel('-575');
  await play.run(0.1);
  await play.perform([drag('word', place)]);
  await play.run(1);
  // The black copy fades in over 0.3 s, so after a run of 1 s the painted cat is at full opacity;
  // the exact list also fails if a second cat was painted.
  const cats = play.hands.find('cats').children.filter((cat) => cat.child(0)!.opacity === 255);
  expect(cats.map(({ name }) => name)).toEqual([black]);
});
