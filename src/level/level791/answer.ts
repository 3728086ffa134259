/*
 * Draws a ball at the end of the thread; merely drawing the thread on is the tempting mistake.
 */
import { type Point, stroke } from '../../engine';

const ball = (radius: number): Point[] =>
  Array.from({ length: 15 }, (_, index) => {
    // Index 14 gives 2π, so the last point meets the first and the circle closes.
    const angle = (index * Math.PI) / 7;
    return { x: 235 + radius * Math.cos(angle), y: -420 + radius * Math.sin(angle) };
  });

export default {
  solve: [stroke(ball(80), 0.8)],
  // The thread alone, drawn on.
  tempting: [
    stroke([
      { x: 150, y: -420 },
      { x: 300, y: -420 },
    ]),
  ],
};
