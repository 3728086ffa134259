/*
 * Draws the aeroplane with its pig, the propeller and the landscape seen from high up. The
 * propeller is a picture of its own so that it can turn while the plane stays still, and NOSE
 * tells where to put it. That number follows from the drawing: the plane's box runs from -20 to
 * 390, so its middle is 185, and the nose circle sits at 232, which is 47 lower.
 */
import goggles from 'noto:goggles';
import pig from 'noto:pig-face';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  line,
  mirrored,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const RED = colours.red;

/**
 * The right half, with its root at x = 0 and the wing tip at 290. The plane uses it twice: moved
 * by 300 for the right side, and flipped about 150 for the left, where the root lands on 300 and
 * the tip on 10.
 */
const half =
  shape('M0 208L270 190Q290 190 290 206T270 226L0 246Z', shade(RED)) +
  shape('M0 200L270 182Q290 182 290 197T270 213L0 234Z', RED) +
  circle(226, 198, 17, colours.white) +
  circle(226, 198, 9, colours.cool) +
  line('M44 290L82 334', colours.steel, 12) +
  box(70, 316, 26, 52, '#2d3340', 12);

/** A pig in its aeroplane, seen from the front, without the propeller. */
export const plane = drawnRound(
  'plane',
  { left: 0, top: -20, right: 600, bottom: 390 },
  at(300, 0, half),
  mirrored(150, at(0, 0, half)),
  placed(pig, 300, 84, 164),
  placed(goggles, 300, 44, 136),
  circle(300, 234, 100, shade(RED)),
  circle(300, 228, 99, RED),
  shape('M214 178Q300 110 386 178Q300 150 214 178Z', '#bfe8fb'),
  circle(300, 232, 62, tint(RED, 0.25)),
);

/** How far below the plane's middle its nose is. */
export const NOSE = 47;

const blade = shape('M0 -14C-20 -40 -22 -96 -8 -126Q0 -134 8 -126C22 -96 20 -40 0 -14Z', colours.wood);
/**
 * Repeats the blade's end curve point for point, so that the yellow lies flush with the wood.
 */
const tip = shape('M-15 -106Q-13 -120 -8 -126Q0 -134 8 -126Q13 -120 15 -106Z', colours.yellow);

/**
 * The two blades lie level, at 90 and 270 degrees. They turn about (135, 135), the middle of the
 * picture, and the hub drawn over them hides their roots.
 */
export const propeller = drawn(
  'propeller',
  270,
  270,
  row(2, (i) => at(135, 135, blade + tip, 1, i * 180 + 90)),
  circle(135, 138, 27, shade(colours.yellow)),
  circle(135, 134, 26, colours.yellow),
  circle(127, 126, 9, tint(colours.yellow, 0.6)),
);

const cloud = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    oval(0, 22, 92, 24, '#e3f3fc') +
      circle(-34, 4, 34, '#ffffff') +
      circle(14, -12, 46, '#ffffff') +
      circle(56, 8, 28, '#ffffff') +
      box(-72, 4, 154, 34, '#ffffff', 17),
    size,
  );

/**
 * The 5 in the drawing of the fields is the length of this list and must change with it.
 */
const FIELDS = ['#a8dd74', '#8fcf5a', '#f2d97a', '#7dc06b', '#c3e58c'];

/** High above the fields. */
export const heights = drawn(
  'heights',
  750,
  2000,
  box(0, 0, 750, 2000, '#8fd3f7'),
  box(0, 1240, 750, 760, '#8fcf5a'),
  row(24, (i) => {
    // Here line is a row number and hides the drawing helper of that name until the callback ends.
    const [column, line] = [i % 4, Math.floor(i / 4)];
    // Odd rows are shifted by 70 so that the field edges don't line up. Field 5 is column 1 of row
    // 1: x = 200 - 60 + 70 = 210.
    const x = column * 200 - 60 + (line % 2) * 70;
    return shape(`M${x} ${1250 + line * 74}h186l14 64h-190Z`, FIELDS[Math.floor(scattered(i) * 5)]);
  }),
  line('M-20 1420Q240 1330 420 1450T790 1460', '#6fc0ea', 24),
  box(0, 1226, 750, 40, '#bfe6f8'),
  cloud(110, 1090, 1.15),
  cloud(640, 1180, 1.3),
  cloud(300, 1290, 0.9),
  cloud(90, 700, 0.8),
  cloud(668, 760, 0.7),
  cloud(560, 1480, 1),
);
