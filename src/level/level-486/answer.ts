import { drag, tap } from '../../engine';

export default {
  solve: [drag('boxes', { on: 'boxes', x: -160 })],
  tempting: [drag('boxes', { on: 'boxes', x: 160 }), tap('carrier'), tap('other')],
};
