/*
 * Wins by rubbing the cream off; tapping the clock three times is the tempting way.
 */
import { rub, tap } from '../../engine';

/**
 * The tap's point repeats the clock's place in the prefab, so both have to change together.
 */
export default { solve: [rub('mask-layer')], tempting: [tap({ x: 260, y: -330 }, 3)] };
