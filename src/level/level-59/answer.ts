import { cutsThrough, fairCuts } from '../../component/split-picture';
import { swipe, vec } from '../../engine';

export default {
  // Once along, once across.
  solve: fairCuts(cutsThrough(vec(0, -200))),
  /** As one cuts a sausage. */
  tempting: [
    swipe({ x: -155, y: -20 }, { x: 0, y: -360 }, 0.3),
    swipe({ x: 0, y: -20 }, { x: 0, y: -360 }, 0.3),
    swipe({ x: 155, y: -20 }, { x: 0, y: -360 }, 0.3),
  ],
};
