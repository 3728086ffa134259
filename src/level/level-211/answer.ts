import { drag, tap, vec, wait } from '../../engine';

export default {
  solve: [drag('runner', vec(320, -330))],
  /** Two bulls can be dodged, not the third, and no button leads off the road. */
  tempting: [wait(3), tap('left'), wait(4.5), tap('right', 2), wait(5), tap('right', 2), wait(2)],
  temptingOnTheKerb: [drag('runner', vec(235, -356))],
};
