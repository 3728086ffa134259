import { drag, tap } from '../../engine';

export default {
  solve: [drag('boss', { on: 'boss', x: 300 })],
  point: [drag('boss', { on: 'boss', x: 190 }), tap('sleeper')],
  tempting: [tap('typist'), tap('boss'), drag('boss', { on: 'boss', x: 120 })],
};
