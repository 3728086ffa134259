import { drag, swipe } from '../../engine';

export default {
  solve: [swipe({ x: -180, y: 0 }, { x: 0, y: 160 })],
  tempting: [drag('0', 'ship'), drag('1', 'ship'), swipe({ x: -180, y: 0 }, { x: 0, y: -120 })],
};
