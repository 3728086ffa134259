/*
 * Expects no cross for an early tap on a child, and no win without the button.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a child is tapped at once': [tap({ on: 'kid0', y: -20 }), 'no cross'],
  'all is found, and the child himself tapped': [
    tap('curls'),
    tap('mole'),
    wait(0.3),
    tap('kid2'),
    'not won',
  ],
} satisfies Deeds;
