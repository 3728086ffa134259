import bucket from 'noto:bucket';
import fish from 'noto:fish';
import {
  at,
  backdrop,
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

const down = (y: number): number => 1000 - y;
const LAKE = '#5cc4c9';
/** The deck of the pier, on which all stand. */
export const DECK = -96;

/** A lake with a pier. Where fish used to be, there are rings on the water. */
export const lake = () =>
  backdrop(
    'lake',
    box(0, 0, 750, 2000, '#d5f2ee'),
    shape(
      `M0 ${down(70)}Q130 ${down(190)} 270 ${down(96)}T520 ${down(120)}T750 ${down(84)}V1000H0Z`,
      '#a9d9b4',
    ),
    shape(`M0 ${down(40)}Q200 ${down(110)} 400 ${down(52)}T750 ${down(70)}V1000H0Z`, '#86c795'),
    box(0, down(30), 750, 1400, tint(LAKE, 0.25)),
    box(0, down(-150), 750, 1200, LAKE),
    shape(
      `M0 ${down(-330)}Q94 ${down(-316)} 188 ${down(-330)}T375 ${down(-330)}T562 ${down(-330)}T750 ${down(-330)}V2000H0Z`,
      '#4fb3bd',
    ),
    row(12, (i) => {
      const [x, y] = [30 + scattered(i) * 620, down(-190 - scattered(i, 3) * 420)];
      return line(`M${x} ${y}q15 -9 30 0t30 0`, tint(LAKE, 0.45), 6);
    }),
    // The pier.
    row(
      4,
      (i) =>
        box(40 + i * 212, down(DECK), 34, 150, shade(colours.wood), 6) +
        oval(57 + i * 212, down(DECK - 148), 34, 9, tint(LAKE, 0.4)),
    ),
    box(0, down(DECK + 16), 750, 22, tint(colours.wood, 0.35)),
    row(9, (i) => line(`M${20 + i * 88} ${down(DECK + 14)}l-8 18`, colours.wood, 4)),
    box(0, down(DECK - 6), 750, 36, colours.wood) + box(0, down(DECK - 36), 750, 7, shade(colours.wood)),
  );

const rodOf = (name: string, width: number, height: number, d: string, x: number, y: number) =>
  drawn(
    name,
    width,
    height,
    line(d, '#7a4f30', 9),
    line(d, '#c98f54', 4),
    circle(x, y, 12, colours.steel) + circle(x, y, 5, tint(colours.steel, 0.5)),
  );

/** Her rod, held out and pulled up: from her hands at the lower left to its tip at the upper right. */
export const rod = rodOf('rod', 190, 200, 'M12 186Q90 90 180 12', 38, 156);
export const bentRod = rodOf('bent-rod', 170, 260, 'M12 246Q56 90 158 40', 28, 206);

/** A float and what hangs below it. */
export const hook = drawn(
  'hook',
  70,
  150,
  line('M35 46V92', '#eef6f7', 4),
  shape('M35 4C54 4 58 22 58 30H12C12 22 16 4 35 4Z', colours.red) +
    shape('M12 30H58C58 46 46 56 35 56S12 46 12 30Z', colours.white),
  line('M35 90V118Q35 138 52 134Q64 130 60 112', '#6b7482', 7),
  line('M60 112L50 118', '#6b7482', 6),
  line('M38 128Q22 136 16 122Q10 110 22 108', '#f08a8a', 9),
);

/** A ring on the water round the boy's line. */
export const ring = drawn('ring', 110, 40, oval(55, 20, 52, 16, tint(LAKE, 0.5)), oval(55, 20, 38, 10, LAKE));

/** What of the bucket is before the fish in it. */
export const bucketFront = drawn(
  'bucket-front',
  128,
  128,
  inside('front', shape('M0 15H19A48 8 0 0 0 114 15H128V128H0Z', '#fff'), placed(bucket, 64, 64, 128)),
);

/** Nobody catches anything here any more. */
export const empty = drawn(
  'empty',
  120,
  190,
  box(54, 90, 14, 96, shade(colours.wood), 4),
  box(4, 8, 112, 92, colours.wood, 12) + box(12, 14, 96, 76, colours.paper, 8),
  placed(fish, 60, 52, 66),
  `<circle cx="60" cy="52" r="34" fill="none" stroke="${colours.red}" stroke-width="8"/>`,
  at(60, 52, line('M-24 -24L24 24', colours.red, 8)),
);
