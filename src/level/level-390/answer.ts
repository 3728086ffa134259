/*
 * Wins by wiping the steam; tapping at the window only tempts.
 */
import { rub, tap } from '../../engine';

export default { solve: [rub('steam-layer')], tempting: [tap({ x: 0, y: -30 }, 3)] };
