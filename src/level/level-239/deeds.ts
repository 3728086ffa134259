/*
 * Two ways of 360 units make 720, past the 600 needed.
 */
import { stroke, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a finger rubs over 720': [stroke([vec(-180, -250), vec(180, -250), vec(-180, -250)], 1), 'won'],
} satisfies Deeds;
