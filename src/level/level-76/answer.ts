/*
 * Swipes the middle bird to the right; other birds, taps and a swipe to the left don't win.
 */
import { swipe, tap, wait } from '../../engine';

export default {
  solve: [swipe('1', { x: 160, y: 0 }, 0.3)],
  tempting: [swipe('0', { x: 160, y: 0 }), tap('2'), wait(0.5), swipe('2', { x: 160, y: 0 })],
  idleOnHim: [tap('1'), wait(0.5), swipe('1', { x: -160, y: 0 })],
};
