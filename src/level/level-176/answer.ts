/*
 * Tapping the hidden hero wins; the athlete earns a wrong mark.
 */
import { tap } from '../../engine';

export default { solve: [tap('hiddenHero')], tempting: [tap('athlete')] };
