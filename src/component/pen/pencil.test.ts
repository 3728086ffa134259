/*
 * Plays level 767 with single strokes, to tell carrying the pencil from drawing with it. Only a
 * failed drawing should be heard as wrong.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Point, stroke } from '../../engine';

/** The pencil of level 767 lies beside a mouth that is still to be drawn. */
const PENCIL = { x: -118, y: -72 };
/** A finger takes it here, too. */
const END = { x: PENCIL.x - 90, y: PENCIL.y - 90 };
const SMILE: Point[] = [
  { x: -70, y: 5 },
  { x: 0, y: -85 },
  { x: 70, y: 5 },
];

/** Smaller, and somewhat low. */
const GRIN: Point[] = [
  { x: 55, y: -40 },
  { x: 0, y: -90 },
  { x: -55, y: -40 },
];

// The pair at the end is how often "wrong" sounds and whether the level is won. A straight way
// from the pencil counts as carrying to its last point, so no verdict is given; in the drawings,
// only the way up to the mouth is left out.
it.each([
  ['carried to the place', [PENCIL, { x: -70, y: 5 }], [0, false]],
  ['carried there by its end', [END, { x: -70, y: 5 }], [0, false]],
  ['taken for the drawing', [PENCIL, ...SMILE], [0, true]],
  ['taken by its end for a small drawing', [END, ...GRIN], [0, true]],
  [
    'left alone while one draws nonsense',
    [
      { x: 0, y: -200 },
      { x: 200, y: -200 },
      { x: 0, y: 100 },
    ],
    [1, false],
  ],
])('a pencil is %s', async (_, way, [slips, isWon]) => {
  const play = await playLevel('767');
  await play.run(0.2);
  // Only sounds made after this count, whatever was heard before the stroke.
  const before = play.sounds.filter((name) => name === 'wrong').length;
  await play.perform([stroke(way as Point[], 1)]);
  await play.run(3);
  expect(play.sounds.filter((name) => name === 'wrong').length - before).toBe(slips);
  expect(play.happened('game_success1')).toBe(isWon);
});
