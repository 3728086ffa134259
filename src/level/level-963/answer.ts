/*
 * Opens the zipper twice; the wait of 1 outlasts the 0.6 s before it closes. The tempting drag
 * goes upwards, where the top stop holds it.
 */
import { drag, wait } from '../../engine';

const open = drag('pull', { on: 'pull', y: -420 }, 0.8);

export default {
  isEndless: true,
  solve: [open, wait(1), open],
  tempting: [drag('pull', { on: 'pull', y: 100 })],
};
