import type { Picture } from '../../engine';
import {
  backdrop,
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

const DEEP = '#3d9fd1';
/** The height of the horizon in the picture of the whole scene, and the height at which ships float. */
const HORIZON = 1090;
export const WATERLINE = -270;

const streaks = row(16, (i) =>
  line(
    `M${30 + Math.round(scattered(i) * 640)} ${HORIZON + 24 + i * 9}q14 -8 28 0t28 0`,
    'rgba(255,255,255,.5)',
    4,
  ),
);

/** Cold water under a pale sky. */
export const openSea = backdrop(
  'open-sea',
  box(0, 0, 750, 2000, '#d3e9f4'),
  box(0, HORIZON - 60, 750, 80, '#e4f2f8'),
  shape(`M0 ${HORIZON}L60 ${HORIZON - 30}L96 ${HORIZON - 12}L150 ${HORIZON - 44}L230 ${HORIZON}Z`, '#c3dcea'),
  box(0, HORIZON, 750, 1100, tint(DEEP, 0.25)),
  streaks,
);

/** The water in front of everything that floats: what is below shines through. */
export const nearWater: Picture = drawn(
  'near-water',
  800,
  900,
  `<g opacity=".82">${shape(`M0 20${'q33 -20 66 0t66 0'.repeat(7)}V900H0Z`, DEEP)}</g>`,
  shape(`M0 130${'q50 -26 100 0t100 0'.repeat(4)}V900H0Z`, shade(DEEP)),
  row(9, (i) => line(`M${40 + i * 84} ${60 + (i % 3) * 22}q14 -9 28 0t28 0`, 'rgba(255,255,255,.55)', 5)),
);

const shipThat = (look: string): Picture =>
  drawn(
    'ship',
    210,
    210,
    box(56, 28, 26, 50, colours.red) + box(56, 40, 26, 14, colours.white),
    box(34, 74, 120, 60, colours.white, 8) + box(34, 66, 132, 14, shade(colours.white), 6),
    row(2, (i) => circle(76 + i * 42, 102, 14, '#2d3b55') + circle(81 + i * 42, 104, 6, colours.white)),
    shape('M4 130H206Q196 190 166 206H40Q14 190 4 130Z', colours.navy),
    box(4, 128, 200, 14, colours.red, 4),
    look,
  );

/** A ship that sails to the right and isn't happy about it. */
export const ship = shipThat(
  line('M62 92L84 84M132 92L110 84', '#2d3b55', 5) + line('M84 170Q97 156 110 170', colours.white, 6),
);
/** The same with a free way ahead. */
export const relievedShip = shipThat(line('M82 156Q97 174 112 156', colours.white, 6));

export const ice: Picture = drawn(
  'ice',
  260,
  300,
  shape('M6 190L40 96L78 108L112 16L166 40L196 118L226 110L254 190L220 270L130 296L50 268Z', '#bfe6f7'),
  shape('M6 190L40 96L78 108L112 16L128 110L96 190L50 268Z', '#e9f8fe'),
  shape('M112 16L166 40L150 110L128 110Z', '#ffffff'),
  line('M150 130L190 150M60 150L84 128', '#ffffff', 7),
);

/** The ice is a bad sort. */
export const grimFace: Picture = drawn(
  'grim-face',
  120,
  80,
  mirrored(60, line('M14 12L46 26', '#35607a', 8) + circle(36, 38, 9, '#35607a')) +
    line('M14 12L46 26', '#35607a', 8) +
    circle(36, 38, 9, '#35607a'),
  line('M38 68Q60 54 82 68', '#35607a', 7),
);

/** What is left: a cold puddle on the sea. */
export const slush: Picture = drawn('slush', 220, 40, oval(110, 20, 106, 16, 'rgba(255,255,255,.6)'));
