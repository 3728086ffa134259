/*
 * Draws the cannon, its ball, the target before and after the hit, the sign and the signs of wind.
 * Coordinates run from the top left with y downwards, whereas the scene that places the pictures
 * counts y upwards. Parts are painted in the order given, and many shapes lie on a darker twin
 * that shows as a rim.
 */
import { at, box, circle, colours, drawn, line, oval, row, shade, shadow, shape, tint } from '../../look';

const STEEL = '#4a5468';
/**
 * The barrel is drawn level about its own origin and then moved and tilted as a whole, so its
 * bands and muzzle stay in line when the -34 changes. The wheel follows, to lie over it, and the
 * hub covers the inner ends of the spokes.
 */
export const cannon = drawn(
  'cannon',
  260,
  230,
  shadow(116, 214, 104),
  at(
    120,
    120,
    box(-74, -42, 190, 84, shade(STEEL), 36) +
      box(-74, -42, 190, 72, STEEL, 34) +
      box(98, -50, 26, 100, shade(STEEL), 10) +
      box(-40, -42, 14, 80, colours.yellow) +
      oval(112, 0, 9, 34, '#232938'),
    1,
    -34,
  ),
  circle(104, 158, 56, shade(colours.wood)) + circle(104, 156, 50, colours.wood),
  row(8, (i) => at(104, 156, line('M0 0V-40', shade(colours.wood), 8), 1, i * 45)),
  circle(104, 156, 15, colours.yellow),
);

/**
 * The light spot is off the centre, which makes the spin of a missed shot visible.
 */
export const ball = drawn('ball', 70, 70, circle(35, 35, 32, '#2c3242'), circle(25, 24, 8, '#7d879c'));

const RED = '#ef5a50';
/**
 * The rings go from large to small, since each one covers the middle of the one before. Even
 * places are red: 106, 62 and 18.
 */
export const target = drawn(
  'target',
  230,
  320,
  shadow(115, 306, 84),
  line('M84 180L52 304M146 180L178 304M115 190V300', shade(colours.wood), 16),
  circle(115, 112, 108, shade(RED)),
  ...[106, 84, 62, 40, 18].map((radius, i) => circle(115, 108, radius, i % 2 ? '#fffaf0' : RED)),
  line('M52 60Q72 30 106 22', 'rgba(255,255,255,.5)', 9),
);

/** What is left of it. */
export const ruin = drawn(
  'ruin',
  260,
  170,
  shadow(130, 152, 100),
  line('M92 60L66 150M154 70L184 150M126 84V148', shade(colours.wood), 16),
  ...[
    [50, 128, 20],
    [208, 120, -34],
    [130, 138, 80],
  ].map(([x, y, turn]) =>
    at(
      x,
      y,
      shape('M-36 12Q-20 -30 32 -22Q20 18 -36 12Z', RED) +
        shape('M-20 6Q-8 -18 20 -14Q12 10 -20 6Z', '#fffaf0'),
      1,
      turn,
    ),
  ),
);

/**
 * The two steel heads must match the nails in the prefab. From the middle of the board at 260 they
 * are 2 and 84 to the right, just like the digits, and they lie where the holes of the plates
 * come.
 */
export const board = drawn(
  'board',
  520,
  330,
  box(86, 130, 22, 196, shade(colours.wood), 8) + box(412, 130, 22, 196, shade(colours.wood), 8),
  box(0, 4, 520, 140, shade(colours.wood), 22) + box(0, 0, 520, 136, '#c48a57', 22),
  box(14, 14, 492, 108, tint('#c48a57', 0.25), 14),
  circle(262, 30, 6, colours.steel) + circle(344, 30, 6, colours.steel),
);

/** A plate with a digit. It hangs on one nail. */
export const plate = drawn(
  'plate',
  84,
  110,
  box(0, 8, 84, 102, '#cdb98f', 14) + box(0, 4, 84, 100, '#fffaf0', 14),
  circle(42, 16, 7, '#8a6a52') + circle(42, 14, 4, '#f3e3c3'),
);

/** It points to where the wind blows. */
export const sock = drawn(
  'sock',
  190,
  80,
  shape('M186 4V76L8 56V26Z', shade(colours.orange)),
  ...[0, 1, 2, 3, 4].map((i) => {
    // Stripes go from the wide end to the tip: the first spans 186 to 150, the last 42 to 6.
    const [from, end] = [186 - i * 36, 186 - (i + 1) * 36];
    // Half the height at x: 35 at 186, 15 at 8, and about 31 where the first two stripes meet.
    const half = (x: number) => 15 + ((x - 8) / 178) * 20;
    // The lower edge stops 4 short, so the darker shape beneath shows as a rim.
    return shape(
      `M${from} ${40 - half(from)}V${40 + half(from) - 4}L${end} ${40 + half(end) - 4}V${40 - half(end)}Z`,
      i % 2 ? colours.white : colours.orange,
    );
  }),
);
export const pole = drawn('pole', 24, 300, box(4, 0, 16, 296, '#b7c2cb', 8), circle(12, 13, 12, colours.red));

/** A line that the air draws when it is in a hurry. */
export const gust = drawn(
  'gust',
  230,
  60,
  line('M6 40H176Q214 38 208 18Q198 4 184 16', 'rgba(255,255,255,.85)', 9),
  line('M60 54H140', 'rgba(255,255,255,.6)', 7),
);
