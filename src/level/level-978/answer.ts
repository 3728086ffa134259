/*
 * Flicks the spinner off its arm to solve; the tempting stroke moves about 62 units, past FLICK,
 * but ends on the arm.
 */
import { stroke } from '../../engine';

export default {
  isEndless: true,
  solve: [
    stroke(
      [
        { on: 'spinner', y: 100 },
        { on: 'spinner', x: 120, y: 90 },
        { on: 'spinner', x: 320, y: -90 },
      ],
      0.25,
    ),
  ],
  tempting: [
    stroke(
      [
        { on: 'spinner', y: 140 },
        { on: 'spinner', x: 60, y: 125 },
      ],
      0.3,
    ),
  ],
};
