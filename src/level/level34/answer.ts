import { drag } from '../../engine';

export default {
  solve: [drag({ x: 60, y: -480 }, { x: -370, y: -480 }, 0.8)],
  // As far as a thumb gets.
  also: [drag({ x: 0, y: -480 }, { x: -340, y: -480 }, 0.8)],
  tempting: [drag({ x: -225, y: -270 }, { x: 240, y: -270 })],
};
