/*
 * Solves the jigsaw with the cushion slid right or left, and tries the stray piece in the third
 * slot as the tempting mistake.
 */
import { drag, wait } from '../../engine';

/**
 * A wait of 0.4 outlasts the 0.3 a piece takes to glide into its slot.
 */
export default {
  solve: [
    drag('piece1', 'slot0'),
    wait(0.4),
    drag('piece2', 'slot1'),
    wait(0.4),
    drag('cushion', { on: 'cushion', x: 115 }),
    drag('found', 'slot2'),
  ],
  also: [
    drag('piece1', 'slot0'),
    wait(0.4),
    drag('piece2', 'slot1'),
    wait(0.4),
    drag('cushion', { on: 'cushion', x: -115 }),
    drag({ on: 'found', x: 30 }, 'slot2'),
  ],
  tempting: [drag('piece1', 'slot0'), wait(0.4), drag('piece2', 'slot1'), wait(0.4), drag('stray', 'slot2')],
};
