/*
 * Draws a penguin, the mud that covers him, and a dress-code sign. Penguin and mud share one 380
 * by 480 canvas and the same outline paths, so the mud lies exactly over him when both are placed
 * alike. The mud is cut to his body, wings and feet, and the eyes are painted again on top. BIRD
 * repeats his outline as plain points and has to be kept in step by hand.
 */
import {
  at,
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  oval,
  row,
  scattered,
  shade,
  shadow,
  shape,
  symmetric,
  tint,
} from '../../look';

/**
 * The suit on the sign takes this colour too, so that it matches the penguin's coat.
 */
const COAT = '#2f3447';
const MUD = '#8a6242';
/**
 * Half of the 380 wide canvas. A point at x is mirrored to 380 - x: the foot at 140 gets its
 * partner at 240.
 */
const AXIS = 190;
const pair = symmetric(AXIS);

const BODY =
  'M190 14C270 14 312 74 316 180C332 260 330 400 270 444H110C50 400 48 260 64 180C68 74 110 14 190 14Z';
const WING = 'M74 190C30 220 6 300 20 372Q34 388 50 370Q84 320 92 230Z';
/**
 * WING mirrored by hand, 74 becoming 306 and 20 becoming 360. The penguin mirrors WING itself, but
 * the mud's mask is made from a list of paths, so a change to WING must be repeated here.
 */
const OTHER_WING = 'M306 190C350 220 374 300 360 372Q346 388 330 370Q296 320 288 230Z';
/**
 * Used in both pictures at the same spot, so the eyes don't jump when the mud goes.
 */
const eyes = pair(
  circle(150, 112, 15, '#ffffff') + circle(152, 113, 9, '#22202c') + circle(149, 109, 3, '#ffffff'),
);
const beak = shape('M158 140Q190 126 222 140Q214 172 190 176Q166 172 158 140Z', colours.orange);

/** He was born in his best suit. */
export const penguin = drawn(
  'penguin',
  380,
  480,
  shadow(190, 460, 150),
  pair(oval(140, 446, 48, 20, colours.orange)),
  pair(shape(WING, shade(COAT))),
  shape(BODY, COAT),
  pair(shape('M190 84C150 56 104 74 104 122C104 160 130 180 190 190Z', '#fdfbf5')),
  shape(
    'M190 176C120 182 96 240 98 310C100 390 140 432 190 434C240 432 280 390 282 310C284 240 260 182 190 176Z',
    '#fdfbf5',
  ),
  eyes,
  beak,
  shape('M190 206L142 182V236ZM190 206L238 182V236Z', colours.red),
  circle(190, 208, 14, shade(colours.red)),
  row(3, (i) => circle(190, 262 + i * 46, 8, COAT)),
  line('M96 90Q112 50 150 34', tint(COAT, 0.3), 8),
);

/**
 * The blade starts at 0,0, so x and y place its base and not its middle.
 */
const leaf = (x: number, y: number, degrees: number, colour: string): string =>
  at(
    x,
    y,
    shape('M0 0Q16 -30 52 -22Q44 12 0 0Z', colour) + line('M4 -2L40 -16', shade(colour), 4),
    1,
    degrees,
  );

/** Some puddles are deeper than they look. Only the eyes are clean. */
export const mud = drawn(
  'mud',
  380,
  480,
  inside(
    'muddy-bird',
    [BODY, WING, OTHER_WING].map((part) => shape(part, '#000')).join('') +
      row(2, (i) => oval(140 + i * 100, 446, 48, 20, '#000')),
    box(0, 0, 380, 480, MUD) +
      row(30, (i) =>
        oval(
          scattered(i) * 380,
          scattered(i, 2) * 480,
          18 + scattered(i, 3) * 34,
          12 + scattered(i, 4) * 22,
          i % 2 ? shade(MUD) : tint(MUD, 0.14),
        ),
      ),
  ),
  row(7, (i) => shape(`M${82 + i * 34} 430q12 ${30 + scattered(i, 5) * 20} 24 0Z`, MUD)),
  leaf(230, 60, 10, '#7fae57'),
  leaf(86, 300, -30, '#c98b4a'),
  leaf(262, 330, 30, '#7fae57'),
  line('M120 240q30 -16 64 4M130 226l8 26M146 222l6 30M162 226l4 26', '#efe6d8', 6),
  eyes,
);

/**
 * Clockwise from the crown, in the canvas's own coordinates with y running down. It is coarser
 * than the drawn shape: straight edges join the wing tips at y 370 to the hem at 444.
 */
export const BIRD: [number, number][] = [
  [190, 14],
  [290, 80],
  [318, 190],
  [360, 370],
  [270, 444],
  [110, 444],
  [20, 370],
  [62, 190],
  [90, 80],
];

/** The house rules, for those who can't read. */
export const dressCode = drawn(
  'dress-code',
  190,
  420,
  shadow(95, 404, 70),
  box(86, 200, 18, 204, shade(colours.warm), 6),
  box(4, 6, 182, 220, shade(colours.warm), 20),
  box(4, 0, 182, 218, colours.warm, 20),
  box(20, 16, 150, 186, '#fff7e6', 12),
  shape('M46 190Q40 110 66 74H124Q150 110 144 190Z', COAT),
  shape('M72 74H118L95 150Z', '#ffffff'),
  shape('M95 92L70 78V106ZM95 92L120 78V106Z', colours.red),
);
