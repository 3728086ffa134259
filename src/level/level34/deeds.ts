/*
 * Pairs moves on the road with what must come of them. Her x is -125, so the road wins only when
 * let go left of -265.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the road is let go just left of her': [drag(vec(60, -480), vec(-200, -480), 0.8), 'not won, stays'],
  'the road is let go to the right': [drag(vec(0, -480), vec(240, -480), 0.8), 'stays'],
  'the road lies under her, and is pulled on where she stands': [
    drag(vec(0, -480), vec(-190, -480), 0.6),
    wait(0.4),
    drag({ on: 'grandma' }, { on: 'grandma', x: -130 }, 0.6),
    wait(0.4),
    drag({ on: 'grandma' }, { on: 'grandma', x: -130 }, 0.6),
    'won',
  ],
} satisfies Deeds;
