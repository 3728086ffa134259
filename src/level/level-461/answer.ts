import { drag, tap } from '../../engine';

export default {
  solve: [drag('boy', { x: 190, y: -280 })],
  also: [drag('trunk', 'boy')],
  tempting: [tap('boy'), drag('boy', 'shower')],
};
