/*
 * A tap on the phone brings her protest, not a cross.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the phone is tapped': [tap('phone'), 'no cross'],
} satisfies Deeds;
