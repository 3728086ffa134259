import { close, cut, cutByHand } from '../../component/surgery';
import { drag, stroke, wait } from '../../engine';

const deliver = stroke(['hands', { x: 0, y: -225 }, { x: 120, y: -180 }, { x: 290, y: -290 }], 1.6);

/** An impatient hand doesn't wait for others. */
const seize = stroke(['inside', { x: 120, y: 0 }, { x: 290, y: -290 }], 0.8);

export default {
  solve: [cut, wait(3.7), deliver, close],
  also: [cutByHand, wait(0.7), seize, close],
  tempting: [drag('cursor', { x: 0, y: -330 })],
};
