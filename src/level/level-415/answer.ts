import { drag, stroke } from '../../engine';

export default {
  // To the middle first, clear of the line.
  solve: [stroke(['grasshopper', { x: 0, y: -440 }, { x: 0, y: -220 }], 0.6)],
  tempting: [drag('grasshopper', { x: -210, y: -220 })],
  wrongByHand: [drag({ on: 'mister' }, { on: 'missis' })],
};
