/*
 * Draws the canal level from above: desert, walled canal, two states of the water, the freighter
 * and the small boats. Colours are mostly mixed from SAND and WATER, so changing either carries
 * through walls, dunes and waves. Positions come from the index or from scattered, which takes the
 * index and a second number.
 */
import {
  backdrop,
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

const SAND = '#f4d793';
/**
 * The waves of ripples and wake are tints of this, so they stand out from the canal's surface and
 * still match it.
 */
export const WATER = '#58b7d8';

/** The desert from above. */
export const desert = () =>
  backdrop(
    'desert',
    box(0, 0, 750, 2000, SAND),
    row(16, (i) => {
      // The dune line runs 120 further right from x, hence 640 and not the full 750. The y begins
      // at 560, which keeps the dunes out of the top of the backdrop.
      const [x, y] = [Math.round(scattered(i, 4) * 640), Math.round(560 + scattered(i, 8) * 1240)];
      return line(`M${x} ${y}q30 -18 60 0t60 0`, shade(SAND), 5);
    }),
    row(24, (i) =>
      oval(Math.round(scattered(i, 5) * 750), Math.round(scattered(i, 6) * 2000), 7, 4, tint(SAND, 0.5)),
    ),
  );

/** As long as the canal is seen, between its two walls. */
export const canal = drawn(
  'canal',
  1400,
  250,
  box(0, 0, 1400, 250, blend(SAND, '#8a5a33', 0.5)),
  box(0, 6, 1400, 238, blend(SAND, '#8a5a33', 0.2)),
  row(34, (i) => line(`M${20 + i * 42} 6V244`, blend(SAND, '#8a5a33', 0.5), 5)),
  box(0, 32, 1400, 186, blend(SAND, '#8a5a33', 0.5)),
  box(0, 38, 1400, 174, '#8bd0e6'),
  box(0, 46, 1400, 158, WATER),
);

/**
 * Multiplying by 61 and taking the rest by 136 scatters the heights without chance: the first four
 * waves start at y 22, 83, 144 and 69. The rest is at most 135, so the start stays at or above y
 * 157 in a drawing 180 high.
 */
export const ripples = drawn(
  'ripples',
  1100,
  180,
  row(22, (i) => line(`M${30 + i * 48} ${22 + ((i * 61) % 136)}q12 -8 24 0t24 0`, tint(WATER, 0.4), 5)),
);

/** What a great ship leaves behind: foam, and longer waves. */
export const wake = drawn(
  'wake',
  1100,
  180,
  row(18, (i) => line(`M${20 + i * 60} ${16 + ((i * 97) % 144)}q17 -12 34 0t34 0`, tint(WATER, 0.4), 6)),
  row(44, (i) =>
    oval(
      12 + i * 25,
      90 + Math.round(scattered(i, 3) * 44 - 22),
      6 + scattered(i, 7) * 8,
      4 + scattered(i, 7) * 4,
      tint(WATER, 0.6),
    ),
  ),
);

/**
 * The colour formula below takes its rest by 6, the length of this list; both must change
 * together.
 */
const CARGO = [colours.red, colours.yellow, colours.green, colours.orange, colours.purple, '#ffffff'];

/** From above, its bow to the right. */
export const freighter = drawn(
  'freighter',
  380,
  124,
  shape('M22 10H286Q350 18 376 62Q350 106 286 114H22Q6 112 6 96V28Q6 12 22 10Z', shade(colours.navy)),
  shape('M24 4H284Q346 12 370 56Q346 100 284 108H24Q8 106 8 92V22Q8 6 24 4Z', colours.navy),
  shape('M30 14H282Q334 20 354 56Q334 92 282 98H30Q18 96 18 86V26Q18 16 30 14Z', '#c8794f'),
  box(28, 18, 44, 76, '#ffffff', 8) + box(38, 26, 12, 60, '#8fd3ff', 4) + circle(60, 56, 9, colours.red),
  row(15, (i) => {
    // Fills five columns of three from bow-ward index order: container 7 is in column 2, rank 1.
    const [column, rank] = [Math.floor(i / 3), i % 3];
    // Steps of 5 keep neighbours apart: the first column gets entries 0, 5 and 4, the second 4, 3
    // and 2. No container has the colour of the one beside it in its column or its rank.
    const colour = CARGO[(i * 5 + column) % 6];
    // Container 7 lands at (168, 44). A box of 39 by 24 on a grid of 43 by 26 leaves gaps of 4 and
    // 2, through which the deck shows.
    const [x, y] = [82 + column * 43, 18 + rank * 26];
    return (
      box(x, y, 39, 24, shade(colour), 4) +
      box(x, y, 39, 20, colour, 4) +
      line(`M${x + 10} ${y + 4}v12M${x + 20} ${y + 4}v12M${x + 30} ${y + 4}v12`, shade(colour), 2)
    );
  }),
  circle(322, 56, 8, '#ffffff'),
);

/** One of those who have to wait. */
export const boat = (colour: string) =>
  drawn(
    'boat',
    110,
    56,
    shape('M10 4H70Q98 10 108 28Q98 46 70 52H10Q4 50 4 44V12Q4 6 10 4Z', shade(colour)),
    shape('M16 12H68Q88 16 95 28Q88 40 68 44H16Q12 42 12 38V18Q12 14 16 12Z', tint(colour, 0.5)),
    box(26, 17, 30, 22, '#ffffff', 6) + box(46, 20, 7, 16, '#8fd3ff', 3),
  );
