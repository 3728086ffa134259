/*
 * Draws the missing pieces, the painting with its gaps, the easel, the juice and the window with
 * its two views. PLACES is the shared table: gap takes a piece's drawing and its entry there and
 * paints its silhouette on the canvas, so the hole has the shape of the piece. The views and the
 * window frame are also matched in size and need to be changed together.
 */
import cookie from 'noto:cookie';
import orange from 'noto:tangerine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  silhouette,
  tap,
  tint,
} from '../../look';

const JUICE = '#ffa62b';

/** Where each piece belongs on the canvas, from its upper left corner, and how wide it is there. */
export const PLACES = {
  crate: { x: 120, y: 336, width: 170 },
  tap: { x: 240, y: 205, width: 130 },
  straw: { x: 312, y: 296, width: 90 },
  glass: { x: 278, y: 338, width: 110 },
  cookie: { x: 420, y: 352, width: 108 },
  orange: { x: 120, y: 214, width: 134 },
} as const;

/**
 * Taken from the keys of PLACES, so a name without an entry there doesn't compile in gap.
 */
export type PieceName = keyof typeof PLACES;

/**
 * The nails sit in the middle of the two posts: i % 2 picks x = 23 or 147, and half of i, rounded
 * down, picks y = 25 or 105.
 */
const crate = drawn(
  'crate',
  170,
  130,
  box(0, 4, 170, 126, shade(colours.wood), 10),
  row(3, (i) => box(6, 8 + i * 40, 158, 34, i % 2 ? '#c58a52' : '#d39a61', 6)),
  row(2, (i) => box(10 + i * 124, 4, 26, 122, '#e0ad75', 6)),
  row(4, (i) => circle(23 + (i % 2) * 124, 25 + Math.floor(i / 2) * 80, 4, shade(colours.wood))),
);

/**
 * The stripes climb 26 for each 6.6 to the right, almost the slope of the straw itself (128 to
 * 32), so they stay on it up to the bend.
 */
const straw = drawn(
  'straw',
  90,
  186,
  line('M24 174L56 46L82 34', colours.white, 15),
  row(5, (i) => line(`M${24 + i * 6.6} ${172 - i * 26}l6 2`, colours.red, 11)),
  line('M58 45L66 41M78 36L82 34', colours.red, 15),
);

/**
 * The fills are partly transparent, so what lies behind the glass shows through.
 */
const glass = drawn(
  'tumbler',
  110,
  126,
  shape('M4 4H106L94 114Q92 124 82 124H28Q18 124 16 114Z', 'rgba(200,232,248,.32)'),
  line('M4 5H106', 'rgba(255,255,255,.9)', 7),
  shape('M17 108H93L92 114Q91 124 82 124H28Q19 124 18 114Z', 'rgba(120,190,225,.35)'),
  line('M22 22L29 92', 'rgba(255,255,255,.85)', 8),
);

/**
 * The keys have to cover the names in PLACES, because gap looks up both with the same name. The
 * tap here is the drawing, called with its colour.
 */
export const pieces = { crate, tap: tap('#b3bcc6'), straw, glass, cookie, orange };

const GAP = '#e0c48e';
/**
 * Uses x and y as the middle of the silhouette and scales it to width.
 */
const gap = (name: PieceName): string => {
  const { x, y, width } = PLACES[name];
  return placed(silhouette(pieces[name], GAP), x, y, width);
};

/** The painting as it stands on the easel, with its gaps. */
export const canvas = drawn(
  'canvas',
  500,
  470,
  box(0, 8, 500, 462, 'rgba(0,0,0,.14)', 10),
  box(0, 0, 500, 462, '#fffaf0', 10),
  box(14, 14, 472, 434, '#fff0cc', 4),
  circle(250, 190, 230, 'rgba(255,214,120,.22)'),
  box(14, 394, 472, 54, '#7cc4b4'),
  box(14, 394, 472, 10, '#a5dccf'),
  gap('crate') + gap('orange') + gap('tap') + gap('straw') + gap('glass') + gap('cookie'),
);

/** Three legs and the ledge on which the canvas stands. */
export const easel = drawn(
  'easel',
  420,
  700,
  line('M210 20V560', shade(colours.wood), 20),
  line('M190 30L60 680M230 30L360 680', colours.wood, 22),
  box(14, 500, 392, 26, shade(colours.wood), 8),
  box(14, 496, 392, 20, colours.wood, 8),
);

/** What runs out of the tap, from its mouth down into the glass. */
export const juice = drawn(
  'juice',
  96,
  142,
  box(33, 0, 15, 120, tint(JUICE, 0.25), 7),
  shape('M6 62H90L84 128Q82 138 74 138H22Q14 138 12 128Z', JUICE),
  oval(48, 62, 42, 7, tint(JUICE, 0.45)),
  circle(64, 92, 5, tint(JUICE, 0.4)) +
    circle(30, 110, 4, tint(JUICE, 0.4)) +
    circle(58, 116, 3, tint(JUICE, 0.4)),
);

/**
 * The hill is painted last and hides whatever reaches below its edge, so stars or rays needn't be
 * cut off there. Its lower corners repeat the rounding of 8 of the sky.
 */
const view = (sky: string, hill: string, ...things: string[]) =>
  drawn(
    'view',
    196,
    216,
    box(0, 0, 196, 216, sky, 8),
    ...things,
    shape('M0 178Q50 148 104 174T196 168V208Q196 216 188 216H8Q0 216 0 208Z', hill),
  );

/** The view from the window: rays round the place of the sun. */
export const day = view(
  '#9fdcff',
  colours.grass,
  at(
    98,
    92,
    row(12, (i) => at(0, 0, shape('M-9 -76L0 -100L9 -76Z', '#fff0a6'), 1, i * 30)),
  ),
  circle(98, 92, 70, 'rgba(255,240,166,.55)'),
);
/**
 * The moon is a light circle with a second one in the colour of the sky set 12 to the right and 8
 * higher, which leaves a crescent. That second colour must stay equal to the sky's. The moon
 * stands at 98, 92, just where the day has its sun.
 */
export const night = view(
  '#35417c',
  '#3d6b5c',
  row(9, (i) =>
    circle(14 + scattered(i) * 168, 14 + scattered(i, 2) * 130, 2 + scattered(i, 3) * 3, '#ffe9a8'),
  ),
  circle(98, 92, 30, '#ffeebb') + circle(110, 84, 26, '#35417c'),
);

/**
 * The inner path is cut out as a hole by the evenodd rule, whichever way it is drawn. It runs from
 * 20 to 216 across and from 20 to 236 down, which is 196 by 216, exactly the size of a view.
 */
export const windowFrame = drawn(
  'window-frame',
  236,
  270,
  shape('M0 14Q0 0 14 0H222Q236 0 236 14V236H0ZM20 20V236H216V20Z', colours.white).replace(
    '<path',
    '<path fill-rule="evenodd"',
  ),
  box(0, 232, 236, 26, shade(colours.white), 8),
  box(0, 228, 236, 22, colours.white, 8),
);
