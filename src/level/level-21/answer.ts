/*
 * Solves the level by rubbing with the brush, and tempts it with a bare finger zigzagging over the
 * canvas.
 */
import { rub, stroke } from '../../engine';

export default {
  solve: [rub('done-revealed', 'brush')],
  // A finger has no colour.
  tempting: [
    stroke([
      { x: -280, y: 200 },
      { x: 100, y: 100 },
      { x: -280, y: 0 },
      { x: 100, y: -100 },
    ]),
  ],
};
