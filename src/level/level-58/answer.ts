import { fairCuts } from '../../component/split-picture';
import { type Point, stroke, vec } from '../../engine';

const down = (x: number): [Point, Point] => [vec(x, 40), vec(x, -470)];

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
  solve: fairCuts([down(-150), down(62)]),
  also: [withKnife(-130, -150), withKnife(130, 62)],
  /** Parts of the same width. */
  tempting: [-87, 87].map((x) => stroke(down(x), 0.3)),
};
