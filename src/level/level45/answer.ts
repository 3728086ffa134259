/*
 * Packs four things, then the question; the tempting way stops at four.
 */
import { drag, wait } from '../../engine';

const things = [drag('guitar', 'box'), drag('cactus', 'box'), drag('teddy', 'box'), drag('lamp', 'box')];

export default {
  solve: [...things, drag('question', 'box')],
  tempting: [...things, wait(1)],
};
