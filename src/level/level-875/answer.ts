/*
 * The solving slide takes the 6 rows and 5 columns of the prefab; the tempting one is a row short.
 */
import { slideOver } from '../../component/bubble-wrap';

export default { solve: [slideOver(6, 5)], tempting: [slideOver(5, 5)] };
