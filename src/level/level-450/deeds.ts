/*
 * Tries a pull on either side of the 320 units that the rainbow needs.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * 265 units show 0.05 + 0.265 = 0.315, below the 0.37 needed; 430 go past it.
 */
export default {
  'a finger rubs over 265': [drag(vec(150, 64), vec(-115, 64), 0.6), 'not won'],
  'a finger rubs over 430': [drag(vec(150, 64), vec(-280, 64), 0.6), 'won'],
} satisfies Deeds;
