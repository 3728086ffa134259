import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { SplitGame } from '../../component/split-picture';
import { type Point, stroke } from '../../engine';

/** The edge of the high column, and the groove beside the last two. */
const [EDGE, GROOVE] = [-157, 52];

it.each<[string, Point, Point]>([
  ['begins at the inner corner', { x: EDGE, y: -173 }, { x: EDGE, y: -453 }],
  ['begins beside the inner corner', { x: EDGE - 12, y: -173 }, { x: EDGE - 12, y: -453 }],
  ['ends within the lowest squares', { x: GROOVE, y: -173 }, { x: GROOVE, y: -393 }],
  ['begins within the upper squares', { x: GROOVE, y: -223 }, { x: GROOVE, y: -463 }],
])('a cut along a groove that %s', async (_, from, into) => {
  const play = await playLevel('-58');
  await play.perform([stroke([from, into])]);
  expect(play.root.get(SplitGame).lineNum).toBe(1);
});
