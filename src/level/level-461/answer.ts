/*
 * Scripted moves for the level; the solution drags the boy under the trunk.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('boy', { x: 190, y: -280 })],
  tempting: [tap('boy'), drag('boy', 'shower')],
  idle: [drag('trunk', 'boy')],
  wrongOnTheGround: [tap({ x: -340, y: -560 })],
};
