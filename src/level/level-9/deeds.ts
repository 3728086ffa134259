/*
 * Two drops of the first window that must not count: on the dog's place and too far beside the
 * kite's.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  "the window is let go on another piece's place": [drag('window0', 'dog'), 'stays, no cross'],
  'the window is let go 45 beside its place': [drag('window0', { on: 'kite', x: 45, y: 40 }), 'stays'],
} satisfies Deeds;
