/*
 * Solves level 710 with the confirm button alone; the other ways tap the figures or rub the tree.
 */
import { stroke, tap } from '../../engine';

export default {
  solve: [tap('confirm')],
  tempting: [tap('boy'), tap('sister'), tap('cat'), tap('tree', 2)],
  idleAtTheTree: [
    stroke(['tree', { on: 'tree', x: 70 }, { on: 'tree', x: -70 }, { on: 'tree', x: 60 }], 0.6),
  ],
};
