/*
 * Plays two ways of using the magnifying glass, one that wins and one that doesn't.
 */
import { drag, vec } from '../../engine';
import { LENS } from '../../look';
import type { Deeds } from '../deeds';

/**
 * Only a move of the glass can mark a gift as seen. Gifts dragged under it stay unknown and go
 * back, even when they are later brought to the right child.
 */
export default {
  'the glass is taken by its lens, first over a child': [
    ...['child1', 'gift0', 'gift1', 'gift2', vec(200, -500)].map((place) =>
      drag({ on: 'glass', x: LENS.x * 0.8, y: LENS.y * 0.8 }, place),
    ),
    ...['child2', 'child0', 'child1'].map((child, gift) => drag(`gift${gift}`, child)),
    'won',
  ],
  'the gifts are moved under the glass, and given away': [
    ...['gift0', 'gift1', 'gift2'].map((gift) =>
      drag(gift, { on: 'glass', x: LENS.x * 0.8, y: LENS.y * 0.8 }),
    ),
    drag('glass', vec(200, -500)),
    ...['child2', 'child0', 'child1'].map((child, gift) => drag(`gift${gift}`, child)),
    'not won',
  ],
} satisfies Deeds;
