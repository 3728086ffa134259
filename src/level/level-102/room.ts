import bulbPicture from 'noto:light-bulb';
import { torn } from '../../component/picture-puzzle';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  greyed,
  line,
  oval,
  placed,
  row,
  shade,
  shape,
  tint,
} from '../../look';

/** The bulb's picture, with little round it. */
const [WIDTH, HEIGHT] = [360, 540];
const bulb = placed(bulbPicture, WIDTH / 2, HEIGHT / 2, 570);

/** Out of order, and as it should be. */
export const coldBulb = drawn(
  'cold-bulb',
  WIDTH,
  HEIGHT,
  placed(greyed(bulbPicture), WIDTH / 2, HEIGHT / 2, 570),
);
export const warmBulb = drawn(
  'warm-bulb',
  900,
  900,
  '<radialGradient id="bulb-light"><stop offset=".3" stop-color="#fff3b0" stop-opacity=".8"/><stop offset="1" stop-color="#fff3b0" stop-opacity="0"/></radialGradient>',
  circle(450, 380, 380, 'url(#bulb-light)'),
  at((900 - WIDTH) / 2, (900 - HEIGHT) / 2, bulb),
);

export const outlines = torn(WIDTH, HEIGHT, 2, 3, 9);

const DARK = '#241f3d';

/** Nothing to be seen but the foot of a lamp. */
export const darkness = drawn(
  'darkness',
  750,
  2000,
  box(0, 0, 750, 2000, DARK),
  oval(375, 1180, 520, 560, tint(DARK, 0.05)),
);

/** Who is looking? Eyes in the dark, as far apart as a face needs. */
export const eyes = drawn(
  'eyes',
  90,
  44,
  row(2, (i) => oval(21 + i * 48, 22, 19, 21, '#ffe98a') + oval(23 + i * 48, 24, 7, 14, '#1a1630')),
);

const FLAGS = [colours.yellow, colours.fresh, colours.cool, colours.pink, colours.orange];

/** The same room in the light: wallpaper and a row of flags. */
export const brightness = drawn(
  'brightness',
  750,
  2000,
  box(0, 0, 750, 2000, '#7f63c6'),
  row(8, (i) => box(22 + i * 96, 0, 34, 2000, '#7459b9')),
  line('M-20 690Q375 790 770 690', '#f3eaff', 6),
  row(9, (i) => {
    const x = 30 + i * 82;
    const y = 692 + 48 * (1 - ((x + 28 - 375) / 390) ** 2);
    return shape(`M${x} ${y}h56l-28 62Z`, FLAGS[i % 5]);
  }),
);

const tableOf = (name: string, wood: string, cloth: string) =>
  drawn(
    name,
    750,
    700,
    box(0, 20, 750, 680, shade(cloth)),
    row(9, (i) => box(i * 90 - 10, 20, 46, 680, cloth)),
    box(0, 0, 750, 34, wood),
    box(0, 0, 750, 9, tint(wood, 0.3)),
  );
export const darkTable = tableOf('dark-table', '#39325a', '#2e284b');
export const table = tableOf('party-table', '#ffffff', colours.red);

/** What the bulb belongs into. */
export const foot = drawn(
  'foot',
  190,
  110,
  box(62, 0, 66, 60, shade(colours.steel), 10),
  box(66, 0, 22, 60, '#5a657a', 8),
  shape('M20 100Q24 52 95 50T170 100Z', shade(colours.steel)),
  shape('M28 94Q34 56 95 54Q66 62 58 94Z', '#5a657a'),
  box(8, 92, 174, 16, colours.steel, 8),
);
