import { drag, tap } from '../../engine';

export default {
  solve: [drag('insoles', { x: -110, y: -520 })],
  tempting: [tap('ming/touch')],
};
