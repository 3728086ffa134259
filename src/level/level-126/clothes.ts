/*
 * Draws the five costumes on their hangers and the five hats that go with them. Every garment
 * shares one outline, sleeves and hanger from `garment` and differs in its colour and the details
 * clipped to that outline. The hats come from the same pictures that the look module offers for
 * heads, except the goggles. `FABRIC` holds the colours that have to agree with clothes drawn
 * elsewhere.
 */
import divingMask from 'noto:diving-mask';
import type { Picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  type Hat,
  hatPicture,
  line,
  mirrored,
  oval,
  placed,
  row,
  shade,
  shape,
  tint,
} from '../../look';

const [WIDTH, HEIGHT] = [156, 210];
const MIDDLE = WIDTH / 2;

/**
 * With the middle at 78, the neck runs from x 52 to 104, the shoulders from 32 to 124 and the hem
 * from 34 to 122.
 */
const outline = `M${MIDDLE - 26} 46Q${MIDDLE} 62 ${MIDDLE + 26} 46L${MIDDLE + 46} 58L${MIDDLE + 44} 190Q${MIDDLE} 206 ${MIDDLE - 44} 190L${MIDDLE - 46} 58Z`;

/** A garment on a hanger. `name` keeps its outline apart from others. */
function garment(name: string, colour: string, ...details: string[]): Picture {
  const sleeve = line(`M${MIDDLE + 42} 70L${MIDDLE + 60} 134`, shade(colour), 30);
  // The cuff ends at x 139 and reaches about 15 further, to 154, so it just stays inside the width
  // of 156.
  const cuff = line(`M${MIDDLE + 58} 124L${MIDDLE + 61} 136`, tint(colour, 0.4), 30);
  // Only the shape counts for clipping, not its colour.
  const clip = `<clipPath id="${name}">${shape(outline, '#000')}</clipPath>`;
  // Painted from back to front: hook, bar, sleeves, cuffs, body, details. The body covers the
  // inner ends of the sleeves, and the clip lets bands be drawn over the full width.
  return drawn(
    name,
    WIDTH,
    HEIGHT,
    line(
      `M${MIDDLE} 36V24Q${MIDDLE + 14} 20 ${MIDDLE + 8} 10Q${MIDDLE - 4} 2 ${MIDDLE - 10} 12`,
      '#8d97a3',
      6,
    ),
    line(`M${MIDDLE - 40} 58L${MIDDLE} 36L${MIDDLE + 40} 58`, colours.wood, 9),
    sleeve + mirrored(MIDDLE, sleeve),
    cuff + mirrored(MIDDLE, cuff),
    shape(outline, colour),
    `${clip}<g clip-path="url(#${name})">${details.join('')}</g>`,
  );
}

/**
 * Four points, with the notches at 0.3 of the size: for size 13 they lie 3.9 from the centre both
 * ways.
 */
const star = (x: number, y: number, size: number): string =>
  shape(
    `M${x} ${y - size}L${x + size * 0.3} ${y - size * 0.3}L${x + size} ${y}L${x + size * 0.3} ${y + size * 0.3}L${x} ${y + size}L${x - size * 0.3} ${y + size * 0.3}L${x - size} ${y}L${x - size * 0.3} ${y - size * 0.3}Z`,
    colours.yellow,
  );

/** What the costumes are made of: the guests wear the same. */
export const FABRIC = { jacket: '#47505f', cloak: '#4350a8', bathing: '#3fa7d6' };

/**
 * The moon on the cloak is a yellow disc partly covered by one in the cloak's own colour, so both
 * must change together. The robe's spots alternate between x 71 and 85.
 */
export const clothes = {
  robe: garment(
    'robe',
    '#d9443f',
    box(MIDDLE - 17, 40, 34, 170, '#fffaf0'),
    row(5, (i) => oval(MIDDLE + (i % 2 ? 7 : -7), 76 + i * 26, 3.5, 6, '#3a2a2c')),
    box(0, 176, WIDTH, 34, '#fffaf0'),
    row(6, (i) => oval(34 + i * 18, 190, 3.5, 6, '#3a2a2c')),
  ),
  jacket: garment(
    'jacket',
    FABRIC.jacket,
    box(0, 104, WIDTH, 16, colours.yellow),
    box(0, 109, WIDTH, 6, '#eef3f5'),
    box(0, 160, WIDTH, 16, colours.yellow),
    box(0, 165, WIDTH, 6, '#eef3f5'),
    line(`M${MIDDLE} 52V206`, '#2c323d', 6),
    row(3, (i) => box(MIDDLE - 11, 70 + i * 50, 22, 9, '#cfd6dd', 4)),
  ),
  cloak: garment(
    'cloak',
    FABRIC.cloak,
    star(56, 92, 13),
    star(104, 116, 10),
    star(62, 148, 10),
    star(102, 172, 13),
    circle(104, 78, 13, colours.yellow) + circle(110, 74, 11, FABRIC.cloak),
  ),
  bathing: garment(
    'bathing',
    '#fffaf0',
    row(5, (i) => box(0, 52 + i * 34, WIDTH, 17, FABRIC.bathing)),
    line(`M${MIDDLE - 50} 156Q${MIDDLE} 186 ${MIDDLE + 50} 156`, '#ffd23f', 30),
  ),
  apron: garment(
    'apron',
    '#fdfdfb',
    line(`M${MIDDLE - 28} 44L${MIDDLE - 24} 92M${MIDDLE + 28} 44L${MIDDLE + 24} 92`, '#ee8a4d', 9),
    box(MIDDLE - 31, 86, 62, 40, '#ee8a4d', 8),
    box(MIDDLE - 50, 116, 100, 90, '#ee8a4d', 14),
    box(MIDDLE - 20, 134, 40, 28, shade('#ee8a4d'), 8),
    line(`M${MIDDLE + 8} 140V116`, '#cfd6dd', 6) + oval(MIDDLE + 8, 112, 8, 11, '#cfd6dd'),
  ),
};

/** A hat as it lies there: without the face under it. */
const hat = (name: string, kind: Hat, colour?: string, isTall = false, width = 160): Picture =>
  drawn(name, width, 144, placed(hatPicture(kind, colour), width / 2, isTall ? 95 : 113));

/**
 * Tall hats are placed 18 higher, at 95 instead of 113. The pointed one shares the cloak's colour.
 */
export const hats = {
  crown: hat('crown', 'crown', undefined, true),
  helmet: hat('helmet', 'helmet', colours.red, false, 170),
  pointed: hat('pointed', 'wizard', FABRIC.cloak, true, 196),
  goggles: drawn('goggles', 160, 150, placed(divingMask, 80, 75, 150)),
  toque: hat('toque', 'chef', undefined, true),
};
