/*
 * Draws the soldier, the carton that hides two of his kind and the shelf they stand on. Each is a
 * stack of flat shapes, and the order does the work: arms before the coat, the coat before the
 * belts, the face before the cap and its strap. The contact shadows come first and lie near the
 * lower edge of their canvas, which is what the prefab goes by when it stands things on a shelf.
 */
import { at, box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

/**
 * The sleeves are drawn in a darker shade of this and before the body, so that they set themselves
 * off from it and seem to hang behind it.
 */
const COAT = '#dd4c45';
/**
 * Cap and boots share this colour; the gleam on the cap is a lighter tint of it.
 */
const FUR = '#2f2b38';

/** A tin soldier on his stand. */
export const soldier = drawn(
  'soldier',
  120,
  236,
  oval(60, 226, 46, 9, 'rgba(0,0,0,.14)') +
    oval(60, 220, 44, 11, shade(colours.green)) +
    oval(60, 216, 44, 10, colours.green),
  box(38, 160, 20, 44, '#35508a', 4) + box(62, 160, 20, 44, '#2c4476', 4),
  box(32, 194, 27, 20, FUR, 8) + box(61, 194, 27, 20, FUR, 8),
  line('M28 124V160M92 124V160', shade(COAT), 17) +
    circle(28, 168, 8, colours.skin) +
    circle(92, 168, 8, colours.skin),
  box(30, 108, 60, 64, COAT, 16),
  shape('M34 112L46 108L86 164L76 170Z', colours.white) + shape('M86 112L74 108L34 164L44 170Z', '#f0e8dc'),
  box(32, 156, 56, 10, colours.white, 3) + box(53, 154, 14, 14, colours.yellow, 3),
  oval(30, 114, 13, 7, colours.yellow) + oval(90, 114, 13, 7, colours.yellow),
  circle(60, 82, 32, shade(colours.skin)) + circle(60, 80, 31, colours.skin),
  circle(49, 82, 4.5, colours.ink) +
    circle(71, 82, 4.5, colours.ink) +
    line('M52 95Q60 100 68 95', colours.ink, 4),
  circle(40, 92, 6, 'rgba(240,90,70,.35)') + circle(80, 92, 6, 'rgba(240,90,70,.35)'),
  shape('M24 70Q16 4 60 4Q104 4 96 70Q60 54 24 70Z', FUR),
  line('M36 30Q42 16 56 13', tint(FUR, 0.25), 6),
  line('M30 72Q36 106 60 110Q84 106 90 72', colours.yellow, 4),
);

/**
 * The front is 240 wide and lies on a darker box of 272 with the same left edge, so a strip of 32
 * remains on the right as the side of the carton. The flap on top is a lighter tint, and the
 * arrows are a darker shade, turned by 180 degrees because the carton is upside down.
 */
const CARD = '#d9a765';

/** An upturned carton. Somebody looks out of its handle. */
export const carton = drawn(
  'carton',
  300,
  262,
  oval(150, 250, 146, 11, 'rgba(0,0,0,.16)'),
  box(14, 14, 272, 236, shade(CARD), 10) + box(14, 14, 240, 236, CARD, 10),
  box(4, 4, 292, 30, tint(CARD, 0.22), 8),
  box(84, 84, 100, 48, '#3c2616', 24),
  ...[112, 156].map(
    (x) =>
      circle(x, 108, 14, colours.white) +
      circle(x + 3, 109, 7, colours.ink) +
      circle(x, 106, 2.6, colours.white),
  ),
  at(134, 194, line('M-40 24V-10M-54 4L-40 -12L-26 4M14 24V-10M0 4L14 -12L28 4', shade(CARD), 8), 1, 180),
);

/** A long shelf. */
export const shelf = drawn(
  'shelf',
  710,
  70,
  ...[110, 600].map((x) => shape(`M${x - 12} 30H${x + 12}V56Q${x} 72 ${x - 12} 56Z`, '#c9793f')),
  box(0, 8, 710, 30, '#c9793f', 10) + box(0, 2, 710, 28, '#eda264', 10),
  row(4, (i) => line(`M${60 + i * 170} 16h70`, '#dd8f50', 4)),
);
