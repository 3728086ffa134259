/*
 * Draws the curtains by hand, one after the other or both at once.
 */
import { both, drag } from '../../engine';

/**
 * Closing takes 250 on the left and 234 on the right, so a pull of 320 is enough.
 */
const pull = (from: number, into: number) => drag({ x: from, y: 60 }, { x: into, y: 60 });

export default {
  solve: [pull(-320, 0), pull(320, 0)],
  alsoAtOnce: [
    both([
      [
        { x: -255, y: 53 },
        { x: 5, y: 53 },
      ],
      [
        { x: 285, y: 3 },
        { x: 25, y: 3 },
      ],
    ]),
  ],
  tempting: [pull(-320, 0), pull(320, 250)],
  idleHalfWay: [pull(-320, -170), pull(320, 170)],
};
