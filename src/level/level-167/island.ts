import fries from 'noto:french-fries';
import burger from 'noto:hamburger';
import {
  at,
  backdrop,
  blend,
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  features,
  inside,
  line,
  mirrored,
  oval,
  placed,
  row,
  scattered,
  shade,
  shape,
  smiley,
  thought,
  tint,
} from '../../look';

const [SEA, SAND, LEAF] = ['#4fc3c7', '#ffe0a0', '#4fae6d'];
const INK = '#422b0d';
/** The height of the sea's far edge in the backdrop's picture. */
const FAR = 1010;

const leaf = (degrees: number, colour: string): string =>
  at(0, 0, shape('M0 0C46 -58 128 -56 172 12C122 -14 58 -10 0 0Z', colour), 1, degrees);
const leaves = leaf(-52, shade(LEAF)) + leaf(22, shade(LEAF)) + leaf(-14, LEAF) + leaf(52, LEAF);

/** A palm that leans to the left; its foot stands at (0, 0). */
const palm =
  shape('M-24 0C-30 -180 -24 -330 26 -470L52 -464C16 -330 14 -170 26 0Q0 8 -24 0Z', colours.wood) +
  row(7, (i) => line(`M${-20 + i * i * 0.9} ${-56 - i * 58}q20 9 ${38 - i * 2} 2`, shade(colours.wood), 6)) +
  at(
    40,
    -466,
    mirrored(0, leaves) + leaves + circle(-16, 14, 17, colours.brown) + circle(16, 18, 17, '#6f4526'),
  );

/** The smallest island of all, in the evening. */
export const island = () =>
  backdrop(
    'island',
    box(0, 0, 750, 2000, '#cfc4ff'),
    box(0, 740, 750, 400, '#e3cdfb'),
    box(0, 880, 750, 200, '#f8d5ec'),
    circle(560, FAR - 10, 150, 'rgba(255,255,255,.3)') + circle(560, FAR - 10, 104, '#ffb98a'),
    box(0, FAR, 750, 1000, SEA),
    row(5, (i) => box(0, FAR + 60 + i * 130, 750, 1000, `rgba(20,110,150,${0.07 + i * 0.01})`)),
    row(5, (i) => line(`M${500 + (i % 2) * 26 - i * 6} ${FAR + 14 + i * 20}h${90 - i * 8}`, '#ffd9b8', 7)),
    row(16, (i) =>
      line(
        `M${Math.round(scattered(i) * 680)} ${FAR + 40 + i * 44}q18 -9 36 0t36 0`,
        'rgba(255,255,255,.4)',
        5,
      ),
    ),
    oval(375, 1400, 400, 186, 'rgba(255,255,255,.45)'),
    oval(375, 1392, 378, 168, shade(SAND)),
    oval(375, 1376, 378, 168, SAND),
    row(18, (i) =>
      oval(90 + Math.round(scattered(i) * 570), 1290 + Math.round(scattered(i, 5) * 190), 7, 4, '#f0c67c'),
    ),
    at(112, 1330, oval(20, 0, 86, 14, 'rgba(0,0,0,.1)') + palm),
  );

/** What he dreams of. */
export const dream = thought(420, 280, 'left');
export const food = drawn('food', 290, 200, placed(fries, 226, 92, 130, 10), placed(burger, 112, 104, 190));

const bones = (colour: string, edge: number): string => {
  const tail = 'M0 -74Q-12 -96 -34 -102Q-24 -72 0 -66Q24 -72 34 -102Q12 -96 0 -74Z';
  const spineAndRibs = 'M0 6V-78M-34 -4Q0 -20 34 -4M-27 -28Q0 -42 27 -28M-18 -51Q0 -62 18 -51';
  return line(spineAndRibs, colour, 9 + edge) + shape(tail, colour) + line(tail, colour, 2 + edge);
};
/** What is left of a fish, its tail up. Without the dark edge it would melt into the sand. */
const fishbone = bones('#a5806a', 7) + bones('#fffdf4', 0);

/** A bowl in which a fish has been, long ago. */
export const bowl = drawn(
  'bowl',
  230,
  210,
  oval(115, 196, 92, 13, 'rgba(0,0,0,.13)'),
  oval(115, 104, 108, 34, tint(colours.purple, 0.45)),
  oval(115, 108, 94, 26, shade(colours.plum)),
  at(98, 116, fishbone, 1, 22),
  shape(
    'M7 106C11 128 62 138 115 138S219 128 223 106C223 160 182 196 153 198H77C48 196 7 160 7 106Z',
    colours.purple,
  ),
  line('M32 144Q42 170 66 182', tint(colours.purple, 0.45), 9),
);

/** Too hard to open: it looks back. */
export const coconut = drawn(
  'coconut',
  150,
  150,
  oval(75, 136, 52, 9, 'rgba(0,0,0,.13)'),
  circle(75, 75, 58, shade(colours.brown)),
  circle(71, 71, 53, colours.brown),
  row(5, (i) => at(75, 22, line('M0 6Q2 -6 0 -15', shade(colours.brown), 8), 1, -56 + i * 28)),
  line(
    'M30 66Q32 48 44 38M34 94Q42 110 56 116M98 112Q112 104 116 88M104 42Q112 50 115 60',
    tint(colours.brown, 0.25),
    5,
  ),
  oval(58, 66, 7, 9, INK) + oval(92, 66, 7, 9, INK) + oval(75, 92, 9, 11, INK),
);

const patting =
  line('M-40 -50Q-94 -14 -52 12', blend(colours.red, shade(colours.red), 0.9), 25) +
  circle(-42, 16, 15, colours.skin);

/** What a dream does to a shirt. */
export const belly = drawnRound(
  'belly',
  { left: -86, top: -76, right: 86, bottom: 76 },
  inside('belly', circle(0, 0, 68, INK), circle(0, 0, 68, colours.red) + oval(0, 70, 80, 34, colours.skin)),
  line('M-4 48Q0 55 4 48', shade(colours.skin), 5),
  patting + mirrored(0, patting),
);

/** Somebody else who is hungry. */
export const fin = drawn(
  'fin',
  130,
  80,
  shape('M34 66C42 34 62 12 96 6C86 26 88 48 98 66Z', '#5b6f92'),
  shape('M34 66C42 34 62 12 96 6C74 22 62 42 60 66Z', '#7388ab'),
  line('M8 68q14 -9 28 0t28 0t28 0t28 0', 'rgba(255,255,255,.7)', 7),
);

/** His mouth open as wide as it goes. */
export const aah = smiley(
  'aah',
  features.joy,
  features.blush,
  inside(
    'aah-mouth',
    oval(64, 88, 25, 25, INK),
    oval(64, 88, 25, 25, INK) + oval(64, 114, 20, 15, '#ed7770') + box(38, 58, 52, 14, '#ffffff'),
  ),
);
