/*
 * Leaves the bucket on secondHat, which is not in bagArray, so nowArr keeps null for it.
 */
import { drag, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  "the hat is put on the other snowman's head": [
    drag('moon', 'head'),
    wait(0.3),
    drag('carrot', 'nose'),
    wait(0.3),
    drag('bucket', 'secondHat'),
    'not won',
  ],
} satisfies Deeds;
