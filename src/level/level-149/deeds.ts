/*
 * Puts gears 1 and 0 on slots 2 and 1, expecting neither win nor cross.
 */
import { drag, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'all axles are full, but a gear is too small': [
    drag('1gear', { on: '2slot' }),
    wait(0.4),
    drag('0gear', { on: '1slot' }),
    'not won, no cross',
  ],
} satisfies Deeds;
