/*
 * Lists moves that must not win the level or shift the puff for good, each ending with the
 * expected outcome.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * The strokes cover four boxes in rows 18 apart, from the top down. A height of 345 gives 19 rows,
 * since 345 / 18 is rounded down; in the first box they run from y 50 to -274.
 */
export default {
  'bare fingers stroke her face, each from left to right, far from the tools': [
    ...[
      [-170, -290, 340, 345],
      [-130, -125, 260, 115],
      [-154, -199, 308, 86],
      [-62, -243, 124, 70],
    ].flatMap(([x, y, width, height]) => [
      wait(1.2),
      ...Array.from({ length: Math.floor(height / 18) }, (_, row) =>
        drag(vec(x + 2, y + height - 5 - 18 * row), vec(x + width, y + height - 5 - 18 * row), 0.3),
      ),
    ]),
    'not won',
  ],
  'the puff is let go high up': [wait(0.3), drag({ on: 'puff' }, vec(0, 290)), 'stays'],
  'the puff is let go before the list of steps': [drag('puff', 'steps'), 'stays'],
} satisfies Deeds;
