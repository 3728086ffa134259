import balloon from 'noto:balloon';
import bird from 'noto:bird';
import bear from 'noto:teddy-bear';
import {
  at,
  backdrop,
  box,
  circle,
  colours,
  drawn,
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

/** Heights in the scene, y up: the awning's lower edge, the counter, and the grass before it. */
const [AWNING, COUNTER, GRASS] = [232, -120, -232];
const down = (y: number): number => 1000 - y;

const WALL = '#4f6f9f';

/** A stall at the fair: awning, prizes, a counter, and grass where one stands. */
export const stall = () =>
  backdrop(
    'stall',
    box(0, 0, 750, 2000, '#cdeaf0'),
    // Bunting behind the question would read as full stops; it hangs above.
    box(26, down(320), 698, 700, shade(WALL)) + box(44, down(320), 662, 700, WALL),
    row(6, (i) => box(64 + i * 108, down(320), 50, 700, tint(WALL, 0.07))),
    box(54, down(104), 642, 14, colours.wood, 5) + box(54, down(92), 642, 6, 'rgba(0,0,0,.16)'),
    placed(bear, 122, down(146), 92) + placed(bear, 628, down(146), 92),
    placed(balloon, 212, down(158), 74, -8) + placed(balloon, 540, down(158), 74, 10),
    row(9, (i) => {
      const colour = i % 2 ? colours.white : colours.red;
      const x = 6 + i * 82;
      return (
        shape(
          `M${x} ${down(324)}H${x + 82}V${down(AWNING + 14)}Q${x + 41} ${down(AWNING - 46)} ${x} ${down(AWNING + 14)}Z`,
          colour,
        ) + box(x, down(324), 82, 14, 'rgba(0,0,0,.08)')
      );
    }),
    box(12, down(COUNTER + 22), 726, 34, tint(colours.wood, 0.25), 10),
    box(26, down(COUNTER - 12), 698, 110, colours.wood),
    row(9, (i) =>
      shape(
        `M${26 + i * 78} ${down(COUNTER - 12)}h78l-39 62Z`,
        [colours.yellow, colours.mint, colours.pink][i % 3],
      ),
    ),
    box(0, down(GRASS), 750, 1300, colours.meadow) + box(0, down(GRASS), 750, 10, shade(colours.meadow)),
    row(26, (i) => {
      const [x, y] = [Math.round(scattered(i) * 740), down(GRASS - 40 - scattered(i, 4) * 420)];
      return line(`M${x} ${y}l-8 -14M${x} ${y}v-18M${x} ${y}l8 -14`, shade(colours.meadow), 5);
    }),
  );

/** The rail along which the bird slides. */
export const rail = drawn(
  'rail',
  600,
  30,
  box(0, 4, 600, 22, colours.steel, 11) + box(14, 10, 572, 7, '#1f2430', 4),
);

/** What the bird sits on: a disc with rings, on a rod. */
export const target = drawn(
  'target',
  190,
  290,
  box(88, 150, 14, 134, '#c8ced6', 6),
  ...['#d98b1f', colours.white, colours.red, colours.white].map((colour, i) =>
    circle(95, 97, 93 - i * 20, colour),
  ),
);

/** A sling of a forked branch. Its prongs end at (-96, 152) and (96, 152) from its middle, y up. */
export const fork = drawn(
  'fork',
  270,
  370,
  shadow(135, 356, 74),
  line('M135 342V216M135 222C130 170 52 160 39 36M135 222C140 170 218 160 231 36', shade(colours.wood), 46),
  line('M132 346V216M132 222C127 170 50 160 37 34M132 222C137 170 214 160 227 34', colours.wood, 34),
  box(110, 258, 48, 62, colours.red, 10) + line('M112 274L156 288M112 294L156 308', shade(colours.red), 5),
  circle(36, 24, 15, tint(colours.wood, 0.45)) + circle(230, 24, 15, tint(colours.wood, 0.45)),
);

const band = (d: string): string => line(d, '#a3402f', 15) + line(d, '#d9694f', 8);

/** The rubber, drawn back to the pouch. The pouch is at (0, 0), the prongs at its upper corners. */
export const taut = drawn(
  'taut',
  250,
  220,
  band('M29 26L92 166') + band('M221 26L158 166'),
  shape('M72 154Q125 176 178 154Q184 214 125 216Q66 214 72 154Z', '#6b4430'),
  line('M78 166Q125 186 172 166', '#8d5f45', 5),
);

/** The same, let go. */
export const slack = drawn(
  'slack',
  250,
  120,
  band('M29 26Q80 96 98 62') + band('M221 26Q170 96 152 62'),
  shape('M84 40Q125 54 166 40Q172 86 125 88Q78 86 84 40Z', '#6b4430'),
);

const rounded = (x: number, y: number, size: number, colour: string): string =>
  at(
    x,
    y,
    shape('M-50 12Q-52 -30 -18 -42Q22 -54 44 -22Q58 10 36 32Q0 48 -34 34Q-46 28 -50 12Z', shade(colour)) +
      shape('M-48 8Q-50 -30 -18 -40Q20 -50 40 -20Q50 2 30 18Q-4 32 -34 24Q-46 20 -48 8Z', colour) +
      line('M-28 -20Q-16 -30 2 -30', tint(colour, 0.45), 7),
    size,
  );

export const pebble = drawn('pebble', 60, 54, rounded(30, 27, 0.5, '#c3bdb4'));

/** More where that came from. */
export const heap = drawn(
  'heap',
  190,
  110,
  shadow(95, 98, 84),
  ...[
    [44, 80],
    [94, 84],
    [146, 80],
    [70, 56],
    [120, 56],
    [96, 32],
  ].map(([x, y], i) => rounded(x, y, 0.5, i % 2 ? '#b3ada5' : '#c3bdb4')),
);

/** A tin bird: it has a key in its back and a rivet on its wing. */
export const tinBird = drawn(
  'tin-bird',
  170,
  160,
  line('M104 42L117 28', '#8d96a3', 9),
  at(
    126,
    22,
    oval(-13, 0, 15, 11, shade(colours.warm)) +
      oval(13, 0, 15, 11, shade(colours.warm)) +
      oval(-13, 0, 7, 4.5, colours.white) +
      oval(13, 0, 7, 4.5, colours.white),
    1,
    36,
  ),
  placed(bird, 80, 88, 142),
  circle(94, 88, 5, '#0d5f9e') + circle(76, 106, 5, '#0d5f9e'),
);

/** As large as the bird, and then some. */
export const boulder = drawn(
  'boulder',
  214,
  196,
  rounded(106, 100, 2, '#9aa3ad'),
  circle(70, 112, 8, '#828b97') + circle(136, 64, 11, '#828b97') + circle(128, 126, 6, '#828b97'),
);

/** The grass where it lay. */
export const dent = drawn('dent', 220, 50, oval(110, 25, 104, 20, shade(colours.meadow)));

/** Where the pebble went, and where it hit: the wall. */
export const trail = drawn(
  'trail',
  90,
  470,
  row(9, (i) => oval(45, 456 - i * 42, 7 - i * 0.4, 14 - i * 0.8, 'rgba(255,255,255,.85)')),
  shape('M45 18L54 38L76 34L62 52L74 70L52 66L45 88L38 66L16 70L28 52L14 34L36 38Z', 'rgba(255,255,255,.9)'),
);
