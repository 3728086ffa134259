import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { SplitGame } from '../../component/split-picture';
import { boxAround, type Point, PolygonCollider, stroke, swipe } from '../../engine';

/** The edge of the high column, and the groove beside the last two. */
const [EDGE, GROOVE] = [-157, 52];

it.each<[string, ...Point[]]>([
  ['begins at the inner corner', { x: EDGE, y: -173 }, { x: EDGE, y: -453 }],
  ['begins beside the inner corner', { x: EDGE - 12, y: -173 }, { x: EDGE - 12, y: -453 }],
  ['ends within the lowest squares', { x: GROOVE, y: -173 }, { x: GROOVE, y: -393 }],
  ['begins within the upper squares', { x: GROOVE, y: -223 }, { x: GROOVE, y: -463 }],
  ['comes back down with the knife', { x: -130, y: -544 }, { x: EDGE, y: -14 }, { x: EDGE, y: -433 }],
])('a cut along a groove that %s', async (_, ...way) => {
  const play = await playLevel('-58');
  await play.perform([stroke(way)]);
  expect(play.root.get(SplitGame).lineNum).toBe(1);
});

it('a cut just below an edge leaves no strip there', async () => {
  const play = await playLevel('-58');
  await play.perform([swipe({ x: -320, y: -216 }, { x: 640, y: 0 })]);
  const widths = play.root
    .getComponentsInChildren(PolygonCollider)
    .map(({ points }) => boxAround(points).width);
  expect(widths.sort()).toEqual([104, 520]);
});
