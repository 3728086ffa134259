/*
 * The boy has to sit between them; presents don't help.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('boy', { x: 0, y: -60 })],
  tempting: [drag('0', 'phone'), drag('2', { x: 215, y: 0 })],
  idle: [tap('phone')],
};
