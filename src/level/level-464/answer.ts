/*
 * The first two lists hide him first; the wait outlasts the leaf's 0.3-second glide.
 */
import { drag, wait } from '../../engine';

const hidden = [drag('leaf', 'behind'), wait(0.6)];

export default {
  solve: [...hidden, drag('meat', 'behind')],
  tempting: [...hidden, drag('leaf', 'meat')],
  wrongInTheOpen: [drag('meat', 'caveman')],
};
