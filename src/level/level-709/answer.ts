/*
 * Types 30 to solve level 709, and 31, the number on both sides of X, as the tempting mistake.
 */
import { enterNumber } from '../../component/number-pad';

export default { solve: [enterNumber('30')], tempting: [enterNumber('31')] };
