/*
 * Plays a half-finished hug: the win needs both arms round, and the right one is never swiped
 * here, however near the second child is pressed.
 */
import { drag, swipe, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'one arm is turned, and the other child pressed to him': [
    drag('children/0', vec(-120, -240)),
    drag('children/1', vec(130, -240)),
    wait(0.4),
    swipe('leftHand', vec(-90, 20), 0.4),
    drag({ on: 'children/1' }, { on: 'children/1', x: -90 }),
    'not won',
  ],
} satisfies Deeds;
