/*
 * Key 0, found and dropped on cage 1, has to leave the level unsolved.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a key is let go at the other cage': [
    drag('glass', vec(255, -400)),
    wait(1.1),
    drag('0', 'check1'),
    'stays',
  ],
} satisfies Deeds;
