/*
 * The bone on the leaves wins; tapping them only rustles them.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('bone', 'leaves')],
  tempting: [drag('bone', 'sad')],
  idleInTheLeaves: [tap('leaves')],
  wrongForTheDog: [drag('bone', 'dog')],
};
