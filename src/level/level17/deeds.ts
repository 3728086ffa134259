/*
 * Lists moves in level 17 with their expected outcomes. At 70 to the side the towel is well past
 * the 20 that still count.
 */
import { drag, tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the towel is let go 70 beside the pillow': [drag('towel', { on: 'pillow', x: 70 }), 'not won'],
  'the towel is let go on the ring': [drag('towel', 'ring'), 'stays, no cross'],
  'the pillow is carried to the towel': [drag({ on: 'pillow' }, 'towel'), 'not won'],
  'the pillow is tapped': [tap('pillow'), 'crossed'],
} satisfies Deeds;
