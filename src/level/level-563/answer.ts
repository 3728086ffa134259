/*
 * Scripted touches: dragging either child onto the other brings them together.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('small', 'big')],
  also: [drag('big', 'small')],
  tempting: [tap('big'), tap('small')],
  wrongAwayWithHim: [drag('big', { x: -330, y: -450 })],
};
