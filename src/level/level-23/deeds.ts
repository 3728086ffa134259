/*
 * Drops the first window off its own shape in two ways and expects it to stay.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  "the window is let go on another piece's place": [drag('window0', 'shape1'), 'stays, no cross'],
  'the window is let go 45 beside its place': [drag('window0', { on: 'shape0', x: 45 }), 'stays'],
} satisfies Deeds;
