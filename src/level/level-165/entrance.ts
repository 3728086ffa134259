import happy from 'noto:slightly-smiling-face';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  firefighter,
  flattened,
  inside,
  line,
  placed,
  row,
  shade,
  shape,
  tint,
} from '../../look';

const WIDTH = 250;
const HEIGHT = 400;
const COLOUR = '#4f9fbf';

/** Who waits outside, as the door's window shows him. */
const visitor = flattened(
  'visitor',
  150,
  150,
  firefighter('visitor', { face: happy }, { y: -72, scale: 0.92 }),
);

/** The way out, behind the door: the frame, the street at night and the ground. */
export const doorway = drawn(
  'doorway',
  WIDTH + 44,
  HEIGHT + 22,
  box(0, 0, WIDTH + 44, HEIGHT + 22, shade(colours.white), 12),
  box(0, 0, WIDTH + 44, HEIGHT + 14, colours.white, 12),
  box(22, 22, WIDTH, HEIGHT, '#3f5f8f'),
  row(7, (i) => circle(50 + ((i * 83) % 210), 50 + ((i * 57) % 170), 4, '#ffe9a3')),
  shape(`M22 ${HEIGHT - 90}Q150 ${HEIGHT - 130} ${WIDTH + 22} ${HEIGHT - 90}V${HEIGHT + 22}H22Z`, '#4a7d6d'),
  shape(`M90 ${HEIGHT + 22}L130 ${HEIGHT - 104}H166L210 ${HEIGHT + 22}Z`, '#b9a58a'),
);

/** The door itself, with a round window. */
export const leaf = drawn(
  'leaf',
  WIDTH,
  HEIGHT,
  box(0, 0, WIDTH, HEIGHT, COLOUR, 4),
  box(0, 0, 10, HEIGHT, shade(COLOUR)),
  circle(125, 112, 88, shade(COLOUR)),
  circle(125, 108, 86, tint(COLOUR, 0.35)),
  inside(
    'door-window',
    circle(125, 108, 70, '#000'),
    box(55, 38, 140, 140, '#8fb8d8') + placed(visitor, 125, 116, 150),
  ),
  inside(
    'door-window',
    circle(125, 108, 70, '#000'),
    box(55, 38, 140, 140, 'rgba(190,225,245,.28)') +
      line('M70 150L150 40M104 176L190 62', 'rgba(255,255,255,.35)', 14),
  ),
  box(34, 286, 182, 92, tint(COLOUR, 0.16), 10),
  at(224, 262, circle(0, 3, 14, shade(colours.warm)) + circle(0, 0, 13, colours.yellow)),
);

/** Foam, as it flies out of the extinguisher. */
export const foam = drawn(
  'foam',
  150,
  120,
  circle(42, 70, 38, '#dfeaf2'),
  circle(108, 72, 40, '#dfeaf2'),
  circle(74, 48, 44, '#dfeaf2'),
  circle(42, 62, 34, '#ffffff'),
  circle(106, 64, 36, '#ffffff'),
  circle(74, 42, 40, '#ffffff'),
);

/** A red glow from the edges of the screen. */
export const glow = drawn(
  'glow',
  750,
  2000,
  '<radialGradient id="glow" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1" gradientTransform="translate(375 1000) scale(520 900)"><stop offset=".55" stop-color="#ff3b1f" stop-opacity="0"/><stop offset="1" stop-color="#ff3b1f" stop-opacity=".75"/></radialGradient>',
  box(0, 0, 750, 2000, 'url(#glow)'),
);

/** The star behind a knock's word. */
export const burst = drawn(
  'burst',
  170,
  150,
  shape(
    'M85 0L104 30L140 14L138 52L170 66L144 90L154 128L114 120L92 150L68 122L26 134L32 94L0 74L32 54L28 14L66 30Z',
    colours.yellow,
  ),
);
