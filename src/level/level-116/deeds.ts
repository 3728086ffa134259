/*
 * Five pairs of taps, a piece and then a basket, with a short wait after each; no win is expected.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'pieces and baskets are tapped by turns': [
    ...['lan1', 'box4', 'lan3', 'box4', 'fen3', 'box1', 'lv1', 'box3', 'lan2', 'box4'].flatMap((name) => [
      tap({ on: name, y: name.startsWith('box') ? -30 : 0 }),
      wait(0.3),
    ]),
    'not won',
  ],
} satisfies Deeds;
