/*
 * Gives moves for playing the level: up and then down wins, while one stroke there and back, a tap
 * on a hand, or a swipe down or sideways at the start does not.
 */
import { stroke, swipe, tap, wait } from '../../engine';

export default {
  solve: [swipe({ x: 0, y: -200 }, { x: 0, y: 220 }), wait(0.7), swipe({ x: 0, y: 90 }, { x: 0, y: -240 })],
  idleInOneStroke: [
    stroke([
      { x: 0, y: -200 },
      { x: 0, y: 100 },
      { x: 0, y: -250 },
    ]),
  ],
  idleOnceItIsLifted: [swipe({ x: 0, y: -200 }, { x: 0, y: 220 }), wait(0.7), tap('left')],
  tempting: [
    tap('whole', 4),
    swipe({ x: 0, y: -100 }, { x: 0, y: -200 }),
    swipe({ x: -100, y: -150 }, { x: 200, y: 0 }),
  ],
};
