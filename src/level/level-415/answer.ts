import { drag } from '../../engine';

export default {
  solve: [drag('grasshopper', { x: 0, y: -220 })],
  tempting: [drag('grasshopper', { x: -210, y: -220 })],
  wrongByHand: [drag({ on: 'mister' }, { on: 'missis' })],
};
