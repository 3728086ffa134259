import { drag } from '../../engine';

export default {
  // Round the small one in the middle: two lie, two stand.
  solve: [
    drag('board0', { x: -110, y: 227 }),
    drag('board2', { x: 190, y: 157 }),
    drag('board3', { x: -200, y: 27 }),
    drag('board1', { x: 100, y: -43 }),
    drag('board4', { x: -10, y: 92 }),
  ],
  /** The small one in a corner. */
  tempting: [
    drag('board0', { x: -110, y: 227 }),
    drag('board2', { x: 190, y: 157 }),
    drag('board4', { x: -210, y: 92 }),
    drag('board3', { x: -20, y: 27 }),
    drag('board1', { x: 100, y: -43 }),
  ],
};
