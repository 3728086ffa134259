/*
 * Drags `two` onto `place3` and expects no cross for it.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  "the pupil's balloon is carried to the board": [drag({ on: 'two' }, 'place3'), 'no cross'],
} satisfies Deeds;
