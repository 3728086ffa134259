/*
 * Looking at the soles in the other order costs nothing, and tapping the second suspect twice
 * without evidence does not win.
 */
import { tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the first print is looked at after the second': [
    tap('footB'),
    wait(1.5),
    tap(vec(-225, -120)),
    'no cross',
  ],
  'a suspect is tapped twice': [tap('roleB'), wait(1.2), tap('roleB'), 'not won'],
} satisfies Deeds;
