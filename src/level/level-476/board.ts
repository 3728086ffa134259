import { box, circle, colours, drawn, line, row, shade, tint } from '../../look';

const FRAME = '#8fa3ad';

/** A board on wheels, as wide as a desk and more. Its curve only goes up. */
export const board = drawn(
  'board',
  420,
  480,
  ...[54, 366].map(
    (x) =>
      line(`M${x} 280V452M${x - 34} 452H${x + 34}`, shade(FRAME), 12) +
      circle(x - 30, 464, 11, '#4a5560') +
      circle(x + 30, 464, 11, '#4a5560'),
  ),
  box(0, 0, 420, 320, shade(FRAME), 14),
  box(0, 0, 420, 312, FRAME, 14),
  box(14, 14, 392, 284, '#fdfefe', 8),
  row(4, (i) => line(`M34 ${70 + i * 56}H386`, tint(FRAME, 0.65), 4)),
  line('M36 262L96 222L140 236L280 110L320 122L384 40', colours.go, 11),
  line('M352 40H386V74', colours.go, 11),
);
