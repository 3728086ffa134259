import { swipe, tap, wait } from '../../engine';

const pull = swipe('sleeve', { x: 0, y: -140 }, 0.3);

export default {
  solve: [wait(1.3), pull, wait(0.4), pull, wait(0.4), pull],
  tempting: [wait(1.4), tap('covering'), wait(0.7)],
};
