/*
 * Lights a diagonal from the top left to the bottom right, then waits 2, longer than the line's
 * pass of 7 steps of 0.2 s.
 */
import { stroke, wait } from '../../engine';

const slope = stroke(
  [
    { x: -288, y: 230 },
    { x: 288, y: -260 },
  ],
  1,
);

export default { isEndless: true, solve: [slope, wait(2)], tempting: [slope, slope] };
