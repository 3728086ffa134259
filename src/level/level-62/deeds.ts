/*
 * Covers two near misses with the right number: a mere tap, and a release beside its place.
 */
import { drag, tap } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * Gripped 50 right of its middle and let go 50 left of the place, the number hangs 100 too far
 * left.
 */
export default {
  'the right number is tapped': [tap('rightItem'), 'not won'],
  'the number hangs beside its place, the finger is in it': [
    drag({ on: 'rightItem', x: 50 }, { on: 'place', x: -50 }),
    'not won, stays',
  ],
} satisfies Deeds;
