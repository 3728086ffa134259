/*
 * Scripted moves for the level: y points up, so only the first one, 160 down on the door, meets
 * Level_209's rule of more than 50 downwards.
 */
import { swipe, tap, wait } from '../../engine';

export default {
  solve: [swipe('bone', { x: 0, y: -160 })],
  idleBesideIt: [
    swipe({ on: 'tail', x: 30, y: 20 }, { x: 0, y: -90 }),
    wait(0.3),
    tap('bone'),
    wait(0.3),
    swipe('bone', { x: 150, y: 0 }),
  ],
  tempting: [tap('bone', 2), wait(0.3), swipe('bone', { x: 150, y: 0 }), wait(0.3), tap('background')],
};
