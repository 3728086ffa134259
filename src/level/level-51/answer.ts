import { drag } from '../../engine';

export default {
  solve: [
    drag('board0', { x: 27, y: -8 }),
    drag('board1', { x: 190, y: 134 }),
    drag('board2', { x: -163, y: -58 }),
  ],
  /** The square one where most prints are close together. */
  tempting: [
    drag('board2', { x: -120, y: -46 }),
    drag('board0', { x: 80, y: -8 }),
    drag('board1', { x: 190, y: 134 }),
  ],
};
