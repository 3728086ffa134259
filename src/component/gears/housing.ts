/*
 * Draws a machine's box as two pictures, one open and one under its lid. Both begin with the same
 * shell and lay a panel and the bolts on it, so that one can take the other's place without a
 * shift. The lid's ribs and lamp are placed from the width and height.
 */
import type { Picture } from '../../engine';
import { box, circle, colours, drawn, row, shade, tint } from '../../look';

/**
 * Both the panel's inset and the bolts' places are measured from this, so they shift together.
 */
const EDGE = 22;

const bolts = (width: number, height: number): string =>
  row(4, (i) => {
    // The index picks the corner: odd ones take the far x, the last two the far y. At 400 by 300
    // that gives (38, 38), (362, 38), (38, 262) and (362, 262).
    const [x, y] = [i % 2 ? width - EDGE - 16 : EDGE + 16, i < 2 ? EDGE + 16 : height - EDGE - 16];
    return (
      circle(x, y + 2, 9, 'rgba(0,0,0,.25)') +
      circle(x, y, 8, colours.grey) +
      circle(x - 2, y - 2, 3, colours.white)
    );
  });

/**
 * The darker box lies 10 further along y and sticks out by that much, which is why both pictures
 * are 10 higher than the machine.
 */
const shell = (width: number, height: number, colour: string): string =>
  box(0, 10, width, height, shade(shade(colour)), 40) +
  box(0, 0, width, height, colour, 40) +
  box(34, 7, width - 68, 8, tint(colour, 0.4), 4);

/** The inside of a machine: a dark plate in its shell, on which gears turn. */
export const housing = (width: number, height: number, colour: string): Picture =>
  drawn(
    'housing',
    width,
    height + 10,
    shell(width, height, colour),
    box(EDGE, EDGE, width - 2 * EDGE, height - 2 * EDGE, shade(colour), 26),
    box(EDGE, EDGE + 7, width - 2 * EDGE, height - 2 * EDGE - 7, '#f3ead9', 24),
    bolts(width, height),
  );

/** The same machine with its lid on, at work. */
export const closedHousing = (width: number, height: number, colour: string): Picture =>
  drawn(
    'closed-housing',
    width,
    height + 10,
    shell(width, height, colour),
    box(EDGE, EDGE, width - 2 * EDGE, height - 2 * EDGE, tint(colour, 0.18), 24),
    bolts(width, height),
    row(5, (i) => box(width * 0.3, height * 0.3 + i * height * 0.1, width * 0.4, 12, shade(colour), 6)),
    circle(width - EDGE - 60, height / 2, 21, shade(colour)),
    circle(width - EDGE - 60, height / 2, 15, colours.fresh),
    circle(width - EDGE - 65, height / 2 - 5, 5, colours.white),
  );
