/*
 * States that a tap is no downward swipe and leaves the box open.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the lid is tapped': [tap({ on: 'box', y: 130 }), 'not won'],
} satisfies Deeds;
