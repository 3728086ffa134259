/*
 * Let go away from the mouth, the dream returns and a cross appears.
 */
import { stroke, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the dream is let go at his feet': [
    stroke(['dream', vec(100, -300), vec(-60, -390)], 1),
    'not won, crossed, home',
  ],
} satisfies Deeds;
