import { at, box, colours, drawn, line, shade, shape, tint } from '../../look';

const CLOTH = '#e8635c';

const OUTLINE =
  'M196 10C262 10 302 52 302 104L358 70Q384 70 376 96L324 190C348 280 374 390 388 458Q356 486 326 464Q298 488 262 466Q230 490 196 468Q162 490 128 466Q94 486 62 466Q36 480 12 454C32 340 56 250 82 172C72 70 118 10 196 10Z';

/** It hangs over something with a head and, as it seems, a sword. */
export const cloth = drawn(
  'cloth',
  400,
  490,
  shape(OUTLINE, shade(CLOTH)),
  at(0, -8, shape(OUTLINE, CLOTH)),
  line(
    'M112 190C96 280 74 370 62 440M182 200C174 290 172 370 172 450M262 190C276 280 296 360 308 436',
    shade(CLOTH),
    8,
  ),
  line('M122 60Q146 26 186 22', tint(CLOTH, 0.45), 10),
  line('M146 196C134 280 122 360 114 430M224 200C232 290 240 370 242 440', tint(CLOTH, 0.22), 7),
);

export const CLOTH_OUTLINE: [number, number][] = [
  [196, 8],
  [292, 60],
  [302, 100],
  [372, 74],
  [324, 190],
  [386, 450],
  [14, 450],
  [82, 170],
  [96, 60],
];

/** For the speech, and for the scissors that go with it. */
export const plaque = drawn(
  'plaque',
  150,
  70,
  box(0, 5, 150, 65, shade(colours.yellow), 8),
  box(0, 0, 150, 64, colours.yellow, 8),
  line('M24 22H126M40 42H110', shade(colours.yellow), 7),
);
