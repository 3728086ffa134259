/*
 * Draws the still pictures of the frog scene from coloured shapes: a pond as backdrop, and the
 * seat, frog, tongue and fly as separate pieces. Small helpers build the repeated parts as strings
 * around given coordinates. Within a picture, later shapes cover earlier ones, so the order of the
 * arguments matters.
 */
import {
  at,
  backdrop,
  box,
  circle,
  colours,
  drawn,
  line,
  mirrored,
  oval,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const WATER = '#7fd0c4';
const SKIN = '#7cc653';

/**
 * The leaf is drawn around its own middle, 100 to either side, and only then placed and scaled.
 */
const pad = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    oval(0, 9, 100, 32, 'rgba(20,70,80,.2)') +
      shape(
        'M0 0L60 -26C90 -18 100 -8 100 2C100 20 56 32 0 32S-100 20 -100 2S-56 -32 0 -32C14 -32 28 -31 40 -29Z',
        '#5aa95a',
      ) +
      line('M0 0L-70 -10M0 0L-40 20M0 0L34 22M0 0L80 6M0 0L-20 -26', '#76c072', 4),
    size,
  );

/**
 * Here y is the foot and smaller values lie higher: a reed at 1130 with height 250 ends at 880,
 * its brown head running from 896 to 840.
 */
const reed = (x: number, y: number, height: number): string =>
  line(`M${x} ${y}Q${x + 6} ${y - height / 2} ${x} ${y - height}`, '#5f9a50', 9) +
  line(`M${x} ${y - height + 16}V${y - height - 40}`, '#8a5a33', 22) +
  line(`M${x - 6} ${y}Q${x - 46} ${y - height * 0.5} ${x - 60} ${y - height * 0.74}`, '#76b562', 9);

/** Where the water begins, unless the far shore lies higher. */
const SHORE = -90;

/** A pond on a warm evening. */
export const pond = ({ horizon = SHORE } = {}) => {
  // The scene counts upwards and the picture downwards: a horizon of 120 gives 210, which lifts
  // the water's edge from 1090 to 880.
  const farther = horizon - SHORE;
  const sun = circle(570, 830, 130, 'rgba(255,255,255,.35)') + circle(570, 830, 84, '#fff6dc');
  const hills =
    shape('M0 1010C140 930 260 960 375 990S600 930 750 1000V1200H0Z', '#cfd99a') +
    shape('M0 1060C160 1010 300 1030 420 1050S640 1010 750 1050V1200H0Z', '#a9cf86');
  // Waves start higher with the shore, so more rows are needed to reach as far down: 210 more
  // units add 5 rows, and the last one stays at 1676.
  const waves = 14 + Math.floor(farther / 42);
  // The water box grows by what it is lifted, so its lower edge stays at 2000. The five darker
  // bands all end at 1990 and overlap, which deepens the colour step by step towards the front.
  return backdrop(
    'pond',
    box(0, 0, 750, 2000, '#ffe9c2'),
    // Behind higher hills it has begun to set, and leaves the question alone.
    at(0, -farther / 3, sun),
    at(0, -farther, hills),
    box(0, 1090 - farther, 750, 910 + farther, WATER),
    row(5, (i) => box(0, 1240 + i * 150, 750, 150 * (5 - i), `rgba(40,140,150,${0.05 + i * 0.012})`)),
    row(waves, (i) =>
      line(
        `M${Math.round(scattered(i) * 640)} ${1130 - farther + i * 42}q22 -9 44 0t44 0`,
        'rgba(255,255,255,.4)',
        5,
      ),
    ),
    at(0, -farther, reed(30, 1130, 250) + reed(84, 1150, 180) + reed(716, 1140, 280) + reed(672, 1166, 70)),
    pad(120, 1230, 0.7) + pad(640, 1290, 0.85) + pad(90, 1520, 1) + pad(668, 1560, 0.8),
  );
};

/**
 * At 2.1 times its size the leaf reaches 210 to either side of 220, which just fits the width of
 * 440.
 */
export const seat = drawn('seat', 440, 150, pad(220, 76, 2.1));

/**
 * The leg bends towards the middle line at 160 before it reaches the toes; the frog's other foot
 * is this one mirrored there.
 */
const foot = (x: number): string =>
  row(3, (i) => line(`M${x} 250L${x - 24 + i * 24} 268`, shade(SKIN), 17)) +
  line(`M${x + (x < 160 ? 16 : -16)} 190Q${x + (x < 160 ? -8 : 8)} 220 ${x} 250`, shade(SKIN), 28);

/** A frog who looks at the player; its eyes are pictures of their own. The mouth is 150 below the upper edge. */
export const frogBody = drawn(
  'frog',
  320,
  280,
  oval(54, 212, 50, 46, shade(SKIN)) + oval(266, 212, 50, 46, shade(SKIN)),
  shape('M60 170Q60 90 160 90T260 170Q272 262 160 262T60 170Z', SKIN),
  oval(160, 216, 70, 44, tint(SKIN, 0.55)),
  foot(104) + mirrored(160, foot(104)),
  shape('M36 130C36 74 90 62 160 62S284 74 284 130C284 178 230 194 160 194S36 178 36 130Z', tint(SKIN, 0.12)),
  circle(88, 58, 50, tint(SKIN, 0.12)) + circle(232, 58, 50, tint(SKIN, 0.12)),
  circle(60, 136, 16, '#f5a98f') + circle(260, 136, 16, '#f5a98f'),
  line('M92 138Q160 178 228 138', '#3f7a2c', 8),
  oval(160, 152, 34, 22, '#6b2238'),
);

/** Grows to the length of the tongue. */
export const tongueStrip = drawn(
  'tongue',
  40,
  60,
  box(4, 0, 32, 60, '#e65f7c'),
  box(10, 0, 8, 60, '#f58fa4'),
);
export const tongueTip = drawn('tip', 64, 60, circle(32, 30, 29, '#e65f7c'), circle(25, 22, 11, '#f7a3b5'));

/**
 * Both wings hang on the point 60, 56 with opposite tilts, so they stay mirror images.
 */
export const wings = drawn(
  'wings',
  120,
  70,
  at(60, 56, oval(-28, -26, 30, 17, 'rgba(255,255,255,.85)'), 1, 18),
  at(60, 56, oval(28, -26, 30, 17, 'rgba(255,255,255,.85)'), 1, -18),
);
/**
 * The legs come first, so that the body hides their upper ends.
 */
export const flyBody = drawn(
  'fly',
  80,
  76,
  line('M24 60L14 72M40 64V75M56 60L66 72', '#3b4352', 5),
  oval(40, 42, 28, 25, '#56617a'),
  line('M22 50Q40 60 58 50', '#76829c', 6),
  circle(27, 28, 16, '#e8635c') + circle(53, 28, 16, '#e8635c'),
  circle(29, 25, 6, colours.white) + circle(55, 25, 6, colours.white),
  line('M33 51Q40 56 47 51', '#2d2430', 4),
);
