import { drag, swipe, tap } from '../../engine';

export default {
  // As far as the cord needs when it hangs at its shortest.
  solve: [drag({ on: 'cord', y: -40 }, { on: 'cord', y: -280 }, 0.8)],
  alsoInTwoPulls: [swipe('cord', { x: 0, y: -60 }, 0.3), swipe('cord', { x: 0, y: -60 }, 0.3)],
  /** The torch has no battery. */
  tempting: [tap('torch', 2)],
  idle: [tap('cord'), tap({ on: 'lamp' }), swipe('cord', { x: 0, y: -60 }, 0.3)],
};
