import type { Picture, Point } from '../../engine';
import { at, circle, colours, drawn, line, row } from '../../look';

/** A string from a balloon to the hand that holds it, drawn round the hand. */
export const string = (from: Point, hand: Point): Picture => {
  const [width, height] = [Math.abs(from.x - hand.x) + 12, from.y - hand.y + 12];
  const isLeft = from.x < hand.x;
  const [top, bottom] = isLeft ? [6, width - 6] : [width - 6, 6];
  return drawn(
    'string',
    width,
    height,
    line(`M${top} 6Q${top} ${height * 0.5} ${bottom} ${height - 6}`, colours.white, 5),
  );
};

/** From the knot of all strings to both hands, drawn from the knot down. */
export const handles = (width: number, height: number): Picture =>
  drawn(
    'handles',
    width + 12,
    height + 12,
    line(`M6 ${height + 6}L${width / 2 + 6} 6L${width + 6} ${height + 6}`, colours.white, 6),
    circle(width / 2 + 6, 8, 8, colours.white),
  );

/** A balloon that is none any more. */
export const shreds: Picture = drawn(
  'shreds',
  200,
  200,
  row(8, (i) => at(100, 100, line('M0 -44V-76', i % 2 ? colours.yellow : colours.white, 13), 1, i * 45)),
);
