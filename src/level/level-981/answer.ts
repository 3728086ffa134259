/*
 * Strokes along rows of balls, with a refresh before the third; 0.6 seconds outlast the swap.
 */
import { stroke, tap, wait } from '../../engine';

const row = (y: number) =>
  stroke(
    [
      { x: -290, y },
      { x: 290, y },
    ],
    0.5,
  );

export default {
  isEndless: true,
  solve: [row(159), row(50), tap('refresh'), wait(0.6), row(-59)],
  tempting: [row(-168)],
};
