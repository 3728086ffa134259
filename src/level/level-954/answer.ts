/*
 * Slides upwards from left to right as the solution, and level from right to left as the tempting
 * move.
 */
import { stroke } from '../../engine';

export default {
  isEndless: true,
  solve: [
    stroke(
      [
        { x: -315, y: -300 },
        { x: 315, y: 250 },
      ],
      0.8,
    ),
  ],
  tempting: [
    stroke(
      [
        { x: 315, y: 0 },
        { x: -315, y: 0 },
      ],
      0.8,
    ),
  ],
};
