import { randomOf } from '../src/engine';
import type { Manner, VideoCourse } from '../src/platform/doubles';

/** How videos go that are drawn by chance. */
export const courses: VideoCourse[] = [
  ...(['watched', 'watched', 'watched', 'watched', 'closed early', 'closed early'] as const),
  ...(['does not show', 'does not load', 'breaks off', 'never begins'] as const),
];

/**
 * A host with bad manners of all kinds at once. What nobody could tell apart doesn't happen: it says a thing again
 * within four seconds, and a video takes longer.
 */
export function drawManner(random: () => number): Manner {
  const upTo = (most: number) => Math.round(random() * most);
  const lasting = randomOf([8000, 15_000, 30_000]);
  const isBeginningTold = random() < 0.8;
  const reward = isBeginningTold && lasting > 8000 ? randomOf([0, 0, upTo(4000)]) : 0;
  const again = (most: number) => Math.min(upTo(most), 4000 - reward);
  return {
    loading: randomOf([0, 0, upTo(3000), upTo(9000)]),
    showing: randomOf([0, 0, upTo(1500), upTo(12_000)]),
    isBeginningTold,
    lasting,
    endings: randomOf([[0], [0], [upTo(3000)], [0, again(500)], [0, again(1000), again(4000)]]),
    reward,
    error: randomOf([null, null, null, -upTo(5000), upTo(3000)]),
    isAdReused: random() < 0.5,
  };
}
