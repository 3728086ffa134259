/*
 * Move lists for level 571: only a tap on the dryer solves it, not a drag.
 */
import { drag, tap } from '../../engine';

export default { solve: [tap('dryer')], wrongTool: [tap('mouse')], tempting: [drag('dryer', 'ice')] };
