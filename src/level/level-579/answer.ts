/*
 * The snail wins; horse and rabbit are the tempting mistakes.
 */
import { tap } from '../../engine';

export default { solve: [tap('snail')], tempting: [tap('horse'), tap('rabbit')] };
