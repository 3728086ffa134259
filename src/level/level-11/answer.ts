/*
 * Solves the painting by bringing each light to its own part, in the order light0, light1, light2.
 */
import { findPart } from '../../component/peephole';
import { drag } from '../../engine';

export default {
  solve: [findPart('light0', 'smile'), findPart('light1', 'trunk'), findPart('light2', 'phone')],
  /** There is nothing between them. */
  tempting: [drag('light0', { on: 'trunk', x: 110 }), drag('light0', { on: 'phone', x: -90 })],
};
