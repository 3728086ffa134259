import { drag, rub } from '../../engine';

export default {
  solve: [rub('heap-layer')],
  // The foot can't be held up.
  tempting: [drag({ x: 60, y: 0 }, { x: 60, y: 250 })],
};
