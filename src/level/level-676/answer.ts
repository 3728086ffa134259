import { drag, spread } from '../../engine';

export default {
  solve: [spread({ x: 0, y: -90 }, { x: 700, y: 0 })],
  /** Fish for both, or one of them alone. */
  tempting: [drag('fish', { x: 0, y: -90 }), drag('left', { x: -300, y: -90 })],
};
