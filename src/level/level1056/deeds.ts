/*
 * Strokes the suitor 40 units, not the pile, expecting no cross.
 */
import { swipe, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the suitor is moved a little': [wait(0.5), swipe({ on: 'suitor' }, vec(0, -40), 0.4), 'no cross'],
} satisfies Deeds;
