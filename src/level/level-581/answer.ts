/*
 * Counts to the right 12, or to the 20 that comes of taking the pair for one banana: 4 + 4 × 4.
 */
import { countTo } from '../../component/counter';
import { tap } from '../../engine';

export default { solve: [countTo(12), tap('confirm')], tempting: [tap('plus', 20), tap('confirm')] };
