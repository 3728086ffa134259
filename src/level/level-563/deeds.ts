/*
 * Checks that the ball in the basket doesn't win.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the ball goes into the basket': [drag(vec(-63, -101), vec(155, 237)), 'not won'],
} satisfies Deeds;
