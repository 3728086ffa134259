import { tap } from '../../engine';

export default { solve: [tap('plus', 12), tap('confirm')], tempting: [tap('plus', 20), tap('confirm')] };
