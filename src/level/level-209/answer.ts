import { swipe, tap, wait } from '../../engine';

export default {
  solve: [swipe('bone', { x: 0, y: -160 })],
  also: [swipe({ on: 'cupboard', y: 118 }, { x: -40, y: -160 })],
  tempting: [tap('bone', 2), wait(0.3), swipe('bone', { x: 150, y: 0 }), wait(0.3), tap('background')],
};
