/*
 * Wins with the heart in the gap; the girl only tempts.
 */
import { drag } from '../../engine';

/**
 * The second drop is off centre but inside the gap, which reaches 105 by 100 from its middle.
 */
export default {
  solve: [drag('heart', 'gap')],
  also: [drag('heart', { on: 'gap', x: 80, y: -70 })],
  tempting: [drag('heart', 'girl')],
};
