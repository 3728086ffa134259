import { type Move, swipe, tap } from '../../engine';

/** As far as the cord needs when it hangs at its shortest. */
const pull: Move = async (hands) => {
  await swipe({ on: 'cord', y: -40 }, { x: 0, y: -240 }, 0.8)(hands);
  await hands.changes(hands.find('cord'), { height: 350 });
};

export default {
  solve: [pull],
  alsoInTwoPulls: [swipe('cord', { x: 0, y: -60 }, 0.3), swipe('cord', { x: 0, y: -60 }, 0.3)],
  /** The torch has no battery. */
  tempting: [tap('torch', 2)],
  idle: [tap('cord'), tap({ on: 'lamp' }), swipe('cord', { x: 0, y: -60 }, 0.3)],
};
