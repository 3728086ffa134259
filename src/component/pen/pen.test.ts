/*
 * Checks `passes` alone, with strokes that run 30 above three points in a row, within their reach
 * of 40.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, Node, type Point } from '../../engine';
import { MyPoint, passes } from './pen';

beforeEach(() => engine.clear());

const at = (x: number, y: number, pointTag: number): MyPoint => {
  const node = new Node('point');
  node.position = { x, y };
  return node.addComponent(MyPoint, { pointTag });
};

const points = [at(0, 0, 0), at(100, 0, 1), at(200, 0, 1)];
const line = (...xs: number[]): Point[] => xs.map((x) => ({ x, y: 30 }));

it.each([
  ['past all of them', line(0, 300), true],
  ['shifted by ten', line(10, 310), true],
  ['short of the last', line(0, 150), false],
  ['from the wrong end', line(300, 0), false],
])('a stroke %s', (_name, stroke, isRight) => {
  // Pieces as a finger makes them.
  const fine = stroke.flatMap((point, index) =>
    index === 0
      ? [point]
      : Array.from({ length: 30 }, (_, step) => ({
          x: stroke[index - 1].x + ((point.x - stroke[index - 1].x) * (step + 1)) / 30,
          y: point.y,
        })),
  );
  // Order is only seen between pieces: as one long piece, the backward stroke would meet all three
  // points at index 1 and pass. In thirty, it meets the first point near its end, too late for the
  // others.
  expect(passes(fine, points)).toBe(isRight);
});
