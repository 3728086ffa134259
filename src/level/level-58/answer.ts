import { onFairCuts } from '../../component/split-picture';
import { stroke, swipe } from '../../engine';

const down = (x: number) => swipe({ x, y: 40 }, { x: 0, y: -510 }, 0.3);

/** A knife is taken along, and drawn up through the chocolate. */
const withKnife = (knife: number, x: number) =>
  stroke(
    [
      { x: knife, y: -544 },
      { x, y: -480 },
      { x, y: 40 },
    ],
    0.8,
  );

export default {
  // Four squares each: the high column, and twice two low ones.
  solve: [onFairCuts, down(-150), down(62)],
  also: [withKnife(-130, -150), withKnife(130, 62)],
  /** Parts of the same width. */
  tempting: [down(-87), down(87)],
};
