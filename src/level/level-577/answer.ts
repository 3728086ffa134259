import { tap } from '../../engine';

export default { solve: [tap('plus', 8), tap('confirm')], tempting: [tap('plus', 5), tap('confirm')] };
