import type { Picture } from '../../engine';
import { box, circle, colours, drawn, shade, shape, tint } from '../../look';

/** The phone's screen, and the bar with the name on top of it. */
export const SCREEN = { width: 714, height: 926, top: 322, bar: 78 };

const PAPER = '#eef2f6';

export const phone: Picture = drawn(
  'phone',
  SCREEN.width,
  SCREEN.height,
  box(0, 0, SCREEN.width, SCREEN.height, colours.steel, 44),
  box(10, 10, SCREEN.width - 20, SCREEN.height - 20, PAPER, 34),
  `<path d="M10 ${SCREEN.bar}V44Q10 10 44 10H${SCREEN.width - 44}Q${SCREEN.width - 10} 10 ${SCREEN.width - 10} 44V${SCREEN.bar}Z" fill="${colours.white}"/>`,
  box(10, SCREEN.bar, SCREEN.width - 20, 3, '#d5dde5'),
  // Where one would write, if the lines weren't ready.
  box(30, SCREEN.height - 96, SCREEN.width - 136, 66, colours.white, 33),
  circle(SCREEN.width - 66, SCREEN.height - 63, 33, colours.blue),
  shape(`M${SCREEN.width - 80} ${SCREEN.height - 80}l34 17l-34 17l7 -17z`, colours.white),
);

/** A bubble: white on the left (-1), green on the player's side (1). */
export function balloon(width: number, height: number, side: number): Picture {
  const colour = side < 0 ? colours.white : '#a5e887';
  return drawn(
    'balloon',
    width,
    height,
    box(0, 0, width, height, shade(colour), 22),
    box(0, 0, width, height - 4, colour, 21),
  );
}

/** An option's ground: the truth, a lie, or neither. */
export const optionPictures: readonly Picture[] = [colours.green, colours.go, colours.blue].map((colour) =>
  drawn(
    'option',
    670,
    104,
    box(0, 6, 670, 98, shade(colour), 30),
    box(0, 0, 670, 98, colour, 30),
    box(18, 7, 634, 16, tint(colour, 0.22), 8),
  ),
);

/** The ground of a banner, in white: it takes on its colour. */
export const bannerPicture: Picture = drawn(
  'banner',
  750,
  190,
  box(0, 0, 750, 190, colours.white),
  box(0, 12, 750, 5, 'rgba(60,40,20,.14)'),
  box(0, 173, 750, 5, 'rgba(60,40,20,.14)'),
);

export const dot: Picture = drawn('dot', 10, 10, circle(5, 5, 5, colours.ink));
