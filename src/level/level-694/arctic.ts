/*
 * Draws the arctic backdrop, the floe in three pieces, and the penguin and the bear in two moods
 * each. Halves and middle share their colours and their height of 200, so that they look like one
 * floe while they lie together. The animals are built from a common base plus extras, which keeps
 * the size equal when the level changes their frame.
 */
import cutlery from 'noto:fork-and-knife';
import penguinPicture from 'noto:penguin';
import bearFace from 'noto:polar-bear';
import {
  at,
  backdrop,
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
  shape,
  tint,
} from '../../look';

/**
 * The sea is three layers of this colour, from a light band far off to a shaded one in front.
 */
const WATER = '#4a9fc4';
/**
 * The top of the floe. It is laid over DEEP and ends higher up, at y 128 of 190, so the rest of
 * DEEP is seen as the side of the ice.
 */
const ICE = '#f2fbff';
const DEEP = '#a9d8ec';

/**
 * The foot is at 0,0, so a berg grows upwards from y at whatever size. Both stand at 1010 and the
 * water, drawn later, begins at 1006 and covers the foot. At size 1.1 the peak is 132 higher, at
 * 878.
 */
const berg = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    shape('M-90 0L-60 -70L-20 -60L10 -120L50 -50L90 0Z', '#d6eef8') +
      shape('M10 -120L50 -50L90 0H30Z', '#b9dcec'),
    size,
  );

/** Cold water under green lights. */
export const arctic = backdrop(
  'arctic',
  box(0, 0, 750, 2000, '#d5ecf0'),
  row(3, (i) =>
    line(
      `M-40 ${760 + i * 46}Q180 ${690 + i * 50} 380 ${770 + i * 36}T800 ${730 + i * 44}`,
      ['#b5ecd2', '#c9f0dc', '#b9e4ee'][i],
      34,
    ),
  ),
  berg(120, 1010, 1.1),
  berg(640, 1010, 0.8),
  box(0, 1006, 750, 1000, tint(WATER, 0.3)),
  shape('M0 1130q47 -22 94 0t94 0t94 0t94 0t94 0t94 0t94 0t94 0V2000H0Z', WATER),
  shape('M0 1480q47 22 94 0t94 0t94 0t94 0t94 0t94 0t94 0t94 0V2000H0Z', shade(WATER)),
  row(8, (i) => line(`M${40 + ((i * 211) % 620)} ${1190 + i * 66}q20 -12 40 0t40 0`, tint(WATER, 0.3), 7)),
);

/** Half a floe: its broken edge is on the right. */
const half = (name: string, isRight: boolean) => {
  // The corners between x 236 and 262 are the broken edge. Both layers need them, or the side
  // wouldn't fit the top.
  const shapes =
    shape('M8 60Q30 14 120 16H250L236 50L262 84L240 118L256 150L236 190H110Q20 176 8 60Z', DEEP) +
    shape('M8 52Q30 6 120 8H250L236 42L262 76L240 110L250 128H90Q14 116 8 52Z', ICE) +
    line('M50 60Q70 36 120 36', '#ffffff', 9);
  // 135 is half of 270, so the mirror image stays within the same picture: a corner at x 262 lands
  // at 8, and the broken edge of the right half faces left.
  return drawn(name, 270, 200, isRight ? mirrored(135, shapes) : shapes);
};
export const halves = { left: half('left', false), right: half('right', true) };

/** What still holds them together: no wider than a finger, so that one cut is enough. */
export const middle = drawn(
  'middle',
  84,
  200,
  shape('M6 16H78L70 50L82 84L68 118L78 150L68 190H16L6 150L14 118L2 84L14 50Z', DEEP),
  shape('M6 8H78L70 42L82 76L68 110L74 128H10L14 110L2 76L14 42Z', ICE),
  line('M42 10L32 44L52 68L38 100L46 126M32 44L18 56M52 68L68 60M38 100L24 112', '#7fbdd8', 7),
);

/**
 * A drop with its tip 16 above y and its round end up to 11 below: at 50,30 it lies between y 14
 * and 41. On the bear's face the same drop serves as a tear.
 */
const sweat = (x: number, y: number): string =>
  shape(`M${x} ${y - 16}Q${x + 13} ${y + 4} ${x} ${y + 11}Q${x - 13} ${y + 4} ${x} ${y - 16}Z`, '#5bb8ea');

/**
 * The extras are drawn over the penguin, so drops and hearts stay visible where they overlap him.
 */
const penguin = (name: string, ...more: string[]) =>
  drawn(name, 200, 220, placed(penguinPicture, 100, 120, 190), ...more);

/** He has read about bears, but didn't expect one. */
export const penguins = {
  worried: penguin('worried', sweat(50, 30), sweat(28, 62)),
  safe: penguin(
    'safe',
    shape('M46 52C22 34 28 14 42 18Q46 20 46 26Q48 20 52 18C66 16 70 34 46 52Z', colours.pink),
    shape('M24 84C10 74 14 62 22 64Q24 65 24 69Q26 65 28 64C36 62 40 74 24 84Z', colours.pink),
  ),
};

/**
 * From back to front: shadow, body, feet, head, extras. The head reaches down to y 184 and the bib
 * begins at 166, so the bib has to come after it.
 */
const bear = (name: string, ...more: string[]) =>
  drawn(
    name,
    280,
    300,
    oval(150, 282, 112, 13, 'rgba(0,0,0,.1)'),
    oval(150, 214, 98, 78, '#cfe3ee'),
    oval(150, 208, 96, 74, '#ffffff'),
    oval(96, 272, 36, 18, '#e6f1f7'),
    oval(204, 272, 36, 18, '#e6f1f7'),
    placed(bearFace, 150, 96, 176),
    ...more,
  );
/**
 * Kept apart because both bears wear it; it is plain SVG text, shape and dots joined. The dots are
 * at x 124, 150 and 176, the middle one 10 lower.
 */
const bib =
  shape('M96 166Q150 196 204 166L196 226Q150 254 104 226Z', colours.red) +
  row(3, (i) => circle(124 + i * 26, 208 + (i % 2) * 10, 6, colours.white));

/** He has brought his own cutlery. */
export const bears = {
  hungry: bear('hungry', bib, placed(cutlery, 40, 190, 92, -14)),
  sad: bear('sad', bib, sweat(112, 112), sweat(188, 112)),
};
