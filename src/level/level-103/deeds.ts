/*
 * Checks that a tap on the elephant's visible edge doesn't win.
 */
import { tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  "the elephant's edge is tapped": [tap(vec(-350, -150)), 'not won'],
} satisfies Deeds;
