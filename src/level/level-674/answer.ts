import { drag, swipe, wait } from '../../engine';

const left = [swipe('leftSide', { x: -180, y: 0 }), wait(0.4)];
const right = [swipe('rightSide', { x: 180, y: 0 }), wait(0.4)];

export default {
  solve: [...left, ...right, ...left, ...right],
  /** It waits until all of them are gone. */
  idleOnOneHalf: [...left, ...left, drag('dog', { on: 'seat', x: -210 })],
};
