/*
 * Draws the razor over a pompon and back, and expects 'crossed'.
 */
import { stroke, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the razor goes over a pompon': [
    stroke(['razor', vec(245, -200), 'pompon1', vec(245, -200)], 1.6),
    'crossed',
  ],
} satisfies Deeds;
