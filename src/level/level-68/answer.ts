/*
 * Sorts the picnic by cheese to solve it, and by taste for the tempting try. Things are laid in
 * pairs, two above and the rest below, so a fifth lands on the third.
 */
import { drag, type Move } from '../../engine';

const sorted = (...blankets: readonly (readonly string[])[]): Move[] =>
  blankets.flatMap((items, blanket) =>
    items.map((item, index) =>
      drag(item, { on: `blanket${blanket}`, x: index % 2 ? 76 : -76, y: index < 2 ? 76 : -76 }, 0.3),
    ),
  );

export default {
  solve: sorted(
    ['pizza', 'moxigejuan', 'sanmingzhi', 'hanbao'],
    ['shutiao', 'baomihua', 'cake', 'tiantianquan'],
  ),
  /** Sweet and savoury. */
  tempting: sorted(
    ['cake', 'tiantianquan', 'baomihua'],
    ['pizza', 'moxigejuan', 'sanmingzhi', 'hanbao', 'shutiao'],
  ),
};
