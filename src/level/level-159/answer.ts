import { drag, wait } from '../../engine';

export default {
  solve: [drag('plate', 'him')],
  /** Whoever throws well needs nobody for it. */
  also: [drag('plate', { x: 300, y: 140 }, 0.2)],
  alsoWithAFlick: [drag('plate', 'dog', 0.1)],
  tempting: [drag('bone', 'dog'), wait(0.5), drag('plate', 'dog')],
};
