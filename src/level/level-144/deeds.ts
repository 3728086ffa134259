/*
 * From a length of 220, pulling 60 gives 280, short of 305; pulling 195 is cut to 350 and wins.
 */
import { swipe, tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the cord is tapped': [tap('cord'), 'not won'],
  'the cord is pulled down by 60': [swipe({ on: 'cord', y: -40 }, vec(0, -60), 0.4), 'not won'],
  'the cord is pulled down by 195': [swipe({ on: 'cord', y: -40 }, vec(0, -195), 0.5), 'won'],
} satisfies Deeds;
