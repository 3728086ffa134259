/*
 * Draws the bottle with its fizz, the cap, the tabletop and a drop of foam. Bottle and fizz share
 * one canvas of 150 by 400, so they fit over each other when placed on the same spot, and the fizz
 * can be faded in by itself.
 */
import { box, circle, colours, drawn, line, oval, row, scattered, shade, shape, tint } from '../../look';

const SODA = '#ff9d3c';
/**
 * The outline is symmetrical about x 75, with a neck from 52 to 98 and a belly from 10 to 140.
 */
const BODY =
  'M52 0H98V92Q98 118 122 142Q140 160 140 190V372Q140 400 112 400H38Q10 400 10 372V190Q10 160 28 142Q52 118 52 92Z';

/**
 * The soda's outline runs 6 to 8 inside the glass, which leaves a green rim all round. Changing
 * one outline means changing the other.
 */
export const bottlePicture = drawn(
  'bottle',
  150,
  400,
  shape(BODY, '#7fc8a9'),
  shape(
    'M58 60H92V94Q92 122 116 146Q132 162 132 190V370Q132 390 112 390H38Q18 390 18 370V190Q18 162 34 146Q58 122 58 94Z',
    SODA,
  ),
  box(10, 226, 130, 96, colours.paper, 6),
  box(10, 226, 130, 12, colours.red),
  box(10, 310, 130, 12, colours.red),
  shape('M44 298L38 256L58 272L75 248L92 272L112 256L106 298Z', colours.red),
  line('M34 180Q28 196 28 214', 'rgba(255,255,255,.8)', 9),
  line('M64 14V70', 'rgba(255,255,255,.7)', 8),
);

/** Rises in the bottle while it is shaken. */
export const fizzPicture = drawn(
  'fizz',
  150,
  400,
  row(26, (index) =>
    circle(
      28 + scattered(index) * 94,
      160 + scattered(index, 2) * 60,
      4 + scattered(index, 3) * 7,
      '#fff3dc',
    ),
  ),
  row(12, (index) => circle(64 + scattered(index, 5) * 22, 30 + index * 10, 7, '#fff3dc')),
  row(14, (index) =>
    circle(
      28 + scattered(index, 7) * 94,
      334 + scattered(index, 8) * 44,
      3 + scattered(index, 9) * 6,
      '#fff3dc',
    ),
  ),
);

/**
 * Gives the zigzag from right to left, to be put in the middle of a path. With y 46 and depth 18
 * the tips are at x 100, 80, 60, 40 and 20 and y 64, just inside the cap's height of 66.
 */
const teeth = (y: number, depth: number) =>
  `${Array.from({ length: 5 }, (_, index) => `L${100 - index * 20} ${y + depth}L${90 - index * 20} ${y}`).join('')}`;

/** The right way up it closes a bottle; turned over, its teeth make a crown. */
export const capPicture = drawn(
  'cap',
  110,
  66,
  shape(`M14 12Q55 -6 96 12L108 46${teeth(46, 18)}L2 46Z`, shade(colours.warm)),
  shape(`M18 14Q55 -2 92 14L102 40${teeth(40, 15)}L8 40Z`, colours.yellow),
  oval(55, 13, 37, 8, tint(colours.yellow, 0.5)),
  circle(55, 31, 6, colours.red),
  circle(30, 30, 5, colours.cool),
  circle(80, 30, 5, colours.cool),
);

/** The table's top, seen from above its edge. */
export const tabletop = drawn(
  'tabletop',
  750,
  720,
  box(0, 0, 750, 330, '#f3d9bd'),
  box(0, 0, 750, 8, '#fbeedd'),
  line('M40 60H330M430 46H700M90 190H250M380 240H720M30 290H200', '#e8c7a3', 6),
  box(0, 330, 750, 50, '#c98f5f'),
  box(0, 380, 750, 340, '#a06f47'),
  line('M150 420V720M375 420V720M600 420V720', '#8d5f3b', 8),
);

export const foam = drawn('foam', 60, 60, circle(30, 30, 28, '#fff3dc'), circle(24, 22, 9, '#ffffff'));
