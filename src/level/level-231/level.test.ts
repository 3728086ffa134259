/*
 * Checks how near a character must come to its own place to go there by itself: 40 is enough, 41
 * is not.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { distance, drag, type Place } from '../../engine';

it.each<[string, Place, boolean]>([
  ['on the place of another stays there', 'place1', false],
  ['41 beside its own stays there', { on: 'place0', x: -41 }, false],
  ['40 beside its own goes there', { on: 'place0', x: -40 }, true],
])('a character let go %s', async (_, place, isPlaced) => {
  const play = await playLevel('-231');
  const character = play.hands.find('character0');
  await play.perform([drag({ on: 'character0' }, place)]);
  const { x, y } = character.worldPosition;
  await play.run(0.6);
  // The position counts from the parent, which is the place itself, so 0, 0 means in place. The
  // glide takes 0.5 seconds and is over by now.
  expect(distance(character.position, { x: 0, y: 0 }) === 0).toBe(isPlaced);
  if (!isPlaced) expect(character.worldPosition).toEqual({ x, y });
});
