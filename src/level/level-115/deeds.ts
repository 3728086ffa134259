/*
 * Taps a piece, then a basket, four times over, with a pause after each tap.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'pieces and baskets are tapped by turns': [
    ...['fen1', 'box3', 'fen3', 'box3', 'fen2', 'box3', 'lan3', 'box1'].flatMap((name) => [
      tap({ on: name, y: name.startsWith('box') ? -30 : 0 }),
      wait(0.3),
    ]),
    'not won',
  ],
} satisfies Deeds;
