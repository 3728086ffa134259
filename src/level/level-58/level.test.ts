/*
 * Plays single strokes along the bar's vertical grooves and checks how many cuts SplitGame has
 * counted afterwards.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { SplitGame } from '../../component/split-picture';
import { type Point, stroke, vec } from '../../engine';

/** The grooves beside the high column and beside the last two. */
const [EDGE, GROOVE] = [-146, 62];

// The first two rows are one stroke run both ways, so direction must not matter. The third stops
// at y -393, short of the -453 the others reach, and must leave no cut.
it.each<[string, number, ...Point[]]>([
  ['begins above the inner corner', 1, vec(EDGE - 15, -173), vec(EDGE, -453)],
  ['ends above the inner corner', 1, vec(EDGE, -453), vec(EDGE - 15, -173)],
  ['ends within the lowest squares', 0, vec(GROOVE, -173), vec(GROOVE, -393)],
])('a cut along a groove that %s', async (_, cuts, ...way) => {
  const play = await playLevel('-58');
  await play.perform([stroke(way)]);
  expect(play.root.get(SplitGame).lineNum).toBe(cuts);
});
