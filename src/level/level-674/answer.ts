import { drag, swipe, tap, wait } from '../../engine';

const left = [swipe('leftSide', { x: -180, y: 0 }), wait(0.4)];
const right = [swipe('rightSide', { x: 180, y: 0 }), wait(0.4)];

export default {
  solve: [...left, ...right, ...left, ...right],
  also: [...left, ...right, drag('dog', { on: 'seat', x: -210 })],
  tempting: [tap({ x: 0, y: 150 }), ...left, ...right],
};
