/*
 * Checks that tapping the paper's visible corner doesn't win while the pillow is unmoved.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the corner of the paper is tapped under the pillow': [tap({ on: 'paper', x: 44, y: 34 }), 'not won'],
} satisfies Deeds;
