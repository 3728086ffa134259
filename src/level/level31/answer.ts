import { tap } from '../../engine';

export default { solve: [tap('plus', 9), tap('confirm')], tempting: [tap('plus', 8), tap('confirm')] };
