/*
 * Scripts the winning moves for the hug, a tempting wrong attempt, and presses that leave things
 * as they are.
 */
import { drag, swipe, wait } from '../../engine';

/**
 * The wait outlasts the 0.2 seconds before the arms can be touched.
 */
const come = [drag('children/0', { x: -120, y: -240 }), drag('children/1', { x: 130, y: -240 }), wait(0.4)];

export default {
  solve: [...come, swipe('leftHand', { x: -160, y: 280 }, 0.6), swipe('rightHand', { x: 160, y: 280 }, 0.6)],
  tempting: [drag('children/0', { x: -120, y: -240 }), swipe({ x: -60, y: -250 }, { x: 0, y: 160 })],
  /** They come no nearer, and want to be held. */
  idlePressed: [
    ...come,
    drag({ on: 'children/0', x: -40, y: -70 }, { on: 'children/0', x: 50, y: -70 }),
    drag({ on: 'children/1', x: 40, y: -70 }, { on: 'children/1', x: -50, y: -70 }),
  ],
};
