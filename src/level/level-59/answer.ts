import { onFairCuts } from '../../component/split-picture';
import { swipe } from '../../engine';

export default {
  // Once across, once along.
  solve: [
    onFairCuts,
    swipe({ x: 0, y: -20 }, { x: 0, y: -360 }, 0.3),
    swipe({ x: -350, y: -200 }, { x: 700, y: 0 }, 0.3),
  ],
  /** As one cuts a sausage. */
  tempting: [
    swipe({ x: -155, y: -20 }, { x: 0, y: -360 }, 0.3),
    swipe({ x: 0, y: -20 }, { x: 0, y: -360 }, 0.3),
    swipe({ x: 155, y: -20 }, { x: 0, y: -360 }, 0.3),
  ],
};
