/*
 * Two steps to the right lead from hair 0 over 3 to 2, the right one. The second tap on confirm
 * must fall into the reading pause, or it would judge the eyes at 0, a wrong choice.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the right hair is confirmed by a double tap': [
    tap('right'),
    wait(0.6),
    tap('right'),
    wait(0.6),
    tap('confirm', 2),
    'no cross',
  ],
} satisfies Deeds;
