/*
 * Draws the sunflower, its pot, the sun and the balcony by the sea. The flower is a single picture
 * used for both the real and the false one, so nothing but its turning can tell them apart. Round
 * things are made by turning one shape about a centre, and the backdrop is layered from the sky to
 * the floor.
 */
import { at, backdrop, box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

/**
 * Fourteen petals at steps of 25.7 degrees close the circle, at 359.8. The shaded ring behind is
 * turned by 13, about half a step, and fills the gaps.
 */
const PETAL = '#ffc83d';
/**
 * The seeds follow a spiral, 2.4 radians and 2.7 outwards each. The last is 40.5 from the middle,
 * which with its radius of 4 stays inside the disc of 50.
 */
const SEEDS = '#7a4b2a';

/** Grows out of its lower edge; the head is at the top. */
export const sunflower = drawn(
  'sunflower',
  220,
  400,
  line('M110 400Q102 300 110 130', '#5a9e46', 15),
  shape('M108 300Q60 310 22 262Q74 240 108 290ZM110 340Q158 350 196 302Q144 282 110 330Z', '#6fb552'),
  line('M100 296Q64 288 36 266M118 334Q154 326 182 306', '#5a9e46', 4),
  row(14, (i) =>
    at(110, 108, shape('M0 -52C22 -70 18 -98 0 -106C-18 -98 -22 -70 0 -52Z', shade(PETAL)), 1, i * 25.7 + 13),
  ),
  row(14, (i) =>
    at(110, 108, shape('M0 -50C22 -66 17 -92 0 -100C-17 -92 -22 -66 0 -50Z', PETAL), 1, i * 25.7),
  ),
  circle(110, 108, 56, shade(SEEDS)),
  circle(110, 106, 50, SEEDS),
  row(16, (i) =>
    circle(
      Math.round(110 + Math.cos(i * 2.4) * (i * 2.7)),
      Math.round(106 + Math.sin(i * 2.4) * (i * 2.7)),
      4,
      shade(SEEDS),
    ),
  ),
);

const POT = '#e0795a';
/**
 * The rim reaches down to 50 and the body begins at 40, so no seam shows. The prefab puts the pot
 * over the plant, which hides the end of the stem.
 */
export const pot = drawn(
  'pot',
  190,
  160,
  oval(95, 150, 84, 9, 'rgba(0,0,0,.13)'),
  shape('M24 40H166L146 144Q95 156 44 144Z', POT),
  shape('M130 40H166L146 144Q134 150 118 151Z', shade(POT)),
  box(10, 10, 170, 40, tint(POT, 0.14), 14),
  box(10, 36, 170, 14, shade(POT), 7),
  line('M44 84Q62 98 80 84T116 84', '#fff0dc', 7),
);

/**
 * The tips of the rays end 104 from the middle, inside the half width of 110, so none is cut off.
 */
export const sun = drawn(
  'sun',
  220,
  220,
  row(12, (i) => at(110, 110, shape('M-13 -74L0 -104L13 -74Z', '#ffc22e'), 1, i * 30)),
  circle(110, 110, 70, '#ffc22e'),
  circle(110, 110, 62, colours.yellow),
  circle(90, 104, 7, colours.ink) + circle(130, 104, 7, colours.ink),
  oval(76, 122, 11, 7, '#ff9d5c') + oval(144, 122, 11, 7, '#ff9d5c'),
  line('M94 122Q110 138 126 122', colours.ink, 6),
);

/** A balcony by the sea. */
export function balcony() {
  // The floor gets its depth from its lines: the cross lines lie at 1480, 1554, 1656, 1786 and
  // 1944, ever further apart, and the long ones are twice as far from the middle at the bottom as
  // at the top. The remainder in the waves scatters them without chance: the fourth starts at 191.
  const [sky, wall] = ['#bfe8f7', '#fff3df'];
  return backdrop(
    'balcony',
    box(0, 0, 750, 2000, sky),
    shape('M0 1120Q90 1010 240 1060T430 1120Z', '#8fc9a6'),
    box(0, 1112, 750, 400, '#4fb0d9'),
    row(9, (i) => line(`M${20 + ((i * 277) % 660)} ${1136 + (i % 5) * 26}q16 -8 32 0t32 0`, '#8fd3ec', 5)),
    // The boat sails between the flowers, whichever way they look.
    at(
      -300,
      0,
      shape('M548 1120H656L636 1146H566Z', '#d97b58') +
        shape('M596 1112V1010L650 1112Z', '#ffffff') +
        shape('M588 1112V1030L552 1112Z', '#ffe0b0'),
    ),
    // The balustrade, and the floor in front of it.
    box(0, 1226, 750, 34, wall) + box(0, 1250, 750, 10, '#e3cfae'),
    row(9, (i) =>
      shape(
        `M${14 + i * 88} 1260H${50 + i * 88}Q${44 + i * 88} 1290 ${58 + i * 88} 1330Q${60 + i * 88} 1372 ${46 + i * 88} 1390H${18 + i * 88}Q${4 + i * 88} 1372 ${6 + i * 88} 1330Q${20 + i * 88} 1290 ${14 + i * 88} 1260Z`,
        i % 2 ? '#fbead0' : wall,
      ),
    ),
    box(0, 1386, 750, 40, wall) + box(0, 1416, 750, 12, '#e3cfae'),
    box(0, 1426, 750, 600, '#e9a983'),
    row(5, (i) => line(`M0 ${1480 + i * (60 + i * 14)}H750`, '#d7926b', 5)),
    row(7, (i) => line(`M${375 + (i - 3) * 120} 1428L${375 + (i - 3) * 240} 2000`, '#d7926b', 5)),
  );
}
