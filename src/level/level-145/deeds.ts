/*
 * Taps one spot six times, a second apart, and expects no cross.
 */
import { tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a signpost is tapped while the cards come': [
    ...Array.from({ length: 6 }, () => [tap(vec(-186, 44)), wait(1)]).flat(),
    'no cross',
  ],
} satisfies Deeds;
