import { drag, tap } from '../../engine';

export default {
  solve: [drag('boxes', { on: 'boxes', x: -160 })],
  also: [tap('boxes')],
  tempting: [tap('carrier'), tap('other')],
};
