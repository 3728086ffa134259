/*
 * Checks that taps on the track or a runner don't win.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the ground between the runners is tapped': [tap({ on: 'beam', x: -300, y: 60 }), 'not won'],
  'the cheetah is tapped': [tap({ on: 'cheetah' }), 'no cross'],
} satisfies Deeds;
