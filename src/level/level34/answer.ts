import { drag } from '../../engine';

export default {
  solve: [drag({ x: -15, y: -480 }, { x: -420, y: -480 }, 0.8)],
  tempting: [drag({ x: -245, y: -270 }, { x: 240, y: -270 })],
};
