/*
 * Lifts the box about 194 away, then counts to seven and confirms. The tempting run confirms the
 * five soldiers in plain sight, then seven with the box still in place.
 */
import { countTo } from '../../component/counter';
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('box', { on: 'box', x: -40, y: 190 }), wait(0.5), countTo(7), tap('confirm')],
  tempting: [tap('plus', 5), tap('confirm'), wait(1), tap('plus', 7), tap('confirm')],
};
