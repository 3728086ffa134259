import { drag, tap } from '../../engine';

export default {
  solve: [drag('boy', { x: 190, y: -280 })],
  tempting: [tap('boy'), drag('boy', 'shower')],
};
