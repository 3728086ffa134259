import { drag, tap } from '../../engine';

export default {
  solve: [drag('plug', 'socket')],
  /** By the cable. */
  also: [drag({ x: 155, y: -300 }, 'socket')],
  wrongBelow: [drag('plug', { on: 'socket', y: -190 })],
  tempting: [drag('gun', 'goose'), tap('box')],
};
