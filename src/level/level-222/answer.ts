/*
 * Lists drags of the mask that solve the level, and a tempting one.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('mask', { x: -60, y: 60 })],
  also: [drag({ on: 'mask', x: -52, y: 104 }, { on: 'mask', x: -150, y: -500 })],
  /** Cheese is never free. */
  tempting: [drag('2', 'hero')],
};
