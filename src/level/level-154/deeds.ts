/*
 * Names one deed, the heart dropped on her, with its outcome.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the heart is let go on her': [drag('h', 'mum'), 'stays, no cross'],
} satisfies Deeds;
