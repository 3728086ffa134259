import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('cupid'), wait(2)],
  also: [drag('arrow', 'him'), wait(2)],
  tempting: [tap('him'), wait(0.7), tap('her')],
};
