/*
 * Draws what level 85 needs beyond the ready-made emojis: the stand with its awning, a sausage and
 * the finished dish. The shapes are layered from dark to light, so that a darker edge shows
 * beneath each. The sausage is one of the emojis to choose from, while the dish stays hidden until
 * the end.
 */
import dogFace from 'noto:dog-face';
import { box, colours, drawn, line, oval, placed, row, shade, shadow, shape, tint } from '../../look';

/**
 * Shared, so that the sausage on offer and the one in the dish look alike.
 */
const [SAUSAGE, BUN] = ['#c9563c', '#e9a94f'];

/** A roof of cloth over a stand. */
export const awning = drawn(
  'awning',
  730,
  110,
  row(10, (i) => {
    // Even strips are red and odd ones white, so the awning starts with red and ends with white.
    const colour = i % 2 ? colours.white : colours.red;
    // Ten strips of 73 fill the width of 730 exactly: the last runs from 657 to 730.
    const x = i * 73;
    // The shaded oval lies 6 lower than the bright one and shows only as the rim of the scallop.
    // Its radius of 36.5 is half a strip, so the scallops touch without overlapping.
    return (
      box(x, 0, 73, 74, colour) +
      oval(x + 36.5, 74, 36.5, 28, i % 2 ? shade(colours.white) : shade(colours.red)) +
      oval(x + 36.5, 68, 36.5, 28, colour)
    );
  }),
  box(0, 0, 730, 10, 'rgba(255,255,255,.35)'),
);

/** The stand from its posts to its wheels. */
export const stand = drawn(
  'stand',
  720,
  620,
  shadow(360, 596, 340),
  row(2, (i) => box(24 + i * 652, 0, 20, 480, shade(colours.wood))),
  row(2, (i) => box(24 + i * 652, 0, 13, 480, colours.wood)),
  box(14, 430, 692, 140, shade(colours.yellow), 20),
  box(14, 430, 692, 130, colours.yellow, 20),
  row(9, (i) => box(44 + i * 74, 462, 40, 98, tint(colours.yellow, 0.45), 8)),
  box(0, 412, 720, 34, shade(colours.wood), 12),
  box(0, 408, 720, 28, '#c88f58', 12),
);

/**
 * Three strokes follow nearly the same curve: a dark one of 36, the body of 34 slightly higher,
 * and a thin gleam. The short strokes at both ends are the tips.
 */
export const sausage = drawn(
  'sausage',
  128,
  128,
  line('M26 88Q66 96 100 36', shade(SAUSAGE), 36),
  line('M26 84Q64 92 98 34', SAUSAGE, 34),
  line('M30 76Q62 80 88 34', tint(SAUSAGE, 0.4), 7),
  line('M14 94L8 102M108 22L114 12', shade(SAUSAGE), 8),
);

/** What the word says: a dog, well warmed, in a bun. */
export const dish = drawn(
  'dish',
  400,
  190,
  shadow(190, 176, 150),
  line('M58 96Q22 86 16 46', SAUSAGE, 18),
  shape('M40 110Q40 62 96 62H270Q330 62 330 110Z', shade(BUN)),
  box(50, 72, 270, 66, SAUSAGE, 33),
  line('M78 92q16 -20 32 0t32 0t32 0t32 0t32 0', colours.yellow, 11),
  shape('M34 112Q34 172 100 172H272Q338 172 338 112Q290 132 186 132T34 112Z', BUN),
  shape('M60 146Q110 160 186 158', 'none'),
  line('M70 146Q120 158 180 156', tint(BUN, 0.45), 8),
  placed(dogFace, 318, 82, 140),
);
