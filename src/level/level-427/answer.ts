/*
 * The drag takes the sun 292 from its start, past SHOWN but short of DUSK, so the tap has to
 * decide.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('sun', { x: 60, y: 210 }), tap('answer')],
  tempting: [drag('sun', { x: 60, y: 210 }), tap('decoy')],
  wrongGuess: [tap('answer')],
  idleWithTheBee: [drag('guest', 'answer')],
};
