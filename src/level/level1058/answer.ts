import { drag, spread, wait } from '../../engine';

export default {
  solve: [drag('glass', 'target')],
  also: [spread('target', { x: 300, y: 0 }), wait(1)],
  tempting: [drag('cake', 'target'), wait(0.8), drag('can', 'target'), wait(0.8), drag('balloon', 'target')],
};
