/*
 * Solves the level by pairing each window with its own shape; the tempting drag crosses them.
 */
import { findPart } from '../../component/peephole';
import { drag } from '../../engine';

export default {
  exact: { drop: 'through the pane one sees what is cut off, and pushes on' },
  solve: [findPart('window0', 'shape0'), findPart('window1', 'shape1')],
  tempting: [drag('window0', 'shape1')],
};
