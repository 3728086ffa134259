/*
 * Checks that his hammer is for show: carried to both right nails it must not win, and dropped on
 * the grass it must bring no cross.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the hammer is carried to the right nails': [
    drag({ on: 'item' }, 'nail4'),
    wait(0.5),
    drag({ on: 'item' }, 'nail1'),
    'not won',
  ],
  'the hammer is let go on the grass': [drag({ on: 'item' }, vec(0, -500)), 'no cross'],
} satisfies Deeds;
