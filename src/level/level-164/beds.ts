import { box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

/** The head of a bed with its pillow. */
export const headboard = drawn(
  'headboard',
  264,
  210,
  shape('M0 210V70Q0 0 70 0H194Q264 0 264 70V210Z', shade(colours.wood)),
  shape('M12 210V76Q12 14 74 14H190Q252 14 252 76V210Z', colours.wood),
  oval(132, 124, 104, 64, '#d6def0'),
  oval(132, 118, 104, 62, '#ffffff'),
);

/** A quilt that hides all but the head, and the foot of the bed. */
export const quilt = (colour: string) =>
  drawn(
    'quilt',
    276,
    226,
    box(8, 150, 260, 70, shade(colours.wood), 16),
    box(6, 10, 264, 176, shade(colour), 30),
    box(6, 10, 264, 164, colour, 30),
    row(8, (i) => circle(48 + (i % 4) * 60, 92 + Math.floor(i / 4) * 48, 9, tint(colour, 0.45))),
    box(2, 4, 272, 50, tint(colour, 0.7), 24),
    line('M30 42H246', tint(colour, 0.4), 5),
    box(0, 176, 276, 42, colours.wood, 16),
    box(14, 182, 248, 8, tint(colours.wood, 0.25), 4),
  );
