import { type Move, type Point, stroke, wait } from '../../engine';

type Corner = readonly [x: number, y: number];

const pointOf = ([x, y]: Corner): Point => ({ x, y });

/** Draws a line through some places, and looks on. */
export const drawLine = (...corners: readonly Corner[]): Move[] => [
  stroke(corners.map(pointOf), 0.8),
  wait(1),
];

/** Draws a ring round a place. */
export const drawRing = (x: number, y: number, radius: number): Move[] =>
  drawLine(
    ...Array.from({ length: 25 }, (_, i): Corner => {
      const turn = (i / 24) * 2 * Math.PI;
      return [x + radius * Math.sin(turn), y + radius * Math.cos(turn)];
    }),
  );
