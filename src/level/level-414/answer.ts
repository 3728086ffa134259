import { drag, wait } from '../../engine';

export default {
  solve: [drag('fan', 'beside')],
  tempting: [drag('fan', { on: 'boy', x: -60, y: 120 }), wait(0.5)],
};
