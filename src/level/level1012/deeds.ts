/*
 * Swipes up from the hat, which moves nothing because only the lens can be dragged.
 */
import { swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'his hat is lifted': [swipe({ on: 'pistol' }, vec(0, 120), 0.3), 'not won'],
} satisfies Deeds;
