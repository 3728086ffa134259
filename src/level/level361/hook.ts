import { circle, colours, drawn, line, shade, shape, tint } from '../../look';

const STEEL = '#8c9bb0';
/** From the tip over the top and down: a hook, or the upper part of a question mark. */
const BEND = 'M10 30C8 14 20 6 33 6C48 6 58 16 58 29C58 42 48 46 40 53C35 58 34 62 34 70';
const TIP = 'M4 28L8 48L17 29Z';

/** A question mark with a rather sharp end. */
export const questionMark = drawn(
  'question-mark',
  68,
  100,
  line(BEND, colours.ink, 11),
  shape(TIP, colours.ink),
  circle(34, 89, 7.5, colours.ink),
  line('M22 14Q27 10 34 10', '#a58a76', 4),
);

/** The same of steel, as it is worn. */
export const hook = drawn(
  'hook',
  68,
  100,
  line(BEND, shade(STEEL), 14),
  shape('M2 26L7 52L19 29Z', shade(STEEL)),
  line(BEND, STEEL, 9),
  line('M20 16Q26 10 35 10', tint(STEEL, 0.7), 4),
  circle(34, 85, 13, shade(STEEL)),
  circle(34, 83, 10, tint(STEEL, 0.25)),
);
