import { drag } from '../../engine';

export default {
  solve: [
    drag('board1', { x: -90, y: 204 }),
    drag('board3', { x: 150, y: 144 }),
    drag('board2', { x: 90, y: -96 }),
    drag('board0', { x: -150, y: -36 }),
  ],
  /** Beginning in a corner leaves a hole where there are colours. */
  tempting: [
    drag('board0', { x: -150, y: 144 }),
    drag('board3', { x: 30, y: 144 }),
    drag('board1', { x: -90, y: -96 }),
    drag('board2', { x: 90, y: -96 }),
  ],
};
