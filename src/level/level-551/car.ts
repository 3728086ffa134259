/*
 * Draws a car seen from the front with a cat and a dog inside, and the mist that covers its
 * windscreen. Both pictures are 620 wide and use the same pane path from the same top left corner,
 * so the mist fits the glass when their top edges are aligned. Everything behind the glass, from
 * the seats to the paws on the wheel, is clipped to that pane.
 */
import cat from 'noto:cat-face';
import dog from 'noto:dog-face';
import map from 'noto:world-map';
import {
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shadow,
  shape,
  symmetric,
  tint,
} from '../../look';

const PAINT = colours.yellow;
/**
 * Half the width of 620. `pair` mirrors its shapes about this line, so wheels, mirrors and
 * headlamps are given for the left side only.
 */
const AXIS = 310;
const pair = symmetric(AXIS);

const PANE = 'M120 62Q310 34 500 62L556 262Q310 290 64 262Z';
/**
 * Serves as the clipping shape for `inside`, in the car as well as in the mist.
 */
const pane = shape(PANE, '#000');

/** A small car from the front, with who is in it. */
export const car = drawn(
  'car-front',
  620,
  600,
  shadow(310, 576, 290),
  pair(box(50, 470, 96, 110, colours.steel, 26)),
  pair(shape('M58 240Q-4 224 4 268Q12 292 62 278Z', shade(PAINT))),
  shape('M96 40Q310 -12 524 40L590 270V500Q590 530 556 530H64Q30 530 30 500V270Z', shade(PAINT)),
  shape('M96 34Q310 -18 524 34L586 264Q586 300 560 300H60Q34 300 34 264Z', PAINT),
  inside(
    'windscreen',
    pane,
    shape(PANE, '#4c5b73') +
      row(2, (i) => box(112 + i * 220, 96, 170, 220, '#63748f', 46)) +
      placed(cat, 196, 176, 148) +
      placed(map, 196, 262, 120) +
      placed(dog, 420, 164, 168) +
      `<ellipse cx="420" cy="272" rx="84" ry="40" fill="none" stroke="#22293a" stroke-width="15"/>` +
      row(2, (i) => circle(346 + i * 148, 248, 19, '#f1e2cf')),
  ),
  line('M120 62Q310 34 500 62L556 262Q310 290 64 262Z', shade(shade(PAINT)), 9),
  line('M310 282L200 262M330 284L470 262', colours.steel, 8),
  shape('M34 300Q310 330 586 300V430H34Z', PAINT),
  line('M170 322Q310 338 450 322', tint(PAINT, 0.5), 9),
  pair(
    circle(112, 374, 46, shade(PAINT)) + circle(112, 374, 36, '#fffbe0') + circle(100, 362, 12, '#ffffff'),
  ),
  box(200, 352, 220, 50, shade(shade(PAINT)), 22),
  row(5, (i) => box(222 + i * 38, 362, 24, 30, colours.steel, 8)),
  box(14, 436, 592, 56, '#cfd6df', 26),
  box(14, 436, 592, 20, '#eef2f6', 10),
  box(226, 424, 168, 60, colours.white, 10),
  // Its number plate gives a hint to those who know paws.
  oval(310, 462, 17, 13, colours.ink),
  row(4, (i) => circle(285 + i * 17, 446 - (i === 1 || i === 2 ? 8 : 0), 7, colours.ink)),
);

/** Breath on the inside of the windscreen, from two who pant a lot. */
export const mist = drawn(
  'mist',
  620,
  300,
  inside(
    'mist',
    pane,
    shape(PANE, '#dfe8ee') +
      row(22, (i) =>
        circle(
          60 + scattered(i) * 500,
          50 + scattered(i, 2) * 220,
          24 + scattered(i, 3) * 34,
          i % 2 ? '#e9f0f4' : '#d6e1e9',
        ),
      ) +
      row(16, (i) =>
        line(`M${90 + i * 29} ${120 + scattered(i, 6) * 90}v${14 + scattered(i, 7) * 30}`, '#c6d4de', 6),
      ) +
      // A finger has been here before.
      line(
        'M310 220C240 170 250 110 290 116Q306 120 310 138Q314 120 330 116C370 110 380 170 310 220',
        '#8fa1b5',
        15,
      ),
  ),
);

/**
 * The pane as a polygon, in the same coordinates as `PANE`; change the two together. The middle
 * points lie on the curves, not on their control points: the upper curve from 62 to 62 with
 * control 34 passes through (62 + 2 * 34 + 62) / 4 = 48, and the lower one through 276.
 */
export const PANE_OUTLINE: [number, number][] = [
  [120, 62],
  [310, 48],
  [500, 62],
  [556, 262],
  [310, 276],
  [64, 262],
];
