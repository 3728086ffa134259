/*
 * Solves with the rag and tempts with two red things, named '0' and '2'.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('rag', 'circle')],
  tempting: [drag('0', 'circle'), wait(0.4), drag('2', 'circle')],
};
