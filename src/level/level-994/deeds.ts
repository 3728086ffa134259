/*
 * Pulls 150 of the 250 needed, so the curtain slides back.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a curtain is pulled half way': [drag(vec(-320, 60), vec(-170, 60)), 'home, no cross'],
} satisfies Deeds;
