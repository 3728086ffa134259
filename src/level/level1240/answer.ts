/*
 * Solves by tapping the sentence; chalk and teacher are the temptations.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('sentence')],
  tempting: [tap('chalk'), wait(0.8), drag('chalk', 'sentence'), wait(0.8), tap('teacher')],
};
