/*
 * Carrying either one to the other without the letter must not win.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the lady is carried to him': [drag('lady', 'target'), 'not won'],
  'he is carried to the lady': [drag('snowman', 'lady'), 'not won'],
} satisfies Deeds;
