/*
 * Expects no win from tapping the mouse; only releasing the knob is judged.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the mouse is tapped': [tap({ on: 'mouse' }), 'not won'],
} satisfies Deeds;
