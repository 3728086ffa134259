import { drag } from '../../engine';

export default {
  solve: [
    drag('board1', { x: 200, y: 102 }),
    drag('board0', { x: -100, y: 202 }),
    drag('board2', { x: -100, y: 2 }),
  ],
  /** The tall one in the middle leaves no room for the others. */
  tempting: [
    drag('board1', { x: 0, y: 102 }),
    drag('board0', { x: -100, y: 202 }),
    drag('board2', { x: 100, y: 2 }),
  ],
};
