import { drag, tap } from '../../engine';

export default {
  solve: [drag('boy', { x: 190, y: -280 })],
  also: [drag('trunk', 'boy')],
  alsoOverHisHead: [drag('trunk', { on: 'boy', y: 340 })],
  tempting: [tap('boy'), drag('boy', 'shower')],
};
