import { drag } from '../../engine';

export default {
  solve: [drag('grasshopper', { x: 0, y: -220 })],
  also: [drag('mister', 'missis')],
  tempting: [drag('grasshopper', { x: -210, y: -220 }), drag('mister', { x: -250, y: -100 })],
};
