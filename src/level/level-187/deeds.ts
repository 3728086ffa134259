/*
 * Tests that the smallest distance between the fingers is kept from doll to doll. On the second
 * doll they land 180 apart and part by a mere 8, which opens it because the first spread began
 * much closer.
 */
import { both, spread, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'two fingers that are far apart are laid on the second and the third doll': [
    spread('doll0', vec(0, 300)),
    ...[90, 80].flatMap((y, doll) => [
      wait(0.9),
      both([
        [
          { on: `doll${doll + 1}`, y },
          { on: `doll${doll + 1}`, y: y + 4 },
        ],
        [
          { on: `doll${doll + 1}`, y: -y },
          { on: `doll${doll + 1}`, y: -y - 4 },
        ],
      ]),
    ]),
    'won',
  ],
} satisfies Deeds;
