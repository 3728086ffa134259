/*
 * Wipes in a zigzag; rows 110 apart overlap, as a wipe is 120 wide. The tempting stroke leaves
 * spots unwiped.
 */
import { stroke } from '../../engine';

const rows = [170, 60, -50, -160, -270];

export default {
  isEndless: true,
  solve: [
    stroke(
      rows.flatMap((y, index) => (index % 2 ? [250, -250] : [-250, 250]).map((x) => ({ x, y }))),
      2.4,
    ),
  ],
  tempting: [
    stroke(
      [
        { x: -200, y: 0 },
        { x: 200, y: 0 },
      ],
      0.6,
    ),
  ],
};
