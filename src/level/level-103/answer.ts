import { drag } from '../../engine';

export default {
  solve: [drag({ x: -60, y: -480 }, { x: 190, y: -480 }, 0.7)],
  /** Where everybody hides. */
  tempting: [drag('goods/0', { x: 60, y: 0 })],
};
