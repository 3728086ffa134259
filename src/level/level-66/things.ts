/*
 * Draws the four disguised things that are not ready-made pictures: egg, banana, pencil and melon
 * slice. Each is a stack of shapes in its own small coordinate space, where later shapes cover
 * earlier ones.
 */
import { at, box, circle, drawn, line, oval, row, shade, shape } from '../../look';

/** A fried egg, as the sun would look with a white beard. */
export const egg = drawn(
  'egg',
  190,
  170,
  shape(
    'M94 6C128 -4 150 18 158 42C186 54 196 88 174 110C176 144 140 168 112 154C88 176 44 166 36 138C4 134 -6 96 16 76C8 42 34 16 62 20C70 10 82 6 94 6Z',
    '#fffdf6',
  ),
  shape(
    'M16 78C22 126 84 148 178 104C176 144 140 168 112 154C88 176 44 166 36 138C10 134 0 102 16 78Z',
    '#eef1ee',
  ),
  circle(94, 82, 46, '#f6a92c'),
  circle(94, 78, 45, '#ffc93c'),
  line('M66 70Q72 50 92 46', '#fff0b8', 9),
);

/**
 * The underside is a shade of this colour, so both halves of the banana change together.
 */
const PEEL = '#ffd23e';

/** A banana that lies on its back. */
export const banana = drawn(
  'banana',
  220,
  100,
  shape(
    'M10 8L28 2C44 42 90 58 128 54C162 50 184 34 196 12L214 20C206 66 164 98 112 98C56 98 14 62 10 8Z',
    PEEL,
  ),
  shape(
    'M16 34C40 70 84 80 122 76C160 72 190 54 208 36C196 74 156 98 112 98C66 98 26 74 16 34Z',
    shade(PEEL),
  ),
  shape('M8 4L26 -2L32 14L12 20Z', '#7a5a2b'),
  shape('M198 8L216 18L210 30L194 22Z', '#7a5a2b'),
);

/** A pencil that stands on its end. */
export const pencil = drawn(
  'pencil',
  64,
  250,
  shape('M32 0L58 62H6Z', '#f6dcb4'),
  shape('M32 0L43 26H21Z', '#4b4453'),
  shape('M6 62Q15 50 24 62Q32 50 41 62Q50 50 58 62V196H6Z', '#ff7a6b'),
  box(6, 62, 17, 134, '#ff9a8a') + box(41, 62, 17, 134, '#dd5a52'),
  box(4, 192, 56, 24, '#b7c0c9', 3) + line('M6 204H58', '#8f9aa6', 4),
  box(6, 214, 52, 34, '#f7a3bd', 10),
);

/**
 * Radius of the rind, a half circle around x 110 that reaches from 6 to 214. Those ends are
 * written out in the path, so a new radius needs new ends, and the rings of 92 and 83 inside have
 * to follow. The seeds lie on a sine bow: the first at x 50 and about y 84, the middle one at 110
 * and 56.
 */
const RADIUS = 104;

/** A slice of melon, its rind up. */
export const melon = drawn(
  'melon',
  220,
  116,
  shape(`M6 110A${RADIUS} ${RADIUS} 0 0 1 214 110Z`, '#3f9b4f'),
  shape('M18 110A92 92 0 0 1 202 110Z', '#e3f4c4'),
  shape('M27 110A83 83 0 0 1 193 110Z', '#f2585f'),
  row(7, (i) => at(50 + i * 20, 92 - Math.sin(((i + 0.5) / 7) * Math.PI) * 36, oval(0, 0, 4, 7, '#4a2630'))),
);
