/*
 * Swiping the register down solves it; paying with the goods doesn't.
 */
import { drag, swipe } from '../../engine';

export default {
  solve: [swipe('register', { x: 0, y: -160 })],
  tempting: [drag('0', 'register'), drag('1', 'register'), drag('2', 'register')],
};
