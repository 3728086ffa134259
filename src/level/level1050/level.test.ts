/*
 * Plays single drops on the shredder and counts the wrong sounds they cause. The cases mark the
 * edges of what is accepted: the switch must be on, and the photo must touch the mouth or its
 * reach.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, tap } from '../../engine';

// The reach ends at y -54. A photo is tall enough to touch it from -90, hence no slip, but not
// from -170.
it.each<[string, Move[], number]>([
  ['a photo on the sleeping machine', [drag('photo0', 'mouth')], 1],
  ['a photo beside it', [tap('off'), drag('photo0', { x: -300, y: 200 })], 1],
  ['a photo before its slot', [tap('off'), drag('photo0', { x: 0, y: -90 })], 0],
  ['a photo below its slot', [tap('off'), drag('photo0', { x: 80, y: -170 })], 1],
])('%s', async (_, moves, slips) => {
  const play = await playLevel('1050');
  await play.perform(moves);
  await play.run(0.3);
  expect(play.sounds.filter((name) => name === 'wrong')).toHaveLength(slips);
});
