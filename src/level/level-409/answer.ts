/*
 * Rubbing the haze solves it; the tempting taps land far below.
 */
import { rub, tap } from '../../engine';

export default { solve: [rub('haze-layer')], tempting: [tap({ x: 0, y: -400 }, 3)] };
