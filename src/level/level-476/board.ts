import { box, circle, colours, drawn, line, row, shade, tint } from '../../look';

const FRAME = '#8fa3ad';

/** A low board on wheels, as wide as most of the office. Its curve only goes up. */
export const board = drawn(
  'board',
  570,
  400,
  ...[90, 480].map(
    (x) =>
      line(`M${x} 160V376M${x - 34} 376H${x + 34}`, shade(FRAME), 12) +
      circle(x - 30, 386, 11, '#4a5560') +
      circle(x + 30, 386, 11, '#4a5560'),
  ),
  box(0, 0, 570, 186, shade(FRAME), 14),
  box(0, 0, 570, 178, FRAME, 14),
  box(13, 13, 544, 152, '#fdfefe', 8),
  row(3, (i) => line(`M30 ${50 + i * 38}H540`, tint(FRAME, 0.65), 4)),
  line('M34 144L110 122L170 132L400 62L452 72L528 30', colours.go, 11),
  line('M494 30H530V64', colours.go, 11),
);
