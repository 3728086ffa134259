/*
 * Lists winning, tempting and idle gestures; 170 each way is about 240, beyond FAR, but 60 each
 * way is only 85.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('piece', { on: 'piece', x: 170, y: 170 })],
  tempting: [tap('computerMouse'), tap('piece')],
  idle: [drag('piece', { on: 'piece', x: 60, y: 60 }), tap({ on: 'tail' }), tap('cat'), tap('hole')],
};
