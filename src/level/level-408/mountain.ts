/*
 * Draws the mountain, the cloud and the two huts, and exports the measures that the scene needs to
 * move somebody down the stairs. The stairs are worked out once from LEDGE, TREAD, RISER and
 * STEPS, and rock, grass and cracks all follow them. Measures in the scene count from the middle
 * with y up, whereas the drawings count from the top left with y down.
 */
import toilet from 'noto:toilet';
import {
  backdrop,
  box,
  circle,
  colours,
  drawn,
  faded,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

/** Down from the ledge, each so wide and so high. */
export const STEPS = 6;
/**
 * The descent in the scene uses the same two measures, so stairs and hops change together. Six
 * steps come to 300 across and 396 down.
 */
export const TREAD = 50;
export const RISER = 66;
/** The ledge's outer end. */
export const LEDGE = { x: -150, y: -20 };

const ROCK = '#8c7bb0';
/**
 * Turns the ledge's end into the backdrop's coordinates: 375 - 150 = 225 across and 1000 + 20 =
 * 1020 down.
 */
const [left, top] = [375 + LEDGE.x, 1000 - LEDGE.y];
/**
 * The foot of the stairs, 1020 + 6 * 66 = 1416.
 */
const bottom = top + STEPS * RISER;

/**
 * Path commands for the outline, each step first down and then across, from V1086H275 to
 * V1416H525. They continue from the ledge's end, so the path must already be at `left`, `top`.
 */
const stairs = Array.from(
  { length: STEPS },
  (_, i) => `V${top + (i + 1) * RISER}H${left + (i + 1) * TREAD}`,
).join('');

/**
 * x and y give the tip; the sides fall at 45 degrees, and the white cap reaches about a third of
 * the way down.
 */
const peak = (x: number, y: number, size: number, colour: string): string =>
  shape(`M${x - size} ${y + size}L${x} ${y}L${x + size} ${y + size}Z`, colour) +
  shape(
    `M${x} ${y}L${x + size * 0.3} ${y + size * 0.3}L${x + size * 0.1} ${y + size * 0.24}L${x - size * 0.08} ${y + size * 0.34}L${x - size * 0.3} ${y + size * 0.3}Z`,
    '#ffffff',
  );

/** A cliff with stairs, above the clouds. */
export const mountain = backdrop(
  'mountain',
  box(0, 0, 750, 2000, '#bdf0ea'),
  circle(600, 800, 56, '#fff4c2'),
  peak(430, 940, 340, '#a3cfdc'),
  peak(690, 1000, 310, '#92c0d3'),
  row(3, (i) => oval(420 + i * 150, 1310 + (i % 2) * 30, 130, 44, 'rgba(255,255,255,.7)')),
  shape(`M0 ${top}H${left}${stairs}H750V2000H0Z`, ROCK),
  row(14, (i) => {
    // 5 and 14 share no factor, so the 14 cracks get 14 different heights between 1180 and 1752,
    // in mixed order.
    const y = 1180 + ((i * 5) % 14) * 44;
    // No further than the stairs reach at that height.
    const edge = left + Math.min(STEPS, Math.floor((y - 20 - top) / RISER)) * TREAD;
    // The crack is 48 wide. With `scattered(i)` at 1 it starts at `edge` - 64 and ends 16 short of
    // the edge.
    return line(
      `M${20 + scattered(i) * (edge - 84)} ${y}l26 14l22 -10`,
      i % 2 ? shade(ROCK) : tint(ROCK, 0.2),
      7,
    );
  }),
  // Grass where one can stand.
  box(0, top - 6, left + 8, 22, colours.green, 8),
  row(STEPS, (i) => box(left + i * TREAD - 4, top + (i + 1) * RISER - 5, TREAD + 12, 17, colours.green, 7)),
  box(left + STEPS * TREAD - 6, bottom - 6, 600, 24, colours.green, 8),
);

/**
 * The cloud draws all of these in blue-grey, 10 lower, before any in white. That way the shade
 * shows only under the cloud as a whole and not between its puffs.
 */
const puffs: readonly [x: number, y: number, radius: number][] = [
  [228, 112, 78],
  [310, 180, 92],
  [106, 262, 92],
  [210, 250, 110],
  [340, 276, 74],
  [120, 354, 92],
  [206, 366, 92],
  [212, 180, 92],
];

/** The sort that settles on a mountain and stays. The first step and the last one look out of it. */
export const cloud = drawn(
  'cloud',
  440,
  480,
  puffs.map(([x, y, radius]) => circle(x, y + 10, radius, '#c3d8e6')).join(''),
  puffs.map(([x, y, radius]) => circle(x, y, radius, '#ffffff')).join(''),
  row(4, (i) => line(`M${110 + (i % 2) * 130} ${130 + i * 74}q34 -34 70 -4`, '#d9e8f1', 9)),
  // It has no idea.
  line('M168 236Q182 222 196 236M244 236Q258 222 272 236', '#8fb0c6', 8),
  line('M208 262Q220 274 232 262', '#8fb0c6', 7),
);

/**
 * The outline handed to `wiped`, in the cloud picture's own coordinates of 440 by 480.
 */
export const CLOUD: [number, number][] = [
  [160, 76],
  [240, 36],
  [392, 150],
  [410, 290],
  [296, 400],
  [200, 456],
  [100, 440],
  [20, 300],
  [80, 176],
];

/**
 * The door goes in after the planks and before the roof, so the roof covers its top. Both huts
 * share one size, which lets the scene swap their frames without a shift.
 */
const hut = (name: string, door: string) =>
  drawn(
    name,
    210,
    330,
    shadow(105, 316, 96),
    box(20, 60, 170, 256, shade(colours.wood), 6),
    row(5, (i) => line(`M${52 + i * 32} 66V312`, shade(shade(colours.wood)), 4)),
    door,
    shape('M0 76L105 8L210 76V92H0Z', shade(colours.red)),
    shape('M0 70L105 0L210 70V80H0Z', colours.red),
  );

/**
 * x and y lie between the notch, 10 above, and the tip, 20 below. On the open door it has the
 * colour of the dark inside, so it looks cut out.
 */
const heart = (x: number, y: number, colour: string): string =>
  shape(
    `M${x} ${y + 20}C${x - 34} ${y - 2} ${x - 20} ${y - 26} ${x} ${y - 10}C${x + 20} ${y - 26} ${x + 34} ${y - 2} ${x} ${y + 20}Z`,
    colour,
  );

/** A hut that he longs for. */
export const huts = {
  open: hut(
    'open',
    box(46, 104, 118, 208, '#4a3346', 6) +
      placed(toilet, 112, 262, 92) +
      shape('M46 104L14 90V326L46 312Z', colours.warm) +
      heart(30, 150, '#4a3346'),
  ),
  taken: hut(
    'taken',
    box(46, 104, 118, 208, colours.warm, 6) +
      faded(
        0.4,
        row(2, (i) => line(`M${86 + i * 38} 110V306`, shade(colours.warm), 4)),
      ) +
      heart(105, 156, '#ffe9a0') +
      circle(150, 216, 8, shade(colours.warm)),
  ),
};
