/*
 * Plays two false solutions that must not win: one starts 205 from the pizza's middle, 7.4 inside
 * its edge of 212.4, the other ends its strokes 186 from the middle, short of the edge.
 */
import { swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a sliver is cut off, and then the pizza quartered': [
    swipe(vec(-205, 90), vec(0, -570), 0.3),
    swipe(vec(0, 90), vec(0, -570), 0.3),
    swipe(vec(-290, -206), vec(580, 0), 0.3),
    'not won',
  ],
  'two strokes that stay inside the pizza': [
    swipe(vec(0, -20), vec(0, -372), 0.3),
    swipe(vec(-186, -206), vec(372, 0), 0.3),
    'not won',
  ],
} satisfies Deeds;
