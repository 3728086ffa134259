import { drag } from '../../engine';

export default {
  // One cut.
  solve: [drag({ x: 0, y: -150 }, { x: 0, y: -420 })],
  // The bear won't be pushed.
  tempting: [drag('bear', { x: 360, y: -160 })],
};
