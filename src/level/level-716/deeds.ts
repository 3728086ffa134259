/*
 * A tap on the steam doesn't uncover enough to win.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the steam and she are tapped': [tap({ on: 'steamed', x: 40, y: 30 }), tap({ on: 'her' }), 'not won'],
} satisfies Deeds;
