/*
 * Draws the scenery of the castle dinner and the vampire's face from plain shapes, where a later
 * shape is painted over an earlier one. The cover and the roast under it share a canvas of 230 by
 * 250, so that one can lie over the other and hide it. TABLE is the height the prefab derives the
 * seats, the cover and the fire from, so changing it moves them together. Unlike the smaller
 * pictures, the backdrop gives its heights from the middle of the screen and converts them.
 */
import flames from 'noto:fire';
import garlicBulb from 'noto:garlic';
import {
  at,
  box,
  circle,
  colours,
  darkBackdrop,
  drawn,
  line,
  mirrored,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  smiley,
  tint,
} from '../../look';

/**
 * The blocks of the wall and the window frame take their colour from this one by shade and tint,
 * so the wall can be recoloured here.
 */
const STONE = '#3f5a63';
/**
 * Turns a height above the middle into a y of the backdrop, which is 2000 tall and counts
 * downwards from its top: 470 becomes 530, and -290 becomes 1290, where the lower part of the hall
 * begins.
 */
const down = (y: number): number => 1000 - y;
/** The upper edge of the dinner table. */
export const TABLE = -236;

/**
 * The stick reaches from 40 above y to 4 below it, and the flame stands over it, from 76 to 42
 * above. Both pale circles have their centre at y - 54 and come first, so they glow behind the
 * flame. On the table y is 18, so the larger one reaches up to 18 - 54 - 52 = -88; the 90 by which
 * the table is moved down in its canvas keeps that inside.
 */
const candle = (x: number, y: number): string =>
  circle(x, y - 54, 52, 'rgba(255,214,120,.14)') +
  circle(x, y - 54, 30, 'rgba(255,214,120,.2)') +
  box(x - 9, y - 40, 18, 44, '#f6ecd6', 5) +
  shape(
    `M${x} ${y - 76}Q${x + 13} ${y - 54} ${x} ${y - 42}Q${x - 13} ${y - 54} ${x} ${y - 76}Z`,
    colours.warm,
  );

/** The dining hall of a castle, by night. */
export const castle = () =>
  darkBackdrop(
    'castle',
    box(0, 0, 750, 2000, STONE),
    row(54, (i) => {
      // Six blocks to a row, 132 apart, the rows 118 apart from y = 100 on. Odd rows are moved 60
      // to the left as in masonry: block 7 is the second of the second row, at x = 132 - 60 = 72
      // and y = 218.
      const [x, y] = [(i % 6) * 132 - (Math.floor(i / 6) % 2) * 60, down(900) + Math.floor(i / 6) * 118];
      // Blocks with a share of 0.55 or less are left out and plain wall shows there. With six to a
      // row, odd numbers are odd columns, so light and dark blocks alternate along a row.
      return scattered(i) > 0.55 ? box(x, y, 120, 50, i % 2 ? tint(STONE, 0.05) : shade(STONE), 10) : '';
    }),
    box(0, down(470), 750, 140, STONE),
    // A window with the moon, and banners.
    shape(
      `M285 ${down(30)}V${down(206)}Q285 ${down(306)} 375 ${down(314)}Q465 ${down(306)} 465 ${down(206)}V${down(30)}Z`,
      shade(STONE),
    ),
    shape(
      `M299 ${down(40)}V${down(204)}Q299 ${down(290)} 375 ${down(298)}Q451 ${down(290)} 451 ${down(204)}V${down(40)}Z`,
      '#23305c',
    ),
    circle(402, down(222), 34, '#ffe9a3') +
      circle(392, down(230), 7, '#f2d382') +
      circle(412, down(212), 5, '#f2d382'),
    line(`M375 ${down(298)}V${down(40)}M299 ${down(150)}H451`, shade(STONE), 9),
    [110, 640]
      .map(
        (x) =>
          shape(
            `M${x - 52} ${down(320)}H${x + 52}V${down(150)}L${x} ${down(110)}L${x - 52} ${down(150)}Z`,
            '#8c2f45',
          ) +
          box(x - 62, down(326), 124, 14, colours.warm, 6) +
          at(
            x,
            down(228),
            shape('M0 -30L9 -8L32 -8L13 6L20 28L0 14L-20 28L-13 6L-32 -8L-9 -8Z', colours.warm),
          ),
      )
      .join(''),
    box(0, down(-290), 750, 1100, '#2a3d45'),
    row(5, (i) => line(`M0 ${down(-350 - i * 66)}H750`, '#243540', 5)),
  );

/** A long table, laid for dinner. */
export const table = drawn(
  'table',
  750,
  450,
  at(
    0,
    90,
    [
      box(0, 6, 750, 60, '#f3ead9') + box(0, 0, 750, 48, '#fffaf0'),
      row(8, (i) => shape(`M${i * 94} 60h94v64q-47 46 -94 0Z`, i % 2 ? '#a83a50' : '#8c2f45')),
      box(0, 56, 750, 14, colours.warm),
      ...[116, 634].map(
        (x) =>
          oval(x, 26, 66, 15, '#dcd3c4') + oval(x, 22, 66, 15, colours.white) + oval(x, 22, 42, 9, '#efe6d6'),
      ),
      ...[30, 720].map((x) => box(x - 12, 120, 24, 230, '#5f3d2a', 6)),
      candle(234, 18),
      candle(516, 18),
    ].join(''),
  ),
);

/**
 * The curve rises half of tall bending left, and the t command mirrors the bend for the other
 * half, which makes an S. It ends at y - tall: fume(62, 74, 60) ends at 14, still inside the
 * canvas.
 */
const fume = (x: number, y: number, tall: number): string =>
  line(`M${x} ${y}q-18 -${tall / 4} 0 -${tall / 2}t0 -${tall / 2}`, 'rgba(255,255,255,.6)', 9);

/** A cover as they put it over a dish. It fits over the burner, garlic and all. */
export const pot = drawn(
  'pot',
  230,
  250,
  fume(62, 74, 60) + fume(168, 74, 70),
  at(
    0,
    70,
    circle(115, 16, 15, '#c9822e') +
      shape('M14 150Q12 26 115 24Q218 26 216 150Z', '#c9822e') +
      shape('M14 150Q12 26 115 24Q196 26 200 150Z', colours.warm) +
      box(4, 146, 222, 24, '#e9a545', 12) +
      line('M40 124Q42 66 82 50', tint(colours.warm, 0.5), 10),
  ),
);

/** What was cooking: garlic in a pan, over an open fire. */
export const roast = drawn(
  'roast',
  230,
  250,
  fume(62, 104, 80) + fume(115, 94, 86) + fume(168, 104, 76),
  placed(garlicBulb, 74, 128, 76, -14) +
    placed(garlicBulb, 156, 128, 76, 14) +
    placed(garlicBulb, 115, 116, 86),
  box(50, 222, 130, 18, colours.steel, 8),
  placed(flames, 84, 204, 46) + placed(flames, 146, 204, 46) + placed(flames, 115, 202, 50),
  shape('M26 146H204Q200 190 164 192H66Q30 190 26 146Z', '#59656e'),
  box(16, 138, 198, 18, '#75838d', 9),
);

/**
 * Only the left one is drawn here. The face adds its mirror image about x = 64, the middle of a
 * mouth that spans 34 to 94.
 */
const fang = shape('M44 84L50 102L57 85Z', colours.white);
/**
 * Painted from the white outwards to the brow: white, red iris, glint. The brow's inner end is the
 * lower one, 46 against 38, which makes her look fierce once the eye is mirrored.
 */
const eye =
  circle(45, 54, 12, '#fff3ef') +
  circle(45, 55, 8, '#d32f2f') +
  circle(42, 52, 2.6, colours.white) +
  line('M31 38L54 46', '#422b0d', 6);

/** She can't hide it any longer. */
export const fangs = smiley(
  'fangs',
  eye + mirrored(64, eye),
  shape('M34 80Q64 92 94 80Q92 112 64 112Q36 112 34 80Z', '#422b0d'),
  shape('M46 106Q64 96 82 106Q74 112 64 112Q54 112 46 106Z', '#ed7770'),
  fang + mirrored(64, fang),
);
