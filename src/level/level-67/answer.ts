/*
 * Scripts the moves that sort six things into two lockers, and the same sorting with the lockers
 * swapped.
 */
import { drag, type Move } from '../../engine';

/**
 * The place in the list picks the spot: the second thing of locker0 lands at x 62 + 18 = 80, y 76.
 * A fourth thing shares the third one's spot.
 */
const sorted = (...lockers: readonly (readonly string[])[]): Move[] =>
  lockers.flatMap((items, locker) =>
    items.map((item, index) =>
      drag(
        item,
        { on: `locker${locker}`, x: (index === 1 ? 62 : -62) + (locker ? -18 : 18), y: index < 2 ? 76 : -76 },
        0.3,
      ),
    ),
  );

const SOCCER = ['imgFootball', 'imgCard', 'imgFlag'];
const GRIDIRON = ['imgClothes', 'imgHelmet', 'imgRugby'];

export default {
  solve: sorted(SOCCER, GRIDIRON),
  /** Each kind on a heap. */
  also: [
    ...SOCCER.map((item) => drag(item, 'locker1', 0.3)),
    ...GRIDIRON.map((item) => drag(item, 'locker0', 0.3)),
  ],
  /** What is worn, and the rest. */
  tempting: sorted(['imgClothes', 'imgHelmet'], ['imgFootball', 'imgRugby', 'imgCard', 'imgFlag']),
};
