/*
 * Checks that a photo dropped on the running machine, but below the mouth's reach, is refused and
 * goes home.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a photo is let go on the machine below the mouth': [
    tap('off'),
    drag({ on: 'photo0' }, vec(80, -160)),
    wait(1),
    'crossed, home',
  ],
} satisfies Deeds;
