/*
 * Draws a child's crayon picture of a dog, the outlines along which it is torn, and the tape that
 * mends it. Shapes are strung together from back to front into sketch, which is then enlarged into
 * drawing. The outlines are made from the size of drawing, not of sketch, so they fit what is cut.
 */
import { torn } from '../../component/picture-puzzle';
import type { Picture } from '../../engine';
import { at, box, circle, drawn, line, oval, placed, row, shape } from '../../look';

/**
 * drawing widens this to 570, and 480 * 570 / 520 is about 526, its height there. Change these two
 * and that size has to follow.
 */
const [WIDTH, HEIGHT] = [520, 480];

const [FUR, SPOT, INK] = ['#f4b98a', '#c0713f', '#4a3b38'];

/** Wax crayon: strokes side by side that don't quite fill what they should. */
const filled = (x: number, y: number, width: number, height: number, colour: string): string =>
  line(
    `M${x} ${y}${Array.from({ length: Math.round(height / 9) }, (_, i) => `L${x + (i % 2 ? 2 : width)} ${y + i * 9 + 5}`).join('')}`,
    colour,
    12,
  );

const heart = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    shape('M0 20C-36 -6 -26 -32 -10 -30Q-2 -29 0 -18Q2 -29 10 -30C26 -32 36 -6 0 20Z', '#ec5d73'),
    size,
  );

/**
 * Five petals at steps of 1.26 radians, about a fifth of a full turn. The stem comes first so that
 * the blossom covers its top.
 */
const flower = (x: number, y: number, colour: string): string =>
  line(`M${x} ${y}q4 22 0 44`, '#5cb04a', 7) +
  row(5, (i) => circle(x + 11 * Math.cos(i * 1.26), y + 11 * Math.sin(i * 1.26), 8, colour)) +
  circle(x, y, 7, '#ffd25e');

/**
 * Fur goes down before the ink, or the crayon strokes would hide the outlines. The body comes
 * before the head, which overlaps it.
 */
const dog =
  filled(176, 268, 170, 96, FUR) +
  line('M170 262Q150 320 176 366M352 262Q372 316 350 366M170 262Q260 240 352 262M176 366H350', INK, 7) +
  row(4, (i) => line(`M${190 + i * 46} 366v42q10 8 22 0v-42`, INK, 7)) +
  line('M356 282Q410 262 398 214', INK, 8) +
  oval(286, 314, 34, 26, SPOT) +
  oval(214, 190, 78, 70, FUR) +
  `<ellipse cx="214" cy="190" rx="80" ry="71" fill="none" stroke="${INK}" stroke-width="7"/>` +
  shape('M146 150Q104 150 104 214Q112 240 134 222Q150 190 150 152Z', SPOT) +
  shape('M282 150Q324 150 324 214Q316 240 294 222Q278 190 278 152Z', SPOT) +
  line('M146 150Q104 150 104 214Q112 240 134 222M282 150Q324 150 324 214Q316 240 294 222', INK, 7) +
  circle(186, 182, 9, INK) +
  circle(243, 180, 11, INK) +
  oval(214, 208, 15, 10, INK) +
  line('M214 216Q212 236 190 232M214 216Q216 238 242 230', INK, 6) +
  shape('M204 236Q208 262 222 258Q232 250 226 234Z', '#ec5d73');

/**
 * The grass is laid before the dog so that his paws stand on it. The nine sun rays are 40 degrees
 * apart, which makes a full 360.
 */
const sketch: Picture = drawn(
  'sketch',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#fffdf4'),
  filled(24, 410, 470, 56, '#a5d977'),
  circle(440, 82, 40, '#ffd25e'),
  row(9, (i) => at(440, 82, line('M0 -52V-70', '#ffb84d', 8), 1, i * 40)),
  line('M60 92Q70 60 100 76Q120 46 148 74Q176 72 168 98Q110 108 60 92Z', '#7cc4ec', 7),
  at(-26, 34, dog),
  heart(410, 180, 1.5),
  heart(456, 250, 0.9),
  heart(66, 226, 1.1),
  flower(62, 344, '#9b7ede'),
  flower(452, 350, '#f0799f'),
);

/** What a child drew of its best friend, with wax crayons. */
export const drawing = drawn('drawing', 570, 526, placed(sketch, 285, 263, 570));

/**
 * Two by three makes six scraps, as many as the prefab has resting places for.
 */
export const outlines = torn(drawing.width, drawing.height, 2, 3, 4);

/** Sticky tape. */
export const tape = drawn(
  'tape',
  130,
  44,
  shape('M4 2H126L120 10L126 20L120 31L126 42H4L10 31L4 20L10 10Z', 'rgba(255,222,140,.85)'),
  box(12, 9, 106, 6, 'rgba(255,255,255,.5)', 3),
);
