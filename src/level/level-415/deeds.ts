/*
 * Checks that carrying one frog to the other doesn't win.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'one frog is carried to the other': [drag({ on: 'mister' }, 'missis'), 'not won'],
} satisfies Deeds;
