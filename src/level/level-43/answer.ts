import { drag } from '../../engine';

export default {
  solve: [
    drag('board0', { x: -150, y: 229 }),
    drag('board1', { x: 75, y: 4 }),
    drag('board2', { x: -225, y: -71 }),
  ],
  /** A green frog is not to be had. */
  idleCrayon: [drag('green', { x: -225, y: 226 })],
  /** The first rows, as far as the glass goes. */
  tempting: [
    drag('board0', { x: -150, y: 229 }),
    drag('board1', { x: 75, y: 154 }),
    drag('board2', { x: 225, y: 229 }),
  ],
};
