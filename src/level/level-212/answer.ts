import { rub, swipe, tap } from '../../engine';

export default {
  solve: [swipe('fighter', { x: 110, y: -60 }), swipe('fighter', { x: -110, y: -60 })],
  also: [rub('fighter')],
  tempting: [tap('power', 3), tap('fighter', 3)],
};
