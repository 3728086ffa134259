/*
 * Lists moves by name: two taps that shoot, a temptation, an idle drag.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('cupid'), wait(2)],
  alsoByTheBow: [tap({ on: 'bow' })],
  tempting: [tap('him'), wait(0.7), tap('her')],
  idle: [drag({ on: 'arrow' }, 'him')],
};
