import { at, box, circle, colours, drawn, line, oval, row, scattered, shade, tint } from '../../look';

/** A tile of the road is a little higher than it counts, so that no gap opens. */
const [WIDTH, HEIGHT] = [750, 960];

export const road = drawn(
  'road',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, '#9ccf73'),
  row(14, (i) =>
    circle(
      i % 2 ? 40 + scattered(i) * 90 : 620 + scattered(i) * 90,
      i * 68 + 30,
      24 + (i % 3) * 9,
      i % 3 ? '#79b556' : '#6aa54b',
    ),
  ),
  box(175, 0, 400, HEIGHT, '#c9c3b6'),
  box(195, 0, 360, HEIGHT, '#70778a'),
  row(6, (i) => box(369, i * 160 + 30, 12, 90, '#f5f0df', 6)),
);

/** A car from above. */
export const carFrom = (name: string, colour: string, ...extras: string[]) =>
  drawn(
    name,
    110,
    196,
    oval(55, 100, 54, 96, 'rgba(0,0,0,.13)'),
    row(4, (i) => box(i % 2 ? 88 : 4, i < 2 ? 28 : 134, 18, 38, '#2f3440', 7)),
    box(11, 4, 88, 186, shade(colour), 30),
    box(14, 4, 82, 180, colour, 28),
    box(24, 50, 62, 34, '#bfe4f5', 10),
    box(28, 88, 54, 46, tint(colour, 0.25), 10),
    box(26, 138, 58, 22, '#9fcbe0', 8),
    box(20, 8, 18, 10, '#fff3b0', 4) + box(72, 8, 18, 10, '#fff3b0', 4),
    ...extras,
  );

/** A truck is longer and squarer. */
export const truck = drawn(
  'truck',
  120,
  270,
  box(6, 70, 108, 196, shade(colours.cool), 10),
  box(6, 66, 108, 192, colours.cool, 10),
  row(4, (i) => line(`M20 ${100 + i * 40}H100`, shade(colours.cool), 5)),
  box(14, 4, 92, 66, colours.yellow, 18),
  box(24, 12, 72, 24, '#bfe4f5', 8),
);

/** A stop line across the road, with a light on either side. */
export const stopLine = drawn(
  'stop-line',
  460,
  130,
  box(50, 98, 360, 20, '#ffffff'),
  row(2, (side) =>
    at(
      side * 410 + 25,
      60,
      box(-24, -56, 48, 116, '#3b4152', 14) +
        circle(0, -36, 15, '#ff5a4f') +
        circle(-4, -41, 4, '#ffd0cc') +
        circle(0, 2, 15, '#5b6274') +
        circle(0, 40, 15, '#5b6274'),
    ),
  ),
);
