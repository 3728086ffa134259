/*
 * Presses the switch once as the solution; the tempting move uses the same button.
 */
import { tap } from '../../engine';

export default { isEndless: true, solve: [tap('button')], tempting: [tap('button', 5)] };
