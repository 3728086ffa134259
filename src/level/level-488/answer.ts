/*
 * Rolls the safe aside to bare the paper behind it, then enters the number written there.
 */
import { enter } from '../../component/code-safe';
import { drag, vec, wait } from '../../engine';

export default {
  anyhow: 'who knows the number needs no clue',
  solve: [drag('safe', vec(300, -110), 0.8), wait(0.4), ...enter('486')],
  /** What opened another safe. */
  tempting: enter('953'),
};
