/*
 * Four timed drags between given points lay the boards; putting them down must not yet win the
 * level.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the last board is let go 63 beside its place, where it snaps in': [
    drag(vec(41, 45), vec(0, -337), 0.6),
    drag(vec(-185, -85), vec(-262, -337), 0.6),
    drag(vec(125, -495), vec(130, -75), 0.6),
    drag(vec(-295, -415), vec(-218, 11), 0.6),
    'not won',
  ],
} satisfies Deeds;
