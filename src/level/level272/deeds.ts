/*
 * Expects a star dropped on the face to stay, without a cross.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a star is let go on the face': [drag('star1', 'face'), 'stays, no cross'],
} satisfies Deeds;
