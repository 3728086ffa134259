import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('runner', { x: 320, y: -330 })],
  /** Two bulls can be dodged, not the third. */
  tempting: [wait(3), tap('left'), wait(4.5), tap('right', 2), wait(6)],
};
