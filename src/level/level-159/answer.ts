import { drag, wait } from '../../engine';

export default {
  solve: [drag('plate', 'him')],
  tempting: [drag('bone', 'dog'), wait(0.5), drag('plate', 'dog')],
  /** Nobody throws as well as he does. */
  wrongWithAFlick: [drag('plate', 'dog', 0.1)],
  wrongOverTheDog: [drag('plate', { x: 300, y: 140 }, 0.2)],
};
