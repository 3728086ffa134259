import { drag } from '../../engine';

export default {
  solve: [drag('mask', { x: -60, y: 60 })],
  /** Cheese is never free. */
  tempting: [drag('2', 'hero')],
};
