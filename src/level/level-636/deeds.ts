/*
 * Two touches that must not win. Each passes the limit of 50 in one direction only, which counts
 * as a single swing.
 */
import { stroke } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'the flask is lifted and let go': [shift('belly', 0, 120), 'stays'],
  'the flask is swung to one side alone, by 60': [
    stroke(
      [0, 60, 0, 60, 0, 60, 0].map((x) => ({ on: 'mouth', x })),
      2,
    ),
    'not won',
  ],
} satisfies Deeds;
