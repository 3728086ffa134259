import { drag, type Move } from '../../engine';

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

export default {
  solve: sorted(['imgFootball', 'imgCard', 'imgFlag'], ['imgClothes', 'imgHelmet', 'imgRugby']),
  /** What is worn, and the rest. */
  tempting: sorted(['imgClothes', 'imgHelmet'], ['imgFootball', 'imgRugby', 'imgCard', 'imgFlag']),
};
