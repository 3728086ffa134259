/*
 * Draws the still pictures of level 196 from shapes, which the prefab then places and moves.
 * Within a picture y counts downwards from the upper edge, while in the scene it counts upwards.
 * Parts are painted in the order given, so shadows and dark outlines come before what lies on
 * them. The sky is 1120 wide for a scene of 750: pulled as far as the rules allow, to -137.24 or
 * 135, it still reaches beyond both sides.
 */
import {
  at,
  blend,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

/**
 * The far hill is mixed with this as well, so that it fades into the sky.
 */
const NIGHT = '#2b2f6b';
/** Wider than the screen, as it is pulled to and fro. */
const WIDE = 1120;

/**
 * The bright line lies on the first 40% of the faint one, in the same direction. For a length of
 * 124 they end at (-14.88, -49.6) and (-37.2, -124). The slope of 0.3 is also that of the flight
 * in the prefab, 60 across for 200 down, so a star follows its own trail.
 */
const streak = (length: number) =>
  line(`M0 0L${-length * 0.3} ${-length}`, 'rgba(255,255,255,.28)', 7) +
  line(`M0 0L${-length * 0.12} ${-length * 0.4}`, 'rgba(255,255,255,.7)', 7);

/** The whole sky: stars, a band of haze and a moon, which stays in sight. */
export const sky = drawn(
  'wide-sky',
  WIDE,
  2000,
  box(0, 0, WIDE, 2000, blend(NIGHT, '#0d1033', 0.45)),
  ...[620, 800, 940].map((y, i) => box(0, y, WIDE, 2000 - y, tint(NIGHT, i * 0.1))),
  at(
    560,
    660,
    oval(0, 0, 760, 74, 'rgba(255,255,255,.06)') + oval(40, 8, 560, 34, 'rgba(255,255,255,.07)'),
    1,
    -16,
  ),
  row(150, (i) => {
    // The 7 gives a row of numbers other than the one for x; with the same numbers the stars would
    // lie on one slanting line.
    const y = Math.round(120 + scattered(i, 7) * 1000);
    // The band around 600 is 400 above the middle of the scene, where the question is read.
    const isBehindQuestion = y > 525 && y < 675;
    const colour = i % 3 ? '#ffffffaa' : '#ffe9a3';
    // Such a star is left out, not moved. The others depend on their index alone, so they stay
    // where they are. Radii run from 2 to 5.
    return isBehindQuestion ? '' : circle(Math.round(scattered(i) * WIDE), y, 2 + (i % 4), colour);
  }),
  circle(730, 800, 78, '#ffe9a322') +
    circle(730, 800, 54, '#ffe9a3') +
    circle(712, 788, 11, '#f2d382') +
    circle(750, 816, 15, '#f2d382'),
);

/** One of many small ones. */
export const shootingStar = drawn(
  'shooting-star',
  60,
  150,
  at(48, 138, streak(124) + circle(0, 0, 6, '#ffffff')),
);

/**
 * Outline and craters are shades of this, so one change recolours the whole stone.
 */
const STONE = '#a98b7a';

/** A friendly lump from space. */
export const stone = drawn(
  'stone',
  160,
  160,
  shape(
    'M22 54Q34 12 80 10Q118 4 140 40Q162 76 146 112Q126 152 80 152Q34 154 16 116Q6 84 22 54Z',
    shade(STONE),
  ),
  shape('M24 52Q36 14 80 12Q116 8 136 40Q152 72 138 102Q118 138 78 138Q36 140 20 108Q12 80 24 52Z', STONE),
  circle(44, 48, 11, shade(STONE)) + circle(112, 30, 7, shade(STONE)) + circle(118, 118, 9, shade(STONE)),
  oval(58, 76, 8, 11, colours.ink) + oval(104, 76, 8, 11, colours.ink),
  circle(61, 72, 3, '#ffffff') + circle(107, 72, 3, '#ffffff'),
  shape('M62 96Q81 106 100 96Q98 122 81 122Q64 122 62 96Z', colours.ink) +
    shape('M70 115Q81 107 92 115Q88 122 81 122Q74 122 70 115Z', colours.red),
  oval(40, 96, 10, 6, 'rgba(232,99,92,.45)') + oval(121, 96, 10, 6, 'rgba(232,99,92,.45)'),
);

/** The fire behind it; the stone's middle is at (130, 190). */
export const tail = drawn(
  'tail',
  230,
  270,
  shape(
    'M48 206C20 130 44 70 20 8C62 34 74 62 84 84C84 48 76 24 84 4C116 36 126 70 130 96C142 78 146 62 144 44C188 92 212 140 208 196C204 240 170 266 130 264C90 264 62 246 48 206Z',
    colours.go,
  ),
  shape(
    'M62 206C44 148 64 108 50 62C78 84 88 112 94 128C98 100 98 82 102 66C122 92 130 116 132 136C142 124 146 112 148 100C176 132 194 164 190 200C184 238 164 254 130 254C94 254 74 238 62 206Z',
    colours.yellow,
  ),
);

/**
 * Used pure for the near hill, half mixed with the night for the far one, and shaded for the
 * blades.
 */
const GRASS = '#2f6b62';

/** A hill in the dark, in front of the sky. */
export const hillTop = drawn(
  'hilltop',
  750,
  1100,
  shape('M0 70C110 20 230 40 330 64S600 88 750 26V1100H0Z', blend(GRASS, NIGHT, 0.5)),
  shape('M0 150C160 92 300 84 420 92S640 116 750 142V1100H0Z', GRASS),
  row(20, (i) => {
    const x = Math.round(30 + scattered(i) * 690);
    // Starts at 200 because the edge of the near hill comes down to 150: even the tip of the
    // highest blade, at 180, is still on grass.
    const y = Math.round(200 + scattered(i, 3) * 420);
    // Three blades from one root.
    return line(`M${x} ${y}l-9 -15M${x} ${y}v-20M${x} ${y}l9 -15`, shade(GRASS), 5);
  }),
);

/** Seen from the front; its seat is 122 below the upper edge. */
export const bench = drawn(
  'bench',
  560,
  236,
  oval(280, 222, 270, 13, 'rgba(0,0,0,.18)'),
  ...[70, 490].map((x) => box(x - 9, 10, 18, 206, shade(shade(colours.wood)), 6)),
  ...[0, 44, 88].map((y) => box(10, y, 540, 34, y === 44 ? tint(colours.wood, 0.1) : colours.wood, 10)),
  box(0, 122, 560, 30, tint(colours.wood, 0.2), 10),
  box(0, 144, 560, 14, shade(colours.wood), 7),
);

/** A tent with a light inside. */
export const tent = drawn(
  'tent',
  270,
  190,
  oval(135, 176, 130, 12, 'rgba(0,0,0,.18)'),
  shape('M135 6L264 174H6Z', colours.go),
  shape('M135 6L264 174H196Z', shade(colours.go)),
  shape('M128 30L186 174H76Z', colours.yellow),
  shape('M128 30L186 174H142Z', tint(colours.yellow, 0.45)),
  line('M135 6V-4', colours.wood, 8),
);

/** A chequered cloth on the grass. */
export const blanket = drawn(
  'blanket',
  400,
  120,
  shape('M60 6H340L394 108H6Z', shade(colours.red)),
  shape('M60 0H340L394 102H6Z', colours.red),
  shape('M116 0H172L154 102H74ZM228 0H284L326 102H246Z', 'rgba(255,255,255,.35)'),
  shape('M47 24H353L364 46H36ZM24 68H376L386 88H13Z', 'rgba(255,255,255,.3)'),
);
