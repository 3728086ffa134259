import { stroke, tap, wait } from '../../engine';
import { apples } from './apples';

/** Row by row, to and fro. */
const snake = stroke(
  apples.map((_, index) => {
    const row = Math.floor(index / 5);
    return apples[row % 2 ? row * 5 + 4 - (index % 5) : index];
  }),
  3,
);

export default {
  solve: [tap('ladybird'), wait(0.4), snake, tap('confirm')],
  tempting: [snake, tap('confirm')],
};
