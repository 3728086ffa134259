import { tap } from '../../engine';

export default { solve: [tap('plus', 10), tap('confirm')], tempting: [tap('plus', 25), tap('confirm')] };
