import { box, circle, colours, drawn, line, row, shade, shadow, shape, tint } from '../../look';

const FRAME = '#4f6f9c';

/** A bus stop with a roof, as wide as two people. */
export const busStop = drawn(
  'bus-stop',
  300,
  480,
  shadow(150, 468, 140),
  box(30, 60, 240, 380, '#c4dbe8'),
  row(2, (i) =>
    shape(`M${60 + i * 100} 440L${150 + i * 100} 60H${190 + i * 100}L${100 + i * 100} 440Z`, '#d8e9f2'),
  ),
  box(22, 40, 18, 428, FRAME, 6) + box(260, 40, 18, 428, FRAME, 6),
  box(30, 352, 240, 20, colours.wood, 8) + box(30, 368, 240, 8, shade(colours.wood), 4),
  shape('M0 56Q0 14 40 10H260Q300 14 300 56Z', shade(colours.warm)),
  shape('M0 46Q0 6 40 2H260Q300 6 300 46Z', colours.warm),
  line('M34 20H150', tint(colours.warm, 0.5), 8),
);

/** One drop of rain, as it falls. */
export const drop = drawn('drop', 40, 40, line('M20 4V36', '#e9f6ff', 4));

/** Drops that jump off somebody who stands in the rain. */
export const splashes = drawn(
  'splashes',
  260,
  330,
  row(8, (i) => {
    const side = i % 2 ? 1 : -1;
    const [x, y] = [130 + side * (78 + (i % 3) * 14), 20 + i * 34];
    return line(`M${x} ${y}l${side * 14} -12`, '#8fd0f4', 8);
  }),
  row(3, (i) => circle(84 + i * 46, 8 + (i % 2) * 10, 7, '#8fd0f4')),
);
