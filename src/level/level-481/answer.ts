import { drag, tap } from '../../engine';

export default {
  solve: [drag('5', { on: '5', x: 170 })],
  also: [drag('5', { on: '5', x: 60 })],
  tempting: [tap('1'), tap('2'), tap('3')],
};
