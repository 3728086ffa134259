/*
 * Pulls the right cup down off the tap before tapping it, since the cup covers it.
 */
import { drag, tap } from '../../engine';

export default {
  tapTells: 'a tap chooses the cup',
  solve: [drag('rightCup', { on: 'rightCup', x: 60, y: -250 }), tap('tap')],
  tempting: [tap('leftCup'), tap('rightCup')],
};
