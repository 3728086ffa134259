/*
 * The extinguisher carried to the baby brings a remark, but no cross.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the extinguisher is carried to the baby': [drag({ on: 'extinguisher' }, 'baby'), 'no cross'],
} satisfies Deeds;
