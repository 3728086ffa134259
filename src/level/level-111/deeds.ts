/*
 * The line from s2 crosses o3 before it ends at o2; 'not won' must follow.
 */
import { stroke } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a line leads over a wrong partner to the right one': [
    stroke(['s0', 'o0'], 0.5),
    stroke(['s1', 'o1'], 0.5),
    stroke(['s2', 'o3', 'o2'], 1),
    stroke(['s3', 'o3'], 0.5),
    'not won',
  ],
} satisfies Deeds;
