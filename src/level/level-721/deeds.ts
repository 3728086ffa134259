/*
 * Expects no cross for a tap on the professor.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the professor is tapped': [tap({ on: 'professor' }), 'no cross'],
} satisfies Deeds;
