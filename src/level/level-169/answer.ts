/*
 * Wins by pulling the knob far past the 256 that are enough; the tempting swipe of 90 brings the
 * blind from 120 only to 210.
 */
import { drag, swipe, tap } from '../../engine';

export default {
  solve: [drag('knob', { on: 'knob', y: -300 }, 0.4)],
  tempting: [tap('curtain'), tap('knob'), swipe('knob', { x: 0, y: -90 }, 0.3), drag('knob', 'roller')],
};
