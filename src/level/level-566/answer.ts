/*
 * Tapping the odd cat solves the level; touching real cats tempts.
 */
import { drag, tap } from '../../engine';

export default { solve: [tap('odd')], tempting: [tap('cat1'), drag('cat2', { on: 'cat2', y: 120 })] };
