import { drag, rub } from '../../engine';

export default {
  solve: [rub('castle-layer')],
  // It won't be pulled out.
  tempting: [drag({ x: 310, y: -440 }, { x: 370, y: -440 })],
};
