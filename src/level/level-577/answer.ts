/*
 * Eight wins; five counts each stack as a single cone.
 */
import { countTo } from '../../component/counter';
import { tap } from '../../engine';

export default { solve: [countTo(8), tap('confirm')], tempting: [tap('plus', 5), tap('confirm')] };
