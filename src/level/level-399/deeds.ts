/*
 * Tries two drags under the ledge, inside the barred area, and expects no win after wait(4) in
 * either case.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a short line is drawn on the snow below it': [
    drag(vec(220, -420), vec(265, -420), 0.2),
    wait(4),
    'not won',
  ],
  'a speck is drawn between the ledge and the barred area': [
    drag(vec(220, -20), vec(220, 25), 0.2),
    wait(4),
    'not won',
  ],
} satisfies Deeds;
