import { rub, swipe, tap } from '../../engine';

export default {
  solve: [swipe('fighter', { x: 110, y: -60 }), swipe('fighter', { x: -110, y: -60 })],
  tempting: [tap('power', 3), tap('fighter', 3)],
  /** One finger that never leaves him. */
  idle: [rub('fighter')],
};
