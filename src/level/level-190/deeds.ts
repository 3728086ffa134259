/*
 * Checks that swiping the sight against its left limit twice leaves it within reach, still able to
 * win.
 */
import { drag, swipe, tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the sight is swiped as far as it goes, and then taken to the bomb': [
    swipe(vec(300, 0), vec(-340, 0)),
    swipe(vec(300, 0), vec(-340, 0)),
    drag('sight', 'bomb', 0.5),
    tap('fire'),
    'won',
  ],
} satisfies Deeds;
