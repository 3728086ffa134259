import crab from 'noto:crab';
import octopus from 'noto:octopus';
import fish from 'noto:tropical-fish';
import {
  at,
  backdrop,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  PHONE_SCREEN,
  placed,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const WATER = '#2b8fc4';
const SAND = '#f1d7a0';

/** Where the sea's surface is, down from the backdrop's upper edge. */
const SURFACE = 940;

const weed = (x: number, y: number, height: number, colour: string): string =>
  line(`M${x} ${y}q-26 -${height / 4} 0 -${height / 2}t0 -${height / 2}`, colour, 16);

/** Evening over a bay. Its bed is dry, as long as no sea lies over it. */
export const bay = backdrop(
  'bay',
  box(0, 0, 750, 2000, '#fff0c4'),
  circle(150, 800, 62, '#fff0cf'),
  row(3, (i) => oval(110 + i * 210, 730 + (i % 2) * 44, 96, 13, 'rgba(255,255,255,.55)')),
  shape('M0 900Q120 838 260 896T560 880T750 900V2000H0Z', '#b9cfa6'),
  shape(
    `M0 ${SURFACE - 14}Q200 ${SURFACE + 40} 400 ${SURFACE + 60}T750 ${SURFACE + 30}V2000H0Z`,
    shade(SAND),
  ),
  shape('M0 1250Q180 1190 380 1230T750 1200V2000H0Z', SAND),
  row(24, (i) => circle(scattered(i) * 750, 1280 + scattered(i, 4) * 340, 4, shade(SAND))),
  weed(66, 1290, 210, '#4f9f77'),
  weed(104, 1300, 140, '#6fb98a'),
  weed(690, 1270, 190, '#4f9f77'),
  // Planks on posts.
  row(2, (i) => box(452 + i * 220, 930, 34, 330, shade(shade(colours.wood)), 8)),
  box(400, 900, 370, 36, shade(colours.wood), 8),
  row(6, (i) => box(402 + i * 62, 892, 56, 30, colours.wood, 6)),
);

/** The sea, in small: it is shown 2.5 times as large, and so is the finger that parts it. */
export const sea = drawn(
  'sea',
  300,
  290,
  shape('M0 10q19 -9 38 0t38 0t38 0t38 0t38 0t38 0t38 0t38 0V290H0Z', tint(WATER, 0.25)),
  shape('M0 40q25 -9 50 0t50 0t50 0t50 0t50 0t50 0V290H0Z', WATER),
  shape('M0 120q25 9 50 0t50 0t50 0t50 0t50 0t50 0V290H0Z', shade(WATER)),
  // Somebody down there has a light, and it rings.
  row(3, (i) => circle(150, 150, 50 - i * 13, 'rgba(255,244,190,.2)')),
  row(2, (i) => at(150, 150, line('M30 -22Q42 0 30 22M42 -30Q58 0 42 30', '#ffeeb0', 4), i ? '-1 1' : 1)),
  row(7, (i) =>
    circle(138 + scattered(i) * 30, 112 - i * 13, 2 + scattered(i, 3) * 3, 'rgba(255,255,255,.6)'),
  ),
  row(9, (i) => line(`M${16 + ((i * 97) % 250)} ${64 + i * 24}q8 -5 16 0t16 0`, 'rgba(255,255,255,.28)', 3)),
);

/** The same below it, on tall phones. */
export const deep = drawn('deep', 750, 500, box(0, 0, 750, 500, shade(WATER)));

/** What has to be parted, as a rectangle of that picture. */
export const MIDDLE: [number, number][] = [
  [40, 50],
  [260, 50],
  [260, 220],
  [40, 220],
];

/** Water that runs off. */
export const strip = drawn('strip', 20, 200, box(0, 0, 20, 200, '#d9f4ff', 10));

const { width, height } = PHONE_SCREEN;
/** Not the owner's own. */
export const selfie = drawn(
  'selfie',
  width,
  height,
  box(0, 0, width, height, tint(WATER, 0.45)),
  row(9, (i) =>
    circle(scattered(i) * width, scattered(i, 2) * height, 6 + scattered(i, 5) * 12, 'rgba(255,255,255,.35)'),
  ),
  shape(`M0 ${height - 90}Q${width / 2} ${height - 130} ${width} ${height - 80}V${height}H0Z`, SAND),
  placed(fish, 70, 120, 130, -10),
  placed(octopus, 150, 290, 262),
  placed(crab, 216, 466, 130),
);
