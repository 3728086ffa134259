import { type Move, tap, wait } from '../../engine';

/** One ball after the other: each needs room to fall. */
const drop = (ball: string, count: number): Move[] =>
  Array.from({ length: count }, () => [tap(ball), wait(0.2)]).flat();

export default {
  undecided: 'balls fall into the jar one by one',
  solve: [...drop('large', 3), wait(1), ...drop('small', 20), wait(4)],
  tempting: [...drop('small', 20), wait(2), ...drop('large', 3), wait(4)],
};
