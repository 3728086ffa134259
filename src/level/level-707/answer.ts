/*
 * Solves level 707 by holding the ice for 1.4 seconds, longer than the 1.2 it withstands; short
 * taps start from 0 again.
 */
import { drag, hold, tap, wait } from '../../engine';

export default { solve: [hold('ice', 1.4)], tempting: [drag('0', 'ice'), wait(0.5), tap('ice', 4)] };
