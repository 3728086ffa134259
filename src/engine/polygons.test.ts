/*
 * Checks cutting and joining of polygons by the areas and corner counts of the results, so neither
 * the order of pieces nor their first corner matters.
 */
import { describe, expect, it } from 'vitest';
import type { Point } from './geometry';
import { lineCutPolygon, polygonUnion, signedArea } from './polygons';

const points = (...pairs: [number, number][]): Point[] => pairs.map(([x, y]) => ({ x, y }));

const square = points([0, 0], [100, 0], [100, 100], [0, 100]);
/** Two towers on a common base. */
const towers = points([0, 0], [100, 0], [100, 100], [70, 100], [70, 20], [30, 20], [30, 100], [0, 100]);

describe('a cut', () => {
  // The last column holds the areas in rising order. The towers cover 6800: at height 60 each
  // loses a top of 30 by 40, which leaves 4400; a cut ending at x = 50 takes only one top and
  // leaves 5600.
  it.each<[string, Point[], [number, number, number, number], number[]]>([
    ['through a square', square, [-10, 30, 110, 30], [3000, 7000]],
    ['through two corners', square, [-10, -10, 110, 110], [5000, 5000]],
    ['through both towers', towers, [-10, 60, 110, 60], [1200, 1200, 4400]],
    ['through one tower', towers, [-10, 60, 50, 60], [1200, 5600]],
    ['that ends inside', square, [-10, 30, 50, 30], []],
    ['that passes by', square, [-10, 130, 110, 130], []],
    ['along a side', square, [-10, 0, 110, 0], []],
  ])('%s', (_, polygon, [x1, y1, x2, y2], areas) => {
    const pieces = lineCutPolygon({ x: x1, y: y1 }, { x: x2, y: y2 }, polygon);
    expect(pieces.map((piece) => Math.round(signedArea(piece))).sort((a, b) => a - b)).toEqual(areas);
    // Wound clockwise, the pieces must have negative areas too. The copy matters, as reversing in
    // place would turn the outlines that other rows share.
    const reversed = lineCutPolygon({ x: x2, y: y2 }, { x: x1, y: y1 }, [...polygon].reverse());
    expect(reversed.map((piece) => Math.round(-signedArea(piece))).sort((a, b) => a - b)).toEqual(areas);
  });
});

it('a union of grid squares is one outline without needless corners', () => {
  const cell = (x: number, y: number) => points([x, y], [x + 10, y], [x + 10, y + 10], [x, y + 10]);
  const [outline, ...others] = polygonUnion([cell(0, 0), cell(10, 0), cell(20, 0), cell(0, 10)]);
  // An L of four cells has six corners; either winding will do.
  expect([others.length, outline.length, Math.abs(signedArea(outline))]).toEqual([0, 6, 400]);
});
