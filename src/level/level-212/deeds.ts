/*
 * Plays one stroke to each side of the fighter, then expects 'won'.
 */
import { swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'two swipes': [swipe('fighter', vec(110, -60)), swipe('fighter', vec(-110, -60)), 'won'],
} satisfies Deeds;
