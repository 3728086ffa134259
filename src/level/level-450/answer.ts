/*
 * Gives the moves that win level 450 and some that fall short.
 */
import { drag, swipe, tap } from '../../engine';

/** At the loose end. */
const dove = { x: 150, y: 64 };

/**
 * Winning takes more than (0.37 - 0.05) / 0.001 = 320 units of travel. The first drag goes about
 * 363, the short one 265.
 */
export default {
  solve: [drag(dove, { x: -210, y: 20 }, 0.6)],
  alsoInTwoPulls: [swipe(dove, { x: -170, y: 30 }), swipe(dove, { x: -170, y: 0 })],
  tempting: [tap(dove, 5)],
  idleTooShort: [drag(dove, { x: -115, y: 64 }, 0.6)],
};
