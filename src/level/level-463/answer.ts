import { drag, rub } from '../../engine';

export default {
  solve: [rub('mud-layer')],
  // He can't have the doorman's hat.
  tempting: [drag({ x: 225, y: 120 }, { x: 225, y: 300 })],
};
