/*
 * Slides over all 7 by 6 bubbles twice; once is merely tempting.
 */
import { slideOver } from '../../component/bubble-wrap';

export default { solve: [slideOver(7, 6), slideOver(7, 6)], tempting: [slideOver(7, 6)] };
