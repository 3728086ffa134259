/*
 * What counts is the hook touching the bucket, not where the finger is let go.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the bucket is carried to her': [drag({ on: 'bucket' }, 'girl'), 'not won'],
  'the line is held high up, and the finger is at the bucket': [
    drag({ on: 'line/string', y: 120 }, 'bucket'),
    'not won',
  ],
} satisfies Deeds;
