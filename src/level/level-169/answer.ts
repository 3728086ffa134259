import { drag, swipe, tap } from '../../engine';

export default {
  solve: [swipe('knob', { x: 0, y: -240 }, 0.4)],
  tempting: [tap('curtain'), tap('knob'), swipe('knob', { x: 0, y: -90 }, 0.3), drag('knob', 'roller')],
};
