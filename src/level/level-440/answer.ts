/*
 * Solves the cocoon level by pulling down again and again, and lists gestures that go elsewhere.
 */
import { hold, type Move, swipe } from '../../engine';

/** Pulls until nothing is left. */
const pullOff: Move = async (hands) => {
  // The butterfly turning active is the sign that the cocoon is undone.
  while (!hands.find('butterfly').active) await swipe('thread-end', { x: -8, y: -220 }, 0.7)(hands);
};

export default {
  unshown: 'the thread has no end on a picture',
  solve: [pullOff],
  tempting: [hold('thread-end', 3), swipe('thread-end', { x: 0, y: 200 })],
  idleSideways: Array.from({ length: 8 }, () => swipe('thread-end', { x: 250, y: 0 }, 1)),
};
