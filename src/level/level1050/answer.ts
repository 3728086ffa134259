/*
 * Switches the shredder on, then feeds it the four photos; the tempting try forgets the switch.
 */
import { drag, tap, wait } from '../../engine';

/**
 * A photo's tweens take 0.3 + 0.3 + 2 seconds, so after 2.8 it is gone before the next is dragged.
 */
const feed = [0, 1, 2, 3].flatMap((index) => [drag(`photo${index}`, 'mouth'), wait(2.8)]);

export default {
  solve: [tap('off'), ...feed],
  tempting: [drag('photo0', 'mouth'), wait(1), drag('photo1', 'mouth')],
};
