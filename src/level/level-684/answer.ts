/*
 * Solves the apple level by tapping the ladybird before one stroke through all thirty; the
 * tempting try leaves that tap out.
 */
import { provided, stroke, tap, wait } from '../../engine';
import { apples } from './apples';
import { Level_684 } from './level';

/** Row by row, to and fro. */
const snake = stroke(
  apples.map((_, index) => {
    const row = Math.floor(index / 5);
    // Odd rows run backwards: index 5 gives apple 9, index 9 gives apple 5.
    return apples[row % 2 ? row * 5 + 4 - (index % 5) : index];
  }),
  3,
);

/** The stroke only grows. */
const fromTheFirst = provided(
  (level) => level.get(Level_684).alreadyConnected.length === 0,
  'A stroke stays.',
);

export default {
  solve: [fromTheFirst, tap('ladybird'), wait(0.4), snake, tap('confirm')],
  tempting: [snake, tap('confirm')],
};
