import { drag, tap } from '../../engine';

export default {
  solve: [tap('sketchbook')],
  // He looks so much like one.
  tempting: [tap({ on: 'beret' }), drag('1', { on: 'beret' })],
};
