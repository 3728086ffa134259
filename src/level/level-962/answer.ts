/*
 * Asks for two portions; the wait of 1 outlasts the 0.3 s in which the box ignores taps.
 */
import { tap, wait } from '../../engine';

export default { isEndless: true, solve: [tap('food'), wait(1), tap('food')], tempting: [tap('food', 5)] };
