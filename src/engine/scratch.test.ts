/*
 * Dabs brushes on a bare node of known size and checks the covered share and single points. With
 * no sprite on the node, every square counts unless an outline narrows them down.
 */
import { expect, test } from 'vitest';
import { Node } from './node';
import { Scratch } from './scratch';

const layer = (width: number, height: number) => {
  const node = new Node('layer');
  // The first dab measures the node, so its size must stand before: 160 by 80 gives 20 by 10
  // squares.
  node.put({ width, height });
  return node.addComponent(Scratch);
};

test('counts what a brush has covered, and forgets it when cleared', () => {
  const scratch = layer(160, 80);
  scratch.dab({ x: -80, y: 0 }, 40, { x: 0, y: 0 });
  expect(scratch.share).toBeGreaterThan(0.55);
  expect(scratch.share).toBeLessThan(0.75);
  expect(scratch.isCovered({ x: -40, y: 30 })).toBe(true);
  expect(scratch.isCovered({ x: 60, y: 0 })).toBe(false);
  const before = scratch.share;
  // Squares already covered are skipped, so the count can't grow twice.
  scratch.dab({ x: -40, y: 0 }, 30);
  expect(scratch.share).toBe(before);
  scratch.dab({ x: -80, y: 0 }, 60, { x: 80, y: 0 });
  expect(scratch.share).toBe(1);
  scratch.clear();
  expect(scratch.share).toBe(0);
});

test('a blade leaves what lies before and behind its way', () => {
  const scratch = layer(160, 80);
  scratch.dab({ x: -40, y: 0 }, 40, { x: 40, y: 0 }, true);
  // Straight ends leave 10 of 20 columns; round ends would add nearly a whole disc.
  expect(scratch.share).toBeCloseTo(0.5, 1);
  expect([-60, -30, 30, 60].map((x) => scratch.isCovered({ x, y: 36 }))).toEqual([false, true, true, false]);
});

test('measures a picture that does not fill its rectangle on its outline', () => {
  const scratch = layer(160, 80);
  // Set before the share is first read, which fixes the counting squares until `clear`.
  scratch.outline = [
    { x: -80, y: -40 },
    { x: 0, y: -40 },
    { x: 0, y: 40 },
    { x: -80, y: 40 },
  ];
  scratch.dab({ x: 40, y: 0 }, 30);
  expect(scratch.share).toBe(0);
  expect(scratch.isCovered({ x: 40, y: 0 })).toBe(true);
  scratch.dab({ x: -70, y: 0 }, 60, { x: -10, y: 0 });
  expect(scratch.share).toBe(1);
});
