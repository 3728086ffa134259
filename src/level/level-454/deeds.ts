/*
 * Expects no cross when the dog is dropped in the field: the rules answer a shepherd when it
 * overlaps the sheep.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the dog is let go in the field': [drag({ on: '0' }, vec(-100, -200)), 'no cross'],
} satisfies Deeds;
