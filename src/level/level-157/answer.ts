import { swipe } from '../../engine';

export default {
  solve: [swipe('pull', { x: 5, y: -190 }, 0.3)],
  /** As one takes off a mask. */
  tempting: [swipe({ on: 'actor', y: 130 }, { x: 0, y: 150 })],
};
