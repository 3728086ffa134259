/*
 * Her own legs count; 14 is what her pets have.
 */
import { enterNumber } from '../../component/number-pad';

export default { solve: [enterNumber('2')], tempting: [enterNumber('14')] };
