import { swipe, tap } from '../../engine';

export default {
  solve: [swipe({ on: 'cord', y: -40 }, { x: 0, y: -195 }, 0.5)],
  /** The torch has no battery, and a short pull doesn't do. */
  tempting: [tap('torch', 2), swipe({ on: 'cord', y: -40 }, { x: 0, y: -60 }, 0.4)],
};
