/*
 * Drops a second tick into a cell that already has one; it must simply stay there.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a tick is let go in a full cell': [
    drag(vec(-285, -350), '2'),
    wait(0.4),
    drag(vec(-171, -350), { on: '2', x: 20 }),
    'stays, no cross',
  ],
} satisfies Deeds;
