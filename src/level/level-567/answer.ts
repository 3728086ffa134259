/*
 * Tuesday is the solution, and Sunday is the tempting wrong answer.
 */
import { tap } from '../../engine';

export default { solve: [tap('tue')], tempting: [tap('sun')] };
