import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  mirrored,
  oval,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const STONE = '#cbb6de';

/** The window of the tower: from its middle, an arch with straight sides. */
const ARCH = 'M90 372V220A150 150 0 0 1 390 220V372Z';

export const chamber = drawn('chamber', 480, 600, shape(ARCH, '#6c4f86'), circle(300, 150, 90, '#7d5f99'));

/** A tower that one looks into. */
export const tower = drawn(
  'tower',
  480,
  640,
  `<path fill-rule="evenodd" d="M20 40H460V640H20Z${ARCH}" fill="${STONE}"/>`,
  box(420, 40, 40, 600, shade(STONE)),
  row(5, (i) => box(8 + i * 98, 0, 72, 60, i === 4 ? shade(STONE) : STONE, 6)),
  box(4, 44, 472, 22, tint(STONE, 0.35), 6),
  row(15, (i) => {
    const y = 90 + i * 36;
    const x = i % 2 ? 30 + scattered(i) * 20 : 396 + scattered(i) * 10;
    return y > 400 || i % 2 === 0 || x < 60
      ? box(x, y, 44, 20, i % 3 ? shade(STONE) : tint(STONE, 0.25), 5)
      : '';
  }),
  row(9, (i) => box(60 + ((i * 137) % 340), 440 + ((i * 61) % 170), 52, 22, tint(STONE, 0.22), 5)),
  `<path d="M90 366V220A150 150 0 0 1 390 220V366" fill="none" stroke="${tint(STONE, 0.5)}" stroke-width="20"/>`,
  box(58, 356, 364, 34, tint(STONE, 0.55), 10) + box(58, 380, 364, 12, shade(STONE), 6),
  // Roses climb up to her.
  line('M78 640C60 560 120 520 92 450S70 400 104 378', colours.green, 9),
  line('M404 640C430 570 372 520 398 460S420 410 384 380', colours.green, 9),
  ...[
    [78, 590],
    [108, 510],
    [84, 440],
    [414, 600],
    [384, 520],
    [408, 440],
  ].map(
    ([x, y], i) =>
      oval(x + 20, y + 10, 16, 9, shade(colours.green)) +
      circle(x, y, 16, i % 2 ? colours.pink : colours.red) +
      circle(x, y, 8, shade(i % 2 ? colours.pink : colours.red)),
  ),
);

export const tiara = drawn(
  'tiara',
  130,
  66,
  shape('M6 60L2 22L30 38L65 4L100 38L128 22L124 60Q65 44 6 60Z', colours.yellow),
  shape('M5 50Q65 34 125 50L124 60Q65 44 6 60Z', shade(colours.yellow)),
  circle(65, 32, 8, colours.pink) + circle(34, 42, 5, colours.cool) + circle(96, 42, 5, colours.cool),
);

const GREEN = '#7cc653';

const leg =
  line('M150 168C206 150 204 214 168 222', shade(GREEN), 26) +
  line('M168 222L196 250M168 222L172 258M168 222L146 248', shade(GREEN), 11) +
  line('M138 96C176 92 186 66 182 40', shade(GREEN), 18) +
  line('M182 40L168 24M182 40L184 18M182 40L200 28', shade(GREEN), 9);

/** A frog in the air, seen from above: he has eyes only for her. */
export const frog = drawn(
  'frog',
  220,
  270,
  leg + mirrored(110, leg),
  shape(
    'M110 22C160 22 172 92 166 150C160 206 140 226 110 226C80 226 60 206 54 150C48 92 60 22 110 22Z',
    GREEN,
  ),
  oval(110, 150, 30, 62, tint(GREEN, 0.25)),
  ...[
    [78, 130],
    [142, 130],
    [74, 172],
    [146, 172],
    [92, 204],
    [130, 200],
  ].map(([x, y]) => oval(x, y, 9, 11, shade(GREEN))),
  circle(70, 54, 25, GREEN) + circle(150, 54, 25, GREEN),
  circle(68, 48, 16, colours.white) + circle(152, 48, 16, colours.white),
  circle(71, 42, 9, colours.ink) + circle(149, 42, 9, colours.ink),
);

const daisy = (x: number, y: number, petals: string) =>
  at(x, y, row(5, (i) => at(0, 0, circle(0, -7, 5, petals), 1, i * 72)) + circle(0, 0, 4, colours.warm));

/** A pond with a leaf to jump from, and flowers round it. */
export const pond = drawn(
  'pond',
  620,
  210,
  oval(310, 108, 306, 98, '#5aa97f'),
  oval(310, 102, 292, 88, '#63c0c9'),
  line('M120 70H200M400 54H470M430 150H520', '#a4e2e6', 7),
  at(
    170,
    110,
    shape('M0 0L62 -26A70 34 0 1 0 68 6Z', shade(colours.green)) +
      shape('M0 -6L62 -32A70 34 0 1 0 68 0Z', colours.green),
    1.25,
  ),
  at(468, 96, shape('M0 0L-42 -18A48 22 0 1 1 -46 4Z', colours.green), 1) +
    row(5, (i) =>
      at(478, 82, oval(0, -16, 8, 17, i % 2 ? colours.pink : tint(colours.pink, 0.4)), 1, -60 + i * 30),
    ),
  daisy(24, 30, colours.pink) + daisy(588, 26, colours.white),
  daisy(70, 190, colours.white) + daisy(548, 192, colours.yellow) + daisy(592, 168, colours.pink),
);
