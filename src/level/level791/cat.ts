import { box, drawn, line, oval, row, shade, shadow, shape, tint } from '../../look';

/** As the face that goes with it. */
const FUR = '#ffc022';
const DARK = '#e59a1c';

/** A cat without its face: it sits, and one paw is up. */
export const cat = drawn(
  'cat',
  420,
  400,
  shadow(180, 378, 150),
  line('M70 330Q6 320 30 230Q40 196 62 206', DARK, 34),
  line('M70 326Q12 314 34 232Q42 204 60 210', FUR, 28),
  shape('M92 120Q170 70 250 120Q306 210 286 320Q270 376 176 376Q70 376 64 310Q52 210 92 120Z', DARK),
  shape('M96 112Q170 66 246 112Q300 206 280 312Q262 368 176 368Q78 368 72 304Q58 206 96 112Z', FUR),
  oval(186, 236, 58, 92, tint(FUR, 0.6)),
  row(3, (i) => line(`M${74 - i * 2} ${210 + i * 34}q26 4 40 -2`, DARK, 9)),
  oval(116, 356, 46, 24, DARK),
  oval(114, 352, 44, 22, tint(FUR, 0.2)),
  oval(232, 358, 44, 22, DARK),
  oval(230, 354, 42, 20, tint(FUR, 0.2)),
  line('M246 168Q330 176 372 112', DARK, 50),
  line('M246 164Q328 170 370 108', FUR, 42),
  oval(376, 98, 30, 28, tint(FUR, 0.2)),
  row(3, (i) => line(`M${364 + i * 12} 82v-9`, DARK, 5)),
);

/** What granny has so far. */
export const knitting = drawn(
  'knitting',
  190,
  190,
  line('M18 26L150 66M172 18L40 72', shade('#c9d3df'), 8),
  box(34, 58, 122, 122, '#d8437f', 12),
  row(7, (r) =>
    row(6, (c) => line(`M${44 + c * 18} ${72 + r * 15}l7 8l7 -8`, r % 2 ? '#f58ab4' : '#ffd0e2', 4)),
  ),
);

/** From her needles over the carpet to where the cat has its fun. */
export const thread = drawn(
  'thread',
  560,
  460,
  line('M14 10C60 130 -10 210 90 250S300 160 250 300S330 440 400 380S500 330 540 430', '#f0799f', 9),
);
