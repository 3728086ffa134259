/*
 * Expects that rubbing the tree to and fro for 0.6 seconds doesn't win level 710.
 */
import { stroke } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the tree is rubbed': [
    stroke([{ on: 'tree' }, { on: 'tree', x: 70 }, { on: 'tree', x: -70 }, { on: 'tree', x: 60 }], 0.6),
    'not won',
  ],
} satisfies Deeds;
