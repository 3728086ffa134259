import moonFace from 'noto:full-moon-face';
import rocket from 'noto:rocket';
import { at, box, circle, colours, drawn, line, oval, placed, row, shade, shape, tint } from '../../look';

/** The lady in the moon: lashes, blushes and a bow. Her lips come over her own small mouth. */
export const moon = drawn(
  'moon',
  420,
  400,
  circle(210, 200, 196, 'rgba(255,233,163,.14)') + circle(210, 200, 176, 'rgba(255,233,163,.2)'),
  placed(moonFace, 210, 200, 330),
  line('M128 158L106 150M134 146L116 132M146 138L136 120', '#7a4e12', 7),
  line('M292 158L314 150M286 146L304 132M274 138L284 120', '#7a4e12', 7),
  oval(108, 226, 26, 17, 'rgba(240,100,110,.35)') + oval(312, 226, 26, 17, 'rgba(240,100,110,.35)'),
  at(
    306,
    62,
    shape('M0 0L-56 -36Q-70 0 -52 34ZM0 0L56 -36Q70 0 52 34Z', colours.pink) +
      shape('M0 0L-52 34L-44 6ZM0 0L52 34L44 6Z', shade(colours.pink)) +
      circle(0, 0, 17, shade(colours.pink)) +
      circle(-3, -4, 12, tint(colours.pink, 0.25)),
    1,
    28,
  ),
);

/** A rocket that goes straight up. */
export const suitor = drawn('suitor', 260, 310, placed(rocket, 130, 159, 210, -45));

/** The place that he takes off from: a small world with a pad. */
export const world = drawn(
  'world',
  760,
  800,
  oval(380, 330, 470, 240, '#7564b8') +
    oval(380, 344, 470, 234, '#8d7bd0') +
    box(0, 344, 760, 456, '#8d7bd0'),
  ...[
    [110, 250, 44],
    [470, 196, 34],
    [640, 268, 52],
    [350, 290, 40],
  ].map(([x, y, r]) => oval(x, y, r, r * 0.36, '#7564b8') + oval(x, y + 4, r * 0.8, r * 0.24, '#6455a4')),
  at(
    220,
    170,
    box(-74, 0, 148, 18, '#c8ced6', 8) +
      row(5, (i) => shape(`M${-66 + i * 28} 2h14l-8 14h-14Z`, colours.warm)) +
      line('M-52 18L-64 46M52 18L64 46', '#a7b0ba', 9),
  ),
);
