import { swipe, tap } from '../../engine';

export default {
  solve: [swipe({ on: 'cord', y: -40 }, { x: 0, y: -195 }, 0.5)],
  also: [swipe({ on: 'cord', y: -40 }, { x: 0, y: -60 }, 0.4)],
  /** The torch has no battery. */
  tempting: [tap('torch', 2)],
};
