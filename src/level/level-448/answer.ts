/*
 * The pot goes about 257 away, beyond the needed 200; 60 isn't enough.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('pot', { on: 'pot', x: -60, y: -250 }), wait(0.6), drag('0', 'fire')],
  tempting: [drag('pot', { on: 'pot', x: -60 }), drag('1', 'fire')],
  wrongWhileThePotHangs: [drag('0', 'pot')],
};
