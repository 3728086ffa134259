/*
 * The full slide is made twice, because `clickTwice` leaves a single one, the tempting move,
 * unfinished.
 */
import { slideOver } from '../../component/bubble-wrap';

export default { solve: [slideOver(6, 6), slideOver(6, 6)], tempting: [slideOver(6, 6)] };
