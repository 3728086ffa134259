/*
 * Draws the lake with its mountains and the pieces of an old man's fishing gear. The backdrop is
 * painted from back to front: sky, sun and peaks first, then the water over their feet, then sand,
 * weeds and bubbles. Heights in the drawings run downwards, so the water line is converted once
 * and the mountains, water and bubbles are measured from it.
 */
import { backdrop, box, circle, colours, drawn, line, row, scattered, shade, shape, tint } from '../../look';

/** The surface of the lake in the scene. */
const SURFACE = -130;
/**
 * The backdrop is 2000 high and its middle, 1000, is the scene's 0. A surface at -130 in the scene
 * is therefore 1130 in the drawing.
 */
const surface = 1000 - SURFACE;
/**
 * SKY also fills the eye of the needle, which makes it look like a hole.
 */
const [SKY, WATER] = ['#f4ead2', '#6fb9b4'];

/**
 * Both feet stand on the water line, `width` to either side of the middle. The control point
 * beside the summit is level with it and `S` mirrors it, so the top is round: 470 with a width of
 * 150 reaches from 320 to 620.
 */
const peak = (x: number, top: number, width: number, colour: string): string =>
  shape(
    `M${x - width} ${surface}C${x - width * 0.7} ${surface - 40} ${x - width * 0.5} ${top} ${x} ${top}S${x + width * 0.7} ${surface - 40} ${x + width} ${surface}Z`,
    colour,
  );

/**
 * The stem bends left up to 55% of its height, then `T` mirrors the curve and it bends right. A
 * weed of 190 at 70 grows from 70, 1580 to 76, 1390, still below the water line at 1130.
 */
const weed = (x: number, height: number, colour: string): string =>
  line(
    `M${x} 1580Q${x - 30} ${1580 - height * 0.3} ${x} ${1580 - height * 0.55}T${x + 6} ${1580 - height}`,
    colour,
    15,
  );

/** Mountains in the mist, and what is going on under water. */
export const lake = backdrop(
  'lake',
  box(0, 0, 750, 2000, SKY),
  circle(590, 760, 54, '#f2a07b'),
  peak(470, surface - 330, 150, '#cfdcc6'),
  peak(640, surface - 240, 190, '#b6cdb9'),
  peak(330, surface - 200, 190, '#c3d6c1'),
  box(0, surface - 66, 750, 30, 'rgba(255,255,255,.5)'),
  box(0, surface, 750, 900, WATER),
  shape(
    `M0 ${surface + 130}Q200 ${surface + 100} 380 ${surface + 140}T750 ${surface + 120}V2000H0Z`,
    shade(WATER),
  ),
  box(0, surface, 750, 12, tint(WATER, 0.55)),
  row(9, (i) => box(30 + scattered(i, 3) * 640, surface + 30 + (i % 4) * 20, 46, 6, tint(WATER, 0.35))),
  shape('M0 1560Q190 1530 375 1562T750 1550V2000H0Z', '#d9c38f'),
  weed(70, 190, '#3f8f78'),
  weed(110, 120, '#57a887'),
  weed(660, 220, '#3f8f78'),
  weed(704, 130, '#57a887'),
  row(8, (i) =>
    circle(
      140 + ((i * 97) % 480),
      surface + 170 + ((i * 61) % 230),
      6 + (i % 3) * 3,
      'rgba(255,255,255,.35)',
    ),
  ),
);

/** A jetty that comes from the left. */
export const jetty = drawn(
  'jetty',
  360,
  520,
  ...[70, 280].map((x) => box(x, 20, 34, 500, shade('#9a6b45'), 8) + box(x, 20, 22, 500, '#9a6b45', 8)),
  box(0, 0, 360, 40, shade('#b98552'), 8),
  box(0, 0, 360, 28, '#c8935f', 8),
  row(5, (i) => box(i * 72 + 64, 0, 5, 28, shade('#b98552'))),
);

/** From his hands to its tip. */
export const rod = drawn(
  'rod',
  330,
  200,
  line('M12 188Q170 130 318 12', '#8a6a3a', 11),
  line('M12 188Q60 170 100 152', '#5f4526', 16),
  row(4, (i) => circle(140 + i * 46, 132 - i * 33, 7, '#c9a564')),
);

/** As straight as a needle. No bait, either. */
export const needle = drawn(
  'needle',
  30,
  90,
  line('M15 8V70', '#7b8794', 9),
  shape('M10 66H20L15 88Z', '#7b8794'),
  circle(15, 10, 9, colours.steel),
  circle(15, 10, 4, SKY),
);
/**
 * The strip is 4 wide in a drawing of 6, which leaves 1 clear on either side.
 */
export const thread = drawn('thread', 6, 200, box(1, 0, 4, 200, '#8d8a80'));

/** Of a flying fish, from its root in the lower left corner. */
export const wing = drawn(
  'wing',
  110,
  96,
  shape('M14 94Q2 40 40 6L54 22L76 10L82 32L106 30Q96 76 30 94Z', '#d8f6fb'),
  line('M22 90L42 14M26 90L76 20M30 90L100 36', '#5fb6cf', 5),
);
