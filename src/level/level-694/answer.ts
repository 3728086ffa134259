import { drag, rub } from '../../engine';

export default {
  solve: [rub('crack-layer')],
  // The bear won't be pushed.
  tempting: [drag('bear', { x: 360, y: -160 })],
};
