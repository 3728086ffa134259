/*
 * A tap just 0.2 s after the start must already lose the level.
 */
import { tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a finger taps 0.2 s after the start': [tap('start'), wait(0.2), tap(vec(0, 100)), wait(6), 'lost'],
} satisfies Deeds;
