import { hold, swipe } from '../../engine';

const pull = swipe('thread-end', { x: -8, y: -220 }, 0.7);
export default {
  solve: [pull, pull, pull, pull],
  tempting: [hold('thread-end', 3), swipe('thread-end', { x: 0, y: 200 })],
};
