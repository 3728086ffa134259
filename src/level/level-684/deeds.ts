/*
 * Tries strokes that differ from the solution: another route, a loop, a blind alley and a second
 * start.
 */
import { drag, stroke, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * Only the turns are listed; the apples between them lie on the straight lines.
 */
const throughAll = stroke(
  [0, 4, 9, 5, 10, 14, 19, 15, 20, 24, 29, 25].map((apple) => `apple${apple}`),
  4,
);

/**
 * The loop leaves out apple 5. Its places are worked out anew, with columns 125 apart and the top
 * row at 240, close to those in apples.
 */
export default {
  'one stroke goes through all': [tap('ladybird'), wait(0.4), throughAll, tap('confirm'), 'won'],
  'the stroke comes back onto its first apple, and one is left out': [
    tap('ladybird'),
    wait(0.4),
    stroke(
      [1, 4, 9, 7, 12, 14, 19, 16, 21, 24, 29, 25, 10, 11, 1, 0].map((apple) =>
        vec(((apple % 5) - 2) * 125, 240 - Math.floor(apple / 5) * 112),
      ),
      5,
    ),
    tap('confirm'),
    'won',
  ],
  'the stroke goes into a blind alley and comes back': [
    tap('ladybird'),
    wait(0.4),
    stroke(
      [0, 1, 6, 1, 4, 9, 5, 10, 14, 19, 15, 20, 24, 29, 25].map((apple) => `apple${apple}`),
      4,
    ),
    tap('confirm'),
    'not won, lost',
  ],
  'a second stroke, elsewhere, goes through all': [
    tap('ladybird'),
    wait(0.4),
    drag('apple26', 'apple27'),
    throughAll,
    tap('confirm'),
    'not won',
  ],
} satisfies Deeds;
