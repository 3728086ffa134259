/*
 * Empties one pocket or the other; the 0.7 seconds outlast the 0.5 of an item's flight, during
 * which Level_210 ignores taps.
 */
import { type Move, tap, wait } from '../../engine';

const empty = (pocket: string): Move[] => [1, 2, 3, 4].flatMap(() => [tap(pocket), wait(0.7)]);

export default {
  solve: empty('pocket0'),
  tempting: empty('pocket1'),
  idleOnHim: [tap({ on: 'first', y: 90 }), wait(0.7), tap({ on: 'first', y: 90 })],
};
