/*
 * Wins with the ok button, and tempts with prizes dragged to both contestants.
 */
import { drag, tap, wait } from '../../engine';

export default { solve: [tap('ok')], tempting: [drag('0', 'professor'), wait(0.4), drag('1', 'robot')] };
