import { type Move, provided, tap, wait } from '../../engine';

/** One ball after the other: each needs room to fall. */
const drop = (ball: string, count: number): Move[] =>
  Array.from({ length: count }, () => [tap(ball), wait(0.2)]).flat();

/** Balls stay in the jar. */
const largeFirst = provided(
  (level) =>
    level
      .find('balls')!
      .children.slice(0, 3)
      .every(({ width }) => width > 100),
  'Small balls lie below the large ones.',
);

export default {
  undecided: 'balls fall into the jar one by one',
  solve: [largeFirst, ...drop('large', 3), wait(1), ...drop('small', 20), wait(4)],
  tempting: [...drop('small', 20), wait(2), ...drop('large', 3), wait(4)],
};
