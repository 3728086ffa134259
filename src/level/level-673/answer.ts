/*
 * Scripts lifting the dome before the cake, which cannot be dragged until then, and some misplaced
 * offers.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('dome'), wait(0.3), drag('cake', { x: -190, y: 130 })],
  wrongAtHisFeet: [tap('dome'), wait(0.3), drag('cake', { on: 'boy', y: -60 })],
  idleOthers: [drag('banana', { x: -190, y: 130 }), wait(0.3), drag('broccoli', { x: -190, y: 130 })],
};
