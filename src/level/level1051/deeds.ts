/*
 * Drops the light about 128 units off, from (100, 80), expecting no win.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the light is let go 130 beside the hiding place': [
    drag('light', { on: 'hideout', x: 100, y: 80 }),
    'not won',
  ],
} satisfies Deeds;
