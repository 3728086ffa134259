import { drag, tap } from '../../engine';

export default {
  solve: [drag('plug', 'socket')],
  also: [drag('plug', { on: 'socket', x: -100, y: -60 })],
  tempting: [drag('gun', 'goose'), tap('box')],
};
