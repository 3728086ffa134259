/*
 * Lists swipes as a starting point and a movement. Pushing a bank away from the water wins, while
 * pushing it inwards or sideways leaves the ship stuck.
 */
import { drag, swipe } from '../../engine';

export default {
  solve: [swipe({ x: -180, y: 0 }, { x: 0, y: 160 })],
  also: [swipe({ x: 160, y: -330 }, { x: 0, y: -120 })],
  alsoByItsWater: [swipe({ x: 265, y: 47 }, { x: -60, y: 100 })],
  tempting: [drag('0', 'ship'), drag('1', 'ship')],
  idleTowardsTheShip: [
    swipe({ x: -180, y: 0 }, { x: 0, y: -120 }),
    swipe({ x: 160, y: -330 }, { x: 0, y: 120 }),
  ],
  idleSideways: [swipe({ x: 250, y: -140 }, { x: 100, y: 0 })],
};
