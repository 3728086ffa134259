/*
 * Plays key moves that must not win, each with the outcome to expect. The waits outlast the 0.7
 * seconds for which a key turns and takes no touch. The corner points lie well outside a keyhole's
 * reach of 70: -335, -60 is about 136 from `keyhole1`.
 */
import { drag, stroke, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a key is tapped in the lock': [drag('key0', 'keyhole0'), wait(0.8), tap({ on: 'key0' }), 'stays'],
  'a key is let go on the corner of a shut chest': [
    stroke(['key0', vec(-340, -300), vec(-335, -60)], 1),
    'not won, home, no cross',
  ],
  "a key is let go on a chest's corner": [
    drag('key1', 'keyhole1'),
    wait(0.9),
    drag('key1', 'keyhole2'),
    wait(0.9),
    drag('key0', { on: 'chest0', x: -95, y: -95 }),
    'not won, home',
  ],
  'keys are let go on the corners of all three chests': [
    stroke(['key0', vec(-340, -300), vec(-335, -60)], 1),
    wait(1.2),
    stroke(['key1', vec(50, -300), vec(105, -60)], 1),
    wait(1.2),
    stroke(['key0', vec(0, -300), vec(-112, 50), vec(-112, 200)], 1.4),
    'not won',
  ],
} satisfies Deeds;
