/*
 * Checks in several levels that too short a tug counts as wrong: the thing ends up where it was,
 * and the level stays unsolved.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { swipe } from '../../engine';

/** What has to go away is tugged at the right way, but not far enough. */
it.each([
  ['-1090', 'hair', { x: 0, y: 60 }],
  ['-999', 'worry', { x: 60, y: 50 }],
  ['-559', 'gate', { x: 50, y: 0 }],
  ['-880', 'board', { x: -70, y: 0 }],
  ['903', 'joey', { x: -60, y: -30 }],
  ['1155', 'book1', { x: 0, y: 70 }],
  ['1246', 'ribbon', { x: 40, y: 0 }],
] as const)('level %s: a mere tug at the %s', async (level, thing, way) => {
  const play = await playLevel(level);
  await play.run(0.3);
  const { position } = play.hands.find(thing);
  await play.perform([swipe(thing, way, 0.4)]);
  // Leaves time for the glide home and the wrong mark; the comparison of places below wants the
  // exact old position.
  await play.run(1.5);
  expect(play.sounds).toContain('wrong');
  expect(play.hands.find(thing).position).toEqual(position);
  expect(play.happened('level-won')).toBe(false);
});
