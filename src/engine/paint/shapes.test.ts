/*
 * Checks the shapes of filled, sliced and tiled sprites by measuring their triangles, without
 * drawing. Areas are summed both in the node and in the picture, so a shape with the right outline
 * but the wrong part of the picture fails too.
 */
import { expect, test } from 'vitest';
import { filledShape, type Shape, slicedShape, tiledShape } from './shapes';

/**
 * Its middle is at 0,0 and its area is 5000, while the whole picture has an area of 1.
 */
const box = { x: -50, y: -25, width: 100, height: 50 };

/** The area of all triangles together, in the node or in the picture. */
function area({ indices }: Shape, points: Float32Array): number {
  let sum = 0;
  for (let index = 0; index < indices.length; index += 3) {
    const [a, b, c] = [...indices.slice(index, index + 3)].map((i) => [points[2 * i], points[2 * i + 1]]);
    // Half the cross product of two sides. The absolute value makes the direction of the corners
    // irrelevant, and overlapping triangles count twice.
    sum += Math.abs((b[0] - a[0]) * (c[1] - a[1]) - (c[0] - a[0]) * (b[1] - a[1])) / 2;
  }
  return sum;
}

const fill = (kind: 'horizontal' | 'vertical' | 'radial', fillRange: number, fillStart = 0) =>
  filledShape(box, { fill: kind, fillRange, fillStart, fillCenter: { x: 0.5, y: 0.5 } });

// The sign doesn't change the share, and more than a full turn, such as 7, counts as 1.
test.each([
  ['horizontal', 0.3, 0.3],
  ['vertical', 0.3, 0.3],
  ['radial', 0.25, 0.25],
  ['radial', -0.5, 0.5],
  ['radial', 1, 1],
  ['radial', 7, 1],
  ['horizontal', 0, 0],
  ['radial', 0, 0],
] as const)('a %s fill of %f shows %f of the picture', (kind, range, share) => {
  const shape = fill(kind, range);
  expect(area(shape, shape.positions)).toBeCloseTo(share * 5000, 1);
  expect(area(shape, shape.uvs)).toBeCloseTo(share, 4);
});

test('the sign of a fill is its direction', () => {
  const right = (shape: Shape) => Math.max(...shape.positions.filter((_, index) => index % 2 === 0));
  const top = (shape: Shape) => Math.max(...shape.positions.filter((_, index) => index % 2 === 1));
  // From the right edge leftwards the fill covers 20 to 50; from the left edge it ends at -50 + 30
  // = -20.
  expect(right(fill('horizontal', -0.3, 1))).toBe(50);
  expect(right(fill('horizontal', 0.3))).toBeCloseTo(-20);
  // From the right, a quarter turn goes up, and down with a minus.
  expect(top(fill('radial', 0.25))).toBeCloseTo(25);
  // A quarter turn downwards reaches no higher than the centre, at 0.
  expect(top(fill('radial', -0.25))).toBeCloseTo(0);
});

test('a sliced picture keeps its corners, and squeezes them only where there is no room', () => {
  const picture = { width: 40, height: 40 };
  const wide = slicedShape(box, picture, [10, 10, 10, 10]);
  expect(area(wide, wide.positions)).toBeCloseTo(5000);
  // Borders of 10 lie inside each edge: -50 + 10 = -40 and -25 + 10 = -15. The set holds x and y
  // together.
  expect(new Set(wide.positions)).toEqual(new Set([-50, -40, 40, 50, -25, -15, 15, 25]));
  // Two corners of 10 don't fit into a width of 10. Unsqueezed they would overlap and give more
  // than 10 x 50 = 500.
  const narrow = slicedShape({ ...box, width: 10 }, picture, [10, 10, 10, 10]);
  expect(area(narrow, narrow.positions)).toBeCloseTo(500);
});

test('tiles begin in the lower left corner and keep their size', () => {
  const { uvs } = tiledShape(box, { width: 40, height: 20 });
  expect([...uvs.slice(0, 2)]).toEqual([0, 1]);
  // The third point is the upper right corner: 100 / 40 = 2.5 tiles across, and 50 / 20 = 2.5 up
  // from 1, which gives -1.5 as v grows downwards.
  expect([...uvs.slice(4, 6)]).toEqual([2.5, -1.5]);
});
