/*
 * Sorts the things onto the two calendar sheets, filling the squares row by row. The tempting way
 * differs in the ice cream alone, which goes to winter.
 */
import { drag, type Move } from '../../engine';

const SUMMER = ['fruitJuice', 'castle', 'slippers', 'sun', 'glasses', 'hat', 'iceCream'];
const WINTER = ['tree', 'gloves', 'snow', 'snowman', 'tea', 'iceSkates'];

/**
 * Item 6 lands at x -105, y -160, the first square of the third row. The names must match the
 * nodes of the scene.
 */
const sorted = (...months: readonly (readonly string[])[]): Move[] =>
  months.flatMap((items, month) =>
    items.map((item, index) =>
      drag(
        item,
        { on: `month${month}`, x: ((index % 3) - 1) * 105, y: 58 - Math.floor(index / 3) * 109 },
        0.25,
      ),
    ),
  );

export default {
  solve: sorted(SUMMER, WINTER),
  /** Ice cream is cold. */
  tempting: sorted(
    SUMMER.filter((item) => item !== 'iceCream'),
    [...WINTER, 'iceCream'],
  ),
};
