/*
 * Draws the big wheel in its two states and the legs behind it. Spokes, lamps and seats are all
 * set out from the same middle and rim, so the seats land on the ends of the spokes.
 */
import type { Picture } from '../../engine';
import { at, circle, colours, drawn, line, placed, row, shade, shape } from '../../look';

/**
 * Just enough room: the lowest seat ends at 165 + 118 + 42 = 325.
 */
const SIZE = 330;
const MIDDLE = SIZE / 2;
/** From the middle to the passengers. */
const RIM = 118;
/**
 * One colour for each seat. A seventh face would find none, and the spokes are six as well.
 */
const SEATS = [colours.red, colours.cool, colours.yellow, colours.fresh, colours.pink, colours.purple];

/** A big wheel with a passenger in each seat; its lamps are lit when it runs. */
export const bigWheel = (name: string, faces: readonly Picture[], isLit: boolean): Picture => {
  const [steel, lamp] = isLit ? ['#fff1b8', '#ffd25e'] : ['#8d97b8', '#6d7699'];
  return drawn(
    name,
    SIZE,
    SIZE,
    `<circle cx="${MIDDLE}" cy="${MIDDLE}" r="${RIM}" fill="none" stroke="${steel}" stroke-width="9"/>`,
    `<circle cx="${MIDDLE}" cy="${MIDDLE}" r="62" fill="none" stroke="${steel}" stroke-width="6"/>`,
    row(6, (i) => at(MIDDLE, MIDDLE, line(`M0 0V${-RIM}`, steel, 7), 1, i * 60)),
    row(24, (i) => at(MIDDLE, MIDDLE, circle(0, -RIM, i % 4 ? 6 : 0, lamp), 1, i * 15)),
    ...faces.map((face, i) => {
      // Clockwise from the top, 60 degrees a seat. Seat 1 comes to about (267, 106). The place is
      // computed instead of turning the drawing, which would tilt the passengers.
      const angle = (i * Math.PI) / 3;
      const [x, y] = [MIDDLE + RIM * Math.sin(angle), MIDDLE - RIM * Math.cos(angle)];
      const seat = shape('M-42 2H42Q42 42 0 42T-42 2Z', SEATS[i]) + line('M-40 4H40', shade(SEATS[i]), 6);
      // The seat is drawn over the face, so the passenger sits in it.
      return placed(face, x, y - 8, 68) + at(x, y, seat);
    }),
    circle(MIDDLE, MIDDLE, 20, colours.go),
    circle(MIDDLE, MIDDLE, 9, '#ffffff'),
  );
};

/** What the wheel hangs on. */
export const legs = drawn('legs', 260, 190, line('M130 14L30 180M130 14L230 180M70 116H190', '#5a6391', 15));
