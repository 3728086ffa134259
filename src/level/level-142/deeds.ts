/*
 * Checks that a slanting push, to the right and up at once, doesn't win.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * Only 87 of the 200 upwards are free, so the phone goes just 87 to the right, too, and stops at
 * -43, short of the face.
 */
export default {
  'the phone is pushed up against its end and on to him': [
    drag({ on: 'handset', x: 20, y: 205 }, { on: 'handset', x: 220, y: 405 }),
    'not won',
  ],
} satisfies Deeds;
