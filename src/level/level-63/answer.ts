/*
 * Solves the sheet with the right number and tempts with 7, the result of its first row.
 */
import { drag } from '../../engine';

export default { solve: [drag('rightItem', 'place')], tempting: [drag('numbers/7', 'place')] };
