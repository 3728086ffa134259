/*
 * In the second deed the centre lands 120 left of the middle, just outside the 230 wide place,
 * though the finger is inside.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a computer is let go in the wrong place': [drag('computers/2', 'place1'), 'stays, no cross'],
  'a computer hangs beside its place, the finger is in it': [
    drag({ on: 'computers/0', x: 80 }, { on: 'place0', x: -40 }),
    'stays',
  ],
} satisfies Deeds;
