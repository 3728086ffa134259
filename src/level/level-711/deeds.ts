/*
 * Pulling him to her by hand must not win.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'he is pulled to her': [drag({ on: 'he' }, { on: 'she' }, 1), 'not won'],
} satisfies Deeds;
