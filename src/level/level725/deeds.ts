/*
 * Pins down that carrying the mouth to the slice doesn't count as a win.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the mouth is carried to the slice': [drag('mouth', 'slice'), 'not won'],
} satisfies Deeds;
