/*
 * Draws the caveman's landscape, the leaf he hides behind, the eyes that look out of it and the
 * cloud of a fight. Repeated parts get their place, size and colour from their index, which makes
 * them look irregular without a list of positions for each. The coordinates run downwards from the
 * upper left corner of each canvas.
 */
import { at, backdrop, box, circle, drawn, line, oval, row, scattered, shade, shape, tint } from '../../look';

const GROUND = '#d9a066';

/**
 * x and y mark the root. Five fronds fan out from it at -68, -34, 0, 34 and 68 degrees, each 150
 * high before size is applied.
 */
const fern = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    row(5, (i) =>
      at(0, 0, shape('M-9 0Q-26 -70 0 -150Q26 -70 9 0Z', i % 2 ? '#5a9a4e' : '#6fb05c'), 1, (i - 2) * 34),
    ),
    size,
  );

/** The good old days: a volcano, and something to eat behind every bush. Or something that eats. */
export const landscape = backdrop(
  'landscape',
  box(0, 0, 750, 2000, '#fbd3a8'),
  circle(620, 700, 62, '#ffe9b0'),
  // The volcano with its smoke.
  ...[
    [250, 704, 32],
    [222, 700, 30],
    [280, 704, 28],
  ].map(([x, y, radius]) => circle(x, y, radius, '#e8b9a0')),
  shape('M20 960Q150 900 204 736H300Q356 900 500 960Z', '#a8665a'),
  shape('M204 736H300Q312 770 290 792Q276 768 262 800Q246 820 236 782Q216 796 204 736Z', '#ff7a45'),
  shape('M252 736H300Q356 900 500 960H300Q280 850 252 736Z', '#97574e'),
  shape('M0 930Q200 870 400 920T750 890V2000H0Z', '#c4b45a'),
  shape('M0 1010Q220 960 430 1000T750 980V2000H0Z', GROUND),
  shape('M0 1010Q220 960 430 1000T750 980V1004Q560 984 430 1024T0 1036Z', tint(GROUND, 0.25)),
  fern(40, 1024, 0.9) + fern(716, 1000, 1),
  row(16, (i) => oval(40 + scattered(i) * 670, 1110 + i * 34, 14 + (i % 3) * 9, 6, shade(GROUND))),
);

/**
 * The darker rim, the midrib and the side veins are all derived from this green.
 */
const LEAF = '#4fae5b';
/** Large enough for a whole man. It stands on its stalk. */
export const bigLeaf = drawn(
  'bigLeaf',
  270,
  350,
  line('M135 250Q130 310 139 339', '#8a9a3f', 18),
  shape('M135 4Q262 56 262 176Q250 292 135 318Q20 292 8 176Q8 56 135 4Z', shade(LEAF)),
  shape('M135 4Q254 60 252 172Q240 280 135 306Q30 280 18 172Q16 60 135 4Z', LEAF),
  line('M135 28V310', tint(LEAF, 0.45), 9),
  row(5, (i) => {
    // Five pairs of veins, 42 apart, from 92 down to 260.
    const y = 92 + i * 42;
    // How far a vein reaches from the midrib: 74, 86, 86, 74 and 62. It is longest near the
    // middle, where the blade is widest, so the tips stay on the leaf.
    const far = 92 - Math.abs(i - 1.5) * 12;
    // One path draws both sides. The first pair starts on the midrib at 135,116 and rises to 61,74
    // and 209,74.
    return line(
      `M135 ${y + 24}Q${135 - far / 2} ${y + 12} ${135 - far} ${y - 18}M135 ${y + 24}Q${135 + far / 2} ${y + 12} ${135 + far} ${y - 18}`,
      tint(LEAF, 0.28),
      6,
    );
  }),
);

/** Two eyes that look out of the dark. */
export const peeping = drawn(
  'peeping',
  130,
  70,
  ...[34, 96].flatMap((x) => [
    oval(x, 35, 29, 32, '#2f5d37'),
    oval(x, 35, 23, 26, '#ffffff'),
    circle(x + 8, 36, 12, '#2d2430'),
    circle(x + 12, 31, 4, '#ffffff'),
  ]),
);

/** What one sees of a discussion about dinner. */
export const scuffle = drawn(
  'scuffle',
  380,
  330,
  row(16, (i) => {
    // Sixteen puffs, 22.5 degrees apart, close the ring.
    const angle = (i / 16) * 2 * Math.PI;
    // The radius goes through 52, 59 and 66. Even the largest puff stays inside the canvas: 190 +
    // 112 + 66 is 368 of 380, and 170 + 92 + 66 is 328 of 330.
    return circle(
      190 + Math.cos(angle) * 112,
      170 + Math.sin(angle) * 92,
      52 + (i % 3) * 7,
      i % 2 ? '#efe3d2' : '#e0d0ba',
    );
  }),
  oval(190, 170, 128, 108, '#f7eee0'),
  line('M120 150q24 -34 54 -6t52 -8M140 212q34 20 62 -6t48 6', '#d9c5a8', 9),
  ...[
    [70, 62, 1.1],
    [316, 70, 1.3],
    [330, 244, 0.9],
    [60, 250, 0.8],
  ].map(([x, y, size]) =>
    at(x, y, shape('M0 -26L7 -8L26 -8L11 4L17 23L0 12L-17 23L-11 4L-26 -8L-7 -8Z', '#ffc83d'), size, x % 40),
  ),
);
