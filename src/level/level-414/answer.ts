/*
 * Carrying the fan beside the girl solves it; onto the boy fails.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('fan', 'beside')],
  tempting: [drag({ on: 'girl/hat' }, { x: -260, y: 60 }), drag({ x: 0, y: 106 }, { x: 238, y: 60 })],
  wrong: [drag('fan', { on: 'boy', x: -60, y: 120 })],
};
