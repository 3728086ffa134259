import { findPart } from '../../component/peephole';
import { drag } from '../../engine';

export default {
  solve: [findPart('window0', 'kite'), findPart('window1', 'dog'), findPart('window2', 'wind')],
  /** Into the free middle of the board. */
  tempting: [drag('window0', { x: 0, y: 60 })],
};
