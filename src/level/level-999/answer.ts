/*
 * Drags the worry down and away from his head; ice cream only tempts.
 */
import { drag } from '../../engine';

export default { solve: [drag('worry', { on: 'worry', x: 150, y: -330 })], tempting: [drag('0', 'sad')] };
