/*
 * Draws the knight of this level twice from the same armour, once sad and once glad, and a
 * skeleton that fits underneath. The parts are strings of shapes joined in painting order, so
 * whatever comes later covers what came before. All three pictures share one canvas size and the
 * same outlines for helmet and breastplate, which lets the skeleton line up with the knight. The
 * local name bouquet is bound to the wilted flower, and rose to the fresh bouquet.
 */
import rose from 'noto:bouquet';
import broken from 'noto:broken-heart';
import butterfly from 'noto:butterfly';
import note from 'noto:musical-notes';
import bouquet from 'noto:wilted-flower';
import { BONE, GLOW } from '../../component/consultation';
import {
  box,
  circle,
  colours,
  drawn,
  line,
  mirrored,
  oval,
  placed,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

/**
 * The level places the body at -370, half of this height, as a plain number, so a new height must
 * be carried over there.
 */
const [WIDTH, HEIGHT] = [520, 740];
const MIDDLE = WIDTH / 2;
const STEEL = '#b7c3d4';
const [DARK, LIGHT] = [shade(STEEL), tint(STEEL, 0.5)];

/**
 * Only the left leg is drawn; armour() mirrors it around MIDDLE for the other side.
 */
const leg =
  shape('M170 500H248V640H176Z', DARK) +
  shape('M176 500H240V630H182Z', STEEL) +
  circle(208, 570, 30, DARK) +
  circle(206, 567, 25, LIGHT) +
  shape('M150 690Q150 636 204 636H250V690Z', DARK) +
  shape('M158 680Q160 644 204 644H242V680Z', STEEL);
/**
 * The same path is stroked twice, 54 wide in dark and 42 in steel, which leaves a dark edge of 6
 * on each side.
 */
const arm = (elbow: string): string =>
  line(elbow, DARK, 54) +
  line(elbow, STEEL, 42) +
  circle(134, 318, 48, DARK) +
  circle(132, 314, 40, LIGHT) +
  circle(132, 314, 9, DARK);

const plume =
  shape('M262 66C230 -6 330 -20 366 30C396 74 388 132 360 160C364 104 330 70 270 78Z', colours.red) +
  line('M282 50Q336 38 360 100', tint(colours.red, 0.35), 9);

/**
 * The second arm bends differently, to hold the flower: its path ends at x 80, which mirrors to
 * 440, where the hand is painted. The flower comes before that hand so the fingers cover the
 * stalk, and the mirrored shoulder comes last to lie over the breastplate.
 */
const armour = (flower: typeof rose): string =>
  shadow(MIDDLE, 696, 170) +
  plume +
  leg +
  mirrored(MIDDLE, leg) +
  arm('M130 326Q70 400 118 470') +
  mirrored(MIDDLE, line('M130 326Q64 372 80 430', DARK, 54) + line('M130 326Q64 372 80 430', STEEL, 42)) +
  shape('M142 300Q260 250 378 300L362 500Q260 546 158 500Z', DARK) +
  shape('M150 302Q260 260 366 302L350 490Q260 532 168 490Z', STEEL) +
  line(`M${MIDDLE} 282V512`, DARK, 7) +
  line('M182 322Q220 300 244 300', colours.white, 11) +
  row(4, (i) =>
    line(`M${168 + i * 3} ${440 + i * 22}Q${MIDDLE} ${474 + i * 22} ${352 - i * 3} ${440 + i * 22}`, DARK, 6),
  ) +
  placed(flower, 436, 372, 130, 16) +
  circle(438, 430, 33, DARK) +
  circle(436, 427, 26, STEEL) +
  mirrored(MIDDLE, circle(134, 318, 48, DARK) + circle(132, 314, 40, LIGHT) + circle(132, 314, 9, DARK));

/**
 * The gap is painted over the steel shell. The ridge ends at y 126, just above the slit, whose top
 * edge reaches 129 in the middle.
 */
const helmet = (gap: string): string =>
  shape('M150 186C146 84 194 48 260 48S374 84 370 186Q366 278 260 286Q154 278 150 186Z', DARK) +
  shape('M158 180C156 92 200 58 260 58S358 92 356 180Q350 268 260 274Q164 268 158 180Z', STEEL) +
  line('M188 118Q206 84 240 78', colours.white, 12) +
  gap +
  line(`M${MIDDLE} 58V126`, DARK, 8);

/**
 * Two rows of four: i 5 gives column 1 and row 1, so x 242 and y 252.
 */
const holes = row(8, (i) => circle(206 + (i % 4) * 36, 232 + (i >> 2) * 20, 5, DARK));
const knight = (name: string, flower: typeof rose, gap: string) =>
  drawn(name, WIDTH, HEIGHT, armour(flower), helmet(gap + holes));

const slit = shape('M170 140Q260 118 350 140V192Q260 212 170 192Z', '#39313f');
const eye = (x: number): string => circle(x, 166, 20, colours.white);
/**
 * The pupils sit below the centres of the eyes and the brows rise towards the middle, which makes
 * the look downcast.
 */
export const sadKnight = knight(
  'sad-knight',
  bouquet,
  slit +
    eye(218) +
    eye(302) +
    circle(222, 173, 10, colours.ink) +
    circle(298, 173, 10, colours.ink) +
    line('M194 148L240 138M326 148L280 138', '#39313f', 9),
);
export const gladKnight = knight(
  'glad-knight',
  rose,
  slit + line('M196 174Q218 144 240 174M280 174Q302 144 324 174', colours.white, 10),
);

/** His heart, from the middle of the picture (y up). */
export const HEART = { x: 34, y: HEIGHT / 2 - 356 };

/**
 * The two knobs at an end always sit side by side, 7 to the left and right, whatever the slant of
 * the bone.
 */
const bone = (x1: number, y1: number, x2: number, y2: number): string => {
  const ends = [
    [x1, y1],
    [x2, y2],
  ].map(([x, y]) => circle(x - 7, y, 9, BONE) + circle(x + 7, y, 9, BONE));
  return line(`M${x1} ${y1}L${x2} ${y2}`, BONE, 11) + ends.join('');
};
/**
 * Leg, foot, arm and hand of one side, following the legs and the hanging arm of the armour.
 */
const half =
  bone(206, 520, 206, 560) +
  bone(206, 584, 206, 640) +
  oval(190, 668, 28, 10, BONE) +
  bone(146, 320, 108, 390) +
  bone(108, 406, 118, 456) +
  circle(120, 478, 14, BONE);

/** Under the armour: a tune in his head, butterflies in his belly. */
export const skeleton = drawn(
  'skeleton',
  WIDTH,
  HEIGHT,
  shape('M150 186C146 84 194 48 260 48S374 84 370 186Q366 278 260 286Q154 278 150 186Z', GLOW),
  shape('M142 300Q260 250 378 300L362 500Q260 546 158 500Z', GLOW),
  half,
  mirrored(MIDDLE, half),
  circle(MIDDLE, 160, 80, BONE),
  box(224, 214, 72, 48, BONE, 18),
  circle(230, 172, 19, GLOW),
  circle(290, 172, 19, GLOW),
  shape('M260 188L250 208H270Z', GLOW),
  row(3, (i) => line(`M${242 + i * 18} 232V250`, GLOW, 5)),
  placed(note, 260, 116, 54),
  row(9, (i) => box(MIDDLE - 10, 280 + i * 24, 20, 17, BONE, 7)),
  row(4, (i) =>
    line(
      `M${MIDDLE - 20} ${306 + i * 26}Q${172 + i * 3} ${300 + i * 26} ${180 + i * 3} ${326 + i * 26}M${MIDDLE + 20} ${306 + i * 26}Q${348 - i * 3} ${300 + i * 26} ${340 - i * 3} ${326 + i * 26}`,
      BONE,
      9,
    ),
  ),
  placed(broken, MIDDLE + HEART.x, 356, 74),
  placed(butterfly, 214, 452, 56, -16),
  placed(butterfly, 306, 470, 48, 22),
  placed(butterfly, 262, 430, 34, 8),
  shape('M196 498Q260 524 324 498L306 524Q260 540 214 524Z', BONE),
);
