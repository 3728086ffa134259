/*
 * The dream brought to his mouth wins; at the bowl it is wrong.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('dream', 'mouth')],
  tempting: [tap('coconut', 2), tap('crab')],
  wrongInTheBowl: [drag('dream', 'bowl')],
};
