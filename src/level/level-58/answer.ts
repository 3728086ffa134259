import { swipe } from '../../engine';

const down = (x: number) => swipe({ x, y: 40 }, { x: 0, y: -510 }, 0.3);

export default {
  // Four squares each: the high column, and twice two low ones.
  solve: [down(-156), down(52)],
  /** Parts of the same width. */
  tempting: [down(-87), down(87)],
};
