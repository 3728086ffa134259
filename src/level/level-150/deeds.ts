/*
 * Drops a gear where it has no room, then another on the next axle.
 */
import { drag, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a gear is let go on an axle where it finds no room': [
    drag('0gear', { on: '1slot' }),
    wait(0.5),
    drag('2gear', { on: '2slot' }),
    'home, no cross',
  ],
} satisfies Deeds;
