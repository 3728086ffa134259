import { type Move, type Point, provided, stroke, wait } from '../../engine';
import { DrawLineBody } from '../line-body';

type Corner = readonly [x: number, y: number];

const pointOf = ([x, y]: Corner): Point => ({ x, y });

/** Draws a line through some places, and looks on. */
export const drawLine = (...corners: readonly Corner[]): Move[] => [
  stroke(corners.map(pointOf), 0.8),
  wait(1),
];

/** Where one may draw several lines, old ones lie in the way. */
export const onEmptyPaper = provided((level) => level.get(DrawLineBody).lines.length === 0, 'Lines stay.');

/** Draws a ring round a place. */
export const drawRing = (x: number, y: number, radius: number): Move[] =>
  drawLine(
    ...Array.from({ length: 25 }, (_, i): Corner => {
      const turn = (i / 24) * 2 * Math.PI;
      return [x + radius * Math.sin(turn), y + radius * Math.cos(turn)];
    }),
  );
