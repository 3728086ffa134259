import dogPicture from 'noto:dog';
import kitePicture from 'noto:kite';
import glad from 'noto:slightly-smiling-face';
import thrilled from 'noto:star-struck';
import windPicture from 'noto:wind-face';
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  faded,
  flattened,
  girl,
  greyed,
  line,
  placed,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

/** The drawing, which fills its board. */
export const SHEET = { width: 680, height: 500 };
/** The side of a window. */
const WINDOW = 176;
const EDGE = 13;

/** Where the parts belong, from the drawing's upper left corner. */
export const PARTS = {
  kite: { x: 128, y: 108, shows: kitePicture },
  dog: { x: 556, y: 372, shows: dogPicture },
  wind: { x: 560, y: 112, shows: windPicture },
} as const;

export type PartName = keyof typeof PARTS;

const CHALK = '#eef3ec';

/** She will fly. */
const walker = (face: Picture) =>
  flattened(
    'walker',
    340,
    420,
    girl('girl', { face, arms: 'out', shirt: colours.red, skirt: colours.yellow, shadow: false }, { y: 70 }),
  );

const clouds = (colour: string) =>
  row(3, (i) =>
    at(
      [250, 420, 60][i],
      [70, 190, 250][i],
      shape(
        'M-44 16Q-66 14 -60 -6Q-52 -22 -36 -16Q-26 -42 0 -34Q18 -46 32 -22Q58 -24 58 0Q58 16 40 16Z',
        colour,
      ),
      [0.7, 0.55, 0.8][i],
    ),
  );

/** What was drawn before the bell rang: a girl with two strings that end in the air. */
export const sketch = drawn(
  'sketch',
  SHEET.width,
  SHEET.height,
  box(0, 0, SHEET.width, SHEET.height, '#3f7f68', 6),
  shape(`M120 ${SHEET.height}L300 0H400L220 ${SHEET.height}Z`, tint('#3f7f68', 0.06)),
  faded(0.35, clouds(CHALK)),
  line('M20 458Q180 446 340 456T660 452', CHALK, 7),
  row(9, (i) => line(`M${50 + i * 74} 456l-8 -16m8 16l8 -18`, CHALK, 5)),
  line('M226 234Q168 214 158 150', CHALK, 5),
  line('M446 238Q492 262 512 330', CHALK, 5),
  row(3, (i) => line(`M${470 - i * 16} ${88 + i * 26}q-26 -14 -50 0t-44 -2`, CHALK, 6)),
  faded(0.92, placed(greyed(walker(glad)), 336, 296, 350)),
);

/** A part as it is seen through its window: in colours, on its own piece of sky or grass. */
export const seen = (name: PartName): Picture => {
  const ground = name === 'dog' ? box(0, WINDOW * 0.72, WINDOW, WINDOW, colours.grass) : '';
  return drawn(
    `seen-${name}`,
    WINDOW,
    WINDOW,
    box(0, 0, WINDOW, WINDOW, '#a9e0ff'),
    ground,
    placed(PARTS[name].shows, WINDOW / 2, WINDOW / 2, WINDOW - 2 * EDGE - 14),
  );
};

export const found = (name: PartName): Picture =>
  drawn(
    `found-${name}`,
    WINDOW,
    WINDOW,
    placed(PARTS[name].shows, WINDOW / 2, WINDOW / 2, WINDOW - 2 * EDGE - 14),
  );

/** A pane through which nothing is to be seen as yet, and its frame. */
export const pane = drawn(
  'pane',
  WINDOW,
  WINDOW,
  box(0, 0, WINDOW, WINDOW, 'rgba(255,255,255,.3)', 6),
  shape(`M34 ${WINDOW - 30}L104 30H134L64 ${WINDOW - 30}Z`, 'rgba(255,255,255,.35)'),
);
const ring = (inset: number, colour: string, thickness: number) =>
  `<rect x="${inset}" y="${inset}" width="${WINDOW - 2 * inset}" height="${WINDOW - 2 * inset}" rx="3" fill="none" stroke="${colour}" stroke-width="${thickness}"/>`;
export const frame = drawn(
  'frame',
  WINDOW,
  WINDOW,
  ring(EDGE / 2, shade(colours.go), EDGE),
  ring(EDGE / 2 - 1, colours.go, EDGE - 4),
);

/** Here the drawing isn't finished. */
export const chalkSquare = drawn(
  'chalk-square',
  WINDOW,
  WINDOW,
  `<rect x="10" y="10" width="${WINDOW - 20}" height="${WINDOW - 20}" rx="8" fill="none" stroke="${CHALK}" stroke-width="6" stroke-dasharray="20 14" stroke-linecap="round"/>`,
);

/** How it went on. */
export const ending = drawn(
  'ending',
  SHEET.width,
  SHEET.height,
  box(0, 0, SHEET.width, SHEET.height, '#62bdf0', 6),
  clouds(colours.white),
  shape('M0 446Q160 410 340 440T680 430V500H0Z', colours.grass),
  row(14, (i) => circle(20 + i * 50, 468 + scattered(i) * 20, 5, i % 2 ? colours.yellow : colours.white)),
  line('M150 124Q232 156 274 135', colours.white, 5),
  line('M444 212Q480 270 470 326', colours.red, 6),
  placed(kitePicture, 110, 96, 150, -14),
  at(340, 224, placed(walker(thrilled), 0, 0, 310), 1, 24),
  placed(dogPicture, 480, 376, 128, 30),
  at(605, 140, placed(windPicture, 0, 0, 150), '-1 1'),
);
