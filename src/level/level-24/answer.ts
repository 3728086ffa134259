/*
 * Rubbing with the clipper solves it; a zigzag stroke with the bare finger only tempts.
 */
import { rub, stroke } from '../../engine';

export default {
  solve: [rub('fur-layer', 'clipper')],
  // Stroking is nice, too.
  tempting: [
    stroke([
      { x: -200, y: -60 },
      { x: 200, y: -120 },
      { x: -200, y: -180 },
      { x: 200, y: -240 },
    ]),
  ],
};
