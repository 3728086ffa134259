/*
 * Draws the heart and tears its area into outlines, which the prefab and the answer both use, so
 * the two can't drift apart.
 */
import { torn } from '../../component/picture-puzzle';
import { box, circle, colours, drawn, line, oval, row, shade, shape } from '../../look';

const [WIDTH, HEIGHT] = [420, 384];

const outline =
  'M210 376C60 262 8 190 8 112C8 48 54 8 110 8C156 8 192 34 210 74C228 34 264 8 310 8C366 8 412 48 412 112C412 190 360 262 210 376Z';

/**
 * The outline is painted twice, shaded and then at .962 of its size, which leaves a dark rim,
 * thicker below.
 */
export const heart = drawn(
  'heart',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#ffe3e8'),
  row(30, (i) => circle(20 + (i % 6) * 76, 20 + Math.floor(i / 6) * 86, 6, '#ffd0d8')),
  shape(outline, shade(colours.red)),
  `<g transform="translate(8 4) scale(.962)">${shape(outline, colours.red)}</g>`,
  oval(104, 88, 40, 26, 'rgba(255,255,255,.55)'),
  line('M66 150Q62 176 76 202', 'rgba(255,255,255,.35)', 14),
);

export const outlines = torn(WIDTH, HEIGHT, 3, 2, 4);
