import { drag, tap } from '../../engine';

export default {
  solve: [drag('piece', { on: 'piece', x: 170, y: 170 })],
  tempting: [tap('cat'), tap('computerMouse'), tap('piece'), tap({ on: 'tail' })],
};
