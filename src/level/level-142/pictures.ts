/*
 * Draws what the phone level shows: the sleeper's dream, the phone's face sign, its scanning light
 * and open screen, the bed, the arm and the things about the room. All of it is built once, when
 * the module loads, and the prefab places it. Many things are drawn twice, first in a darker shade
 * and a little lower, which gives them their thickness; whoever changes such an outline has to
 * change both.
 */
import clapper from 'noto:clapper-board';
import lollipop from 'noto:lollipop';
import ball from 'noto:soccer-ball';
import game from 'noto:video-game';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  features,
  inside,
  line,
  oval,
  PHONE_SCREEN,
  placed,
  row,
  scattered,
  shade,
  shape,
  smiley,
  tint,
} from '../../look';

const INK = '#422b0d';

/** He snores, and then he dreams of something nice. */
export const dreaming = smiley('dreaming', features.asleep, line('M44 84Q64 104 84 84', INK, 6.5));

/** What the phone looks for: a face in a frame. */
const LIGHT = '#9fe8ff';
/**
 * One path with four separate angles, one for each corner of a square. They keep 4 from the
 * border, and `arm` is the distance from the border at which they end. It has to be more than 14,
 * where the rounding stops, or the lines would run backwards.
 */
const corners = (size: number, arm: number): string => {
  const far = size - 4;
  return `M4 ${arm}V14Q4 4 14 4H${arm}M${size - arm} 4H${far - 10}Q${far} 4 ${far} 14V${arm}M${far} ${size - arm}V${far - 10}Q${far} ${far} ${far - 10} ${far}H${size - arm}M${arm} ${far}H14Q4 ${far} 4 ${far - 10}V${size - arm}`;
};
/**
 * With 80 and 24 the upper angles run from 4 to 24 and from 56 to 76, which leaves a gap of 32
 * between them.
 */
export const faceSign = drawn(
  'face-sign',
  80,
  80,
  line(corners(80, 24), LIGHT, 7),
  line('M28 30V36M52 30V36M27 51Q40 62 53 51', LIGHT, 6.5),
);

/** The look of the phone at a face. */
export const scan = drawn(
  'scan',
  280,
  280,
  `<radialGradient id="scan"><stop offset="0" stop-color="${LIGHT}" stop-opacity=".75"/><stop offset="1" stop-color="${LIGHT}" stop-opacity="0"/></radialGradient>`,
  circle(140, 140, 140, 'url(#scan)'),
  line(corners(280, 66), '#ffffff', 12),
);

/** The open phone: everything that one would want of it. */
const { width, height } = PHONE_SCREEN;
/**
 * Their order is their place: the first two above, the last two below, from left to right.
 */
const apps = [lollipop, game, clapper, ball];
/**
 * It has the size of the phone's screen, so at full scale it covers the lock screen.
 */
export const opened = drawn(
  'opened',
  width,
  height,
  inside(
    'opened',
    box(0, 0, width, height, '#ffffff', 38),
    box(0, 0, width, height, '#ffc9dc') + circle(width / 2, 630, 300, '#ff9dbd'),
  ),
  row(4, (i) => {
    // Column and row of the tile: i = 3 gives x 78 + 132 = 210 and y 226 + 142 = 368.
    const [x, y] = [78 + (i % 2) * 132, 226 + Math.floor(i / 2) * 142];
    return box(x - 54, y - 54, 108, 108, colours.white, 28) + placed(apps[i], x, y, 82);
  }),
  box(94, 524, 100, 8, 'rgba(255,255,255,.8)', 4),
);

// ---- The bed, seen from its foot -----------------------------------------------------------------------

const WOOD = '#8d6a72';
/**
 * The pillow is one outline drawn twice, the bluish one 10 lower as its shadow.
 */
export const bedHead = drawn(
  'bed-head',
  420,
  420,
  box(0, 30, 420, 390, shade(WOOD), 46),
  box(0, 16, 420, 390, WOOD, 46),
  box(28, 44, 364, 200, tint(WOOD, 0.14), 30),
  shape(
    'M44 170Q46 112 120 122Q210 104 300 122Q374 112 376 170Q392 250 366 300H54Q28 250 44 170Z',
    '#cfd6f2',
  ),
  shape('M44 160Q46 102 120 112Q210 94 300 112Q374 102 376 160Q392 240 366 284H54Q28 240 44 160Z', '#f3f5ff'),
);

const BLANKET = '#5f8fd6';
/**
 * The pale sheet at the end follows the blanket's upper edge point for point. If one of them
 * changes, the other has to, or the blanket shows above the sheet.
 */
export const blanket = drawn(
  'blanket',
  440,
  520,
  shape('M26 60Q40 6 110 18Q220 -14 330 18Q400 6 414 60L436 500Q220 530 4 500Z', BLANKET),
  row(14, (i) => {
    // Steps of 83, wrapped at 350, give each of the 14 stars a height of its own: the sixth is at
    // 120 + 415 - 350 = 185.
    const [x, y] = [60 + scattered(i, 3) * 320, 120 + ((i * 83) % 350)];
    // Four points reach out 15 from the middle, with the notches between them at 5.
    return shape(
      `M${x} ${y - 15}L${x + 5} ${y - 5}L${x + 15} ${y}L${x + 5} ${y + 5}L${x} ${y + 15}L${x - 5} ${y + 5}L${x - 15} ${y}L${x - 5} ${y - 5}Z`,
      '#ffe08a',
    );
  }),
  line('M150 130Q138 290 150 480M296 130Q310 290 298 480', shade(BLANKET), 7),
  shape('M26 60Q40 6 110 18Q220 -14 330 18Q400 6 414 60L417 104Q220 64 23 104Z', '#dfe8ff'),
);

/** A sleeve that can be as long as it has to, and what comes out of it. */
export const sleeve = drawn(
  'sleeve',
  40,
  76,
  box(0, 0, 40, 76, shade(colours.orange)),
  box(0, 0, 40, 62, colours.orange),
  box(0, 8, 40, 8, tint(colours.orange, 0.35)),
);
export const thumb = drawn(
  'thumb',
  92,
  66,
  shape('M0 8Q20 0 40 10L76 18Q92 24 88 38Q82 50 64 46L44 44Q30 66 0 62Z', shade(colours.skin)),
  shape('M0 4Q20 -4 40 6L76 14Q92 20 88 33Q82 44 64 40L42 38Q28 58 0 56Z', colours.skin),
);

/**
 * The time isn't part of the picture: the prefab lays a label over the dark glass. The glass has
 * its middle at 43 of 104, a little above the picture's own, and so the label sits a little
 * higher, too.
 */
export const digitalClock = drawn(
  'digital-clock',
  220,
  104,
  box(22, 88, 34, 16, '#2b2438', 6),
  box(164, 88, 34, 16, '#2b2438', 6),
  box(0, 0, 220, 94, '#e8635c', 26),
  box(0, 0, 220, 86, '#f58a80', 26),
  box(14, 12, 192, 62, '#2b2438', 14),
);

/**
 * It is drawn about its own middle, so that it can be turned there before it is put in its place.
 */
const slipper = (x: number, degrees: number): string =>
  at(
    x,
    50,
    oval(0, 6, 30, 44, shade(colours.plum)) +
      oval(0, 0, 30, 44, '#b0668c') +
      shape('M-30 -4Q0 -22 30 -4Q34 -46 0 -46Q-34 -46 -30 -4Z', colours.plum) +
      circle(0, -28, 9, '#ffe08a'),
    1,
    degrees,
  );
/** His, beside the bed. */
export const slippers = drawn('slippers', 160, 110, slipper(40, -12), slipper(116, 8));

/**
 * The three marks climb to the right as one picture, so the clip moves and fades them together.
 */
export const snore = drawn(
  'snore',
  96,
  84,
  line('M6 50H32L8 78H34', '#e3e6ff', 7),
  line('M38 24H68L40 56H70', '#e3e6ff', 8),
  line('M74 6H92L75 24H93', '#e3e6ff', 6),
);
