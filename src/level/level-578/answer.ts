/*
 * Ten wins; 25 is merely five times five.
 */
import { countTo } from '../../component/counter';
import { tap } from '../../engine';

export default { solve: [countTo(10), tap('confirm')], tempting: [tap('plus', 25), tap('confirm')] };
