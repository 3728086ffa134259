/*
 * Once he is hidden the leaf can't be dragged, so the last move changes nothing.
 */
import { drag, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the leaf is laid on his eyes, and then on the meat': [
    drag('leaf', 'caveman'),
    wait(0.6),
    drag({ on: 'leaf' }, 'meat'),
    'not won',
  ],
} satisfies Deeds;
