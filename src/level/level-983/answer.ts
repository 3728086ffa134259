/*
 * Solves by waiting alone; the breathing needs no touch.
 */
import { wait } from '../../engine';

export default { isEndless: true, solve: [wait(5)], tempting: [wait(1)] };
