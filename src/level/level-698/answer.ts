import { rub, swipe } from '../../engine';

export default {
  solve: [rub('cloth-layer')],
  // A tug at the cloth.
  tempting: [swipe('cloth-layer', { x: 0, y: 200 })],
};
