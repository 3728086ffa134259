/*
 * Scripts two taps on each figure, which must not win, since pulling needs a downward swipe.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'each of the three is tapped twice': [
    ...['touch0', 'touch1', 'touch2'].map((name) => tap(name, 2)),
    'not won',
  ],
} satisfies Deeds;
