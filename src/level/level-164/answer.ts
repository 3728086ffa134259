import { drag, type Move } from '../../engine';
import { LENS } from '../../look';

/** Lays the lens over a gift. */
const lookInto = (gift: string): Move => drag('glass', { on: gift, x: -LENS.x * 0.8, y: -LENS.y * 0.8 }, 0.6);
const putAside = drag('glass', { x: 200, y: -500 });

export default {
  solve: [
    lookInto('gift0'),
    lookInto('gift1'),
    lookInto('gift2'),
    putAside,
    drag('gift0', 'child2'),
    drag('gift1', 'child0'),
    drag('gift2', 'child1'),
  ],
  /** The gifts come to the glass. */
  idle: [
    ...['gift0', 'gift1', 'gift2'].map((gift) =>
      drag(gift, { on: 'glass', x: LENS.x * 0.8, y: LENS.y * 0.8 }),
    ),
    putAside,
    drag('gift0', 'child2'),
    drag('gift1', 'child0'),
    drag('gift2', 'child1'),
  ],
  // By the colours of the paper, or rightly but without a look.
  tempting: [
    drag('gift0', 'child0'),
    drag('gift1', 'child1'),
    drag('gift2', 'child2'),
    drag('gift0', 'child2'),
    drag('gift1', 'child0'),
    drag('gift2', 'child1'),
  ],
};
