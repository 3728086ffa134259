/*
 * Draws the mammoth and the elephant under her coat, the legs with and without hair, and the coat
 * by itself. All hair is made of single locks; `coatOf` lays them in overlapping rows. Both leg
 * pictures keep to the outline of the two pillars, so the smooth legs cover the hairy ones without
 * any wall colour behind them. Mammoth and elephant share one frame and the same tusks and trunk
 * shape, so that they can stand on the same spot. A few locks remain on the smooth legs to hold
 * the nest, and HAIRY leaves out the area beside it.
 */
import type { Picture } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  inside,
  line,
  oval,
  row,
  scattered,
  shade,
  shape,
  symmetric,
  tint,
} from '../../look';

const FUR = '#9a6a48';
const SKIN = '#9fa9bb';
const INK = '#3b2c30';
const IVORY = '#fff4dc';

const WIDTH = 300;
const HEIGHT = 230;
const both = symmetric(WIDTH / 2);

/** Two pillars. */
const pillar = 'M16 0H136V190Q138 224 112 226H34Q10 224 12 190Z';
/**
 * The second half is the first pillar mirrored by hand about x 150: 16 becomes 284 and 136 becomes
 * 164. Whoever changes `pillar` has to change these numbers as well, or hair and skin get
 * different outlines on the right.
 */
const pillars = shape(`${pillar}M284 0H164V190Q162 224 188 226H266Q290 224 288 190Z`, '#000');

/** A lock of hair that hangs down. */
const lock = (x: number, y: number, length: number, colour: string): string =>
  shape(
    `M${x} ${y}Q${x + 24} ${y + length * 0.45} ${x + 3} ${y + length}Q${x - 24} ${y + length * 0.5} ${x} ${y}Z`,
    colour,
  );

/** Rows of hair, the upper ones over the lower ones. */
const coatOf = (rows: number, across: number, from: { x: number; y: number }, size: number): string =>
  row(rows * across, (i) => {
    // Counts the rows from the bottom up, because what is drawn later lies on top. With 7 rows of
    // 11, lock 0 belongs to level 6, the lowest, and lock 76 to level 0, the uppermost.
    const [level, place] = [rows - 1 - Math.floor(i / across), i % across];
    // Odd rows move by half a step to cover the gaps between the locks below. At size 62 a step is
    // 32.24 and the shift 16.12.
    const x = from.x + place * size * 0.52 + (level % 2) * size * 0.26;
    // Every third lock is lighter. As neither 11 nor 10 locks in a row divide by three, the light
    // ones wander from row to row and form no stripes.
    const colour = i % 3 ? FUR : tint(FUR, 0.14);
    // Rows are 0.6 of the size apart while a lock is about the full size long, so each row hangs
    // over the next: 37.2 against at least 62, if `scattered` is not negative.
    return lock(Math.round(x), from.y + Math.round(level * size * 0.6), size + scattered(i) * 14, colour);
  });

/**
 * Three nails at x 46, 75 and 104, mirrored to 254, 225 and 196 for the other foot.
 */
const nails = both(row(3, (i) => oval(46 + i * 29, 219, 13, 12, IVORY)));

/** The same legs, with and without their hair. */
export const legs = {
  hairy: drawn(
    'hairy',
    WIDTH,
    HEIGHT,
    inside(
      'mammoth-legs',
      pillars,
      box(0, 0, WIDTH, HEIGHT, shade(FUR)) + coatOf(7, 11, { x: 0, y: -36 }, 62),
    ),
  ),
  smooth: drawn(
    'smooth',
    WIDTH,
    HEIGHT,
    both(shape(pillar, SKIN)),
    inside(
      'mammoth-legs',
      pillars,
      both(
        shape('M112 0H140V230H106Q124 120 112 0Z', shade(SKIN)) +
          line('M20 60q22 14 52 6M18 120q26 14 58 4M26 176q20 10 40 4', shade(SKIN), 5) +
          line('M30 8V40', tint(SKIN, 0.5), 7),
      ) + nails,
    ),
    // Something has to hold the nest.
    row(4, (i) => lock(238 + i * 16, 96, 44 - Math.abs(i - 1.5) * 8, i % 2 ? FUR : tint(FUR, 0.12))),
  ),
};

/** What there is to shave. Beside the nest nobody has to. */
export const HAIRY: [number, number][] = [
  [14, 0],
  [150, 0],
  [150, 130],
  [286, 130],
  [286, 222],
  [14, 222],
];

/**
 * Mirrors about the middle of the animals, half of the 460 in SIZE. The legs have their own axis
 * at 150.
 */
const sides = symmetric(230);

/**
 * Takes its colour as a parameter because the mammoth has it in fur and the elephant in skin. The
 * wider, darker stroke goes first and shows as an edge; five creases follow from y 222 to 310.
 */
const trunk = (colour: string): string =>
  line('M230 196Q232 286 212 314Q190 340 160 322', shade(colour), 54) +
  line('M228 192Q230 284 209 310Q190 334 162 318', colour, 46) +
  row(5, (i) => line(`M208 ${222 + i * 22}q20 8 40 0`, shade(colour), 4)) +
  oval(154, 314, 11, 17, shade(colour));

const tusks = sides(
  line('M168 216Q104 244 96 316', shade(IVORY), 24) + line('M166 214Q102 242 94 312', IVORY, 18),
);

/**
 * The mammoth looks out with these, and the elephant gets `happy` in the same place. Only the left
 * eye is given, at x 176; the right one comes out at 284.
 */
const eyes = sides(
  circle(176, 152, 11, INK) +
    circle(172, 148, 4, '#ffffff') +
    line('M164 144L154 138M170 138L163 130', INK, 4),
);
const happy = sides(line('M162 156Q176 138 190 156', INK, 6));

/** Both stand on the same spot; her coat hangs lower than her belly. */
const SIZE = { left: 0, top: -36, right: 460, bottom: 396 };

/** In her winter coat. */
export const mammoth: Picture = drawnRound(
  'mammoth',
  SIZE,
  shape('M32 330Q10 150 90 90Q230 -10 370 90Q450 150 428 330Z', shade(FUR)),
  row(17, (i) => lock(42 + i * 23, 306, 64 + scattered(i) * 16, shade(FUR))),
  coatOf(5, 10, { x: 62, y: 130 }, 70),
  sides(oval(112, 150, 42, 54, shade(FUR)) + oval(116, 150, 28, 38, '#d39a8c')),
  shape('M136 140Q136 60 230 58Q324 60 324 140Q324 232 230 236Q136 232 136 140Z', shade(FUR)),
  shape('M138 134Q138 58 230 56Q322 58 322 134Q320 222 230 226Q140 222 138 134Z', FUR),
  tusks,
  trunk(FUR),
  eyes,
  row(9, (i) =>
    lock(150 + i * 20, 36 + Math.abs(i - 4) * 5, 84 - Math.abs(i - 4) * 5, i % 2 ? FUR : tint(FUR, 0.12)),
  ),
  shape('M142 74Q152 8 230 8Q308 8 318 74Q230 44 142 74Z', FUR),
);

/** Without it. */
export const elephant: Picture = drawnRound(
  'elephant',
  SIZE,
  shape('M64 358Q42 190 130 130Q230 70 330 130Q418 190 396 358Q230 404 64 358Z', shade(SKIN)),
  shape('M72 352Q52 196 134 138Q230 80 326 138Q408 196 388 352Q230 394 72 352Z', SKIN),
  sides(
    shape('M150 70Q60 20 18 90Q0 170 60 222Q120 240 150 180Z', shade(SKIN)) +
      shape('M144 84Q70 42 36 100Q22 164 70 204Q116 216 142 170Z', '#e5b3b6'),
  ),
  shape('M136 140Q136 50 230 48Q324 50 324 140Q324 232 230 236Q136 232 136 140Z', shade(SKIN)),
  shape('M138 134Q138 48 230 46Q322 48 322 134Q320 222 230 226Q140 222 138 134Z', SKIN),
  tusks,
  trunk(SKIN),
  happy,
  sides(circle(160, 178, 13, 'rgba(255,130,140,.5)')),
  line('M230 48Q222 22 236 12M238 48Q250 30 262 30', FUR, 6),
);

/** She had it on all the time. */
export const coat: Picture = drawn(
  'coat',
  300,
  120,
  oval(150, 104, 140, 14, 'rgba(50,80,110,.2)'),
  shape('M14 100Q20 40 90 34Q150 0 214 34Q282 44 288 100Q150 122 14 100Z', shade(FUR)),
  row(12, (i) => lock(34 + i * 21, 38 + Math.abs(i - 5.5) * 5, 56, i % 3 ? FUR : tint(FUR, 0.12))),
  line('M120 44q30 16 62 0', colours.yellow, 6),
);
