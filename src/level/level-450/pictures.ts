/*
 * Draws the pictures of the rainbow level as SVG, with y running down. What changes at the win
 * comes in pairs: a sulky and a merry cloud, closed buds and open flowers. Both of a pair are made
 * by one function on a canvas of the same size, so a swap of frames changes the face or the
 * blossoms and leaves the rest in place.
 */
import duck from 'noto:duck';
import {
  at,
  blend,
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

/** The rainbow's radius to the middle of its bands. */
export const RADIUS = 280;
/**
 * From the outside in. The first band has a radius of 330 and each further one 19 less, down to
 * 235. Strokes are 20 wide, so neighbours overlap by 1 and no gap shows.
 */
const BANDS = ['#f0655f', '#ff9d5c', '#ffd25e', '#7ed36f', '#5ac8fa', '#9b7ede'];

/** A full ring, of which the rules show a part. */
export const ring = drawn(
  'ring',
  680,
  680,
  BANDS.map(
    (colour, i) =>
      `<circle cx="340" cy="340" r="${330 - i * 19}" fill="none" stroke="${colour}" stroke-width="20"/>`,
  ).join(''),
);

/**
 * Four circles on a bar whose corner radius, 31, is half its height, so the foot of the cloud has
 * round ends. `cloudWith` calls this twice: a darker copy 6 lower shows as a rim underneath.
 */
const puffs = (colour: string): string =>
  circle(64, 118, 54, colour) +
  circle(126, 78, 68, colour) +
  circle(200, 96, 58, colour) +
  circle(244, 126, 42, colour) +
  box(30, 110, 250, 62, colour, 31);

/** A cloud with a face. */
const cloudWith = (name: string, colour: string, face: string) =>
  drawn(name, 290, 180, at(0, 6, puffs(blend(colour, '#5d6f92', 0.3))), puffs(colour), face);
const cheeks = oval(96, 128, 13, 8, '#f7b0b8') + oval(204, 128, 13, 8, '#f7b0b8');
const eyes = circle(118, 112, 9, '#46506b') + circle(182, 112, 9, '#46506b');

/**
 * The middle of the mouth is pulled to a smaller y than its ends, which is higher up here, so the
 * corners hang down.
 */
export const sulky = cloudWith('sulky', '#c3cbe0', eyes + line('M138 138Q150 128 162 138', '#46506b', 6));
/**
 * Uses arcs in place of the round `eyes`, and adds cheeks and an open mouth.
 */
export const merry = cloudWith(
  'merry',
  '#ffffff',
  cheeks +
    line('M108 114Q118 102 128 114M172 114Q182 102 192 114', '#46506b', 6) +
    shape('M132 124H168Q166 148 150 148T132 124Z', '#a8485b'),
);

/**
 * Twelve rays, 30 degrees apart. Each is drawn upwards from the origin and starts at 92, so it
 * stays 8 clear of the disc with radius 84. The yellow disc of 75 leaves a rim of 9.
 */
export const sun = drawn(
  'sun',
  260,
  260,
  row(12, (i) => at(130, 130, shape('M-15 -92L0 -126L15 -92Z', '#ffc22e'), 1, i * 30)),
  circle(130, 130, 84, '#ffc22e') + circle(130, 130, 75, colours.yellow),
);

/** Wet meadows, in front of all that stands in the sky. */
export const hills = drawn(
  'hills',
  750,
  1000,
  shape('M0 120Q170 10 380 90T750 60V1000H0Z', '#8fc7a4'),
  shape('M0 190Q230 90 430 170T750 150V1000H0Z', '#6fb58c'),
  oval(375, 352, 176, 62, shade('#6fb58c')) + oval(375, 347, 168, 54, '#a9dcf0'),
  line('M270 340h56M440 372h50M380 322h40', '#d6f1fb', 6),
  row(18, (i) => {
    const [x, y] = [Math.round(scattered(i) * 730), Math.round(230 + scattered(i, 5) * 560)];
    // The pond covers x 199 to 551 and y 290 to 414. The box is some 26 to 30 wider on each side,
    // because a blade reaches 8 sideways and 21 up from its root and would otherwise stick into
    // the water.
    const isPond = x > 170 && x < 580 && y > 260 && y < 440;
    // An empty string draws nothing, so there can be fewer than 18 tufts. Each is three blades
    // from one root.
    return isPond ? '' : line(`M${x} ${y}l-8 -16M${x} ${y}v-21M${x} ${y}l8 -16`, shade('#6fb58c'), 5);
  }),
);

/**
 * Both forms sit on top of a stem that ends at -52, with the root at the origin. The open one
 * turns six petals by 60 degrees each round (0, -64).
 */
const bud = (colour: string, isOpen: boolean): string =>
  isOpen
    ? row(6, (i) => at(0, -64, oval(0, -17, 9, 15, colour), 1, i * 60)) + circle(0, -64, 10, colours.yellow)
    : shape('M-12 -52Q-14 -78 0 -92Q14 -78 12 -52Q0 -42 -12 -52Z', colour) +
      shape('M-13 -50Q-8 -66 0 -50Q8 -66 13 -50Q0 -40 -13 -50Z', '#4f9a5c');
/**
 * Three plants on each side leave the middle free, from 172 to 528. Every second one stands 14
 * higher, and `i % 3` repeats the three colours. The list of places needs one entry for each of
 * the six rows.
 */
const bed = (name: string, isOpen: boolean) =>
  drawn(
    name,
    700,
    130,
    row(6, (i) =>
      at(
        [36, 104, 172, 528, 596, 664][i],
        120 - (i % 2) * 14,
        line('M0 0V-52', '#4f9a5c', 7) +
          shape('M0 -8Q-30 -14 -34 -34Q-8 -32 0 -12Z', '#4f9a5c') +
          bud([colours.pink, tint(colours.purple, 0.2), colours.orange][i % 3], isOpen),
      ),
    ),
  );
export const buds = bed('buds', false);
/**
 * Same stems, leaves and colours as `buds`; only the heads differ, so the plants seem to open
 * where they stand.
 */
export const flowers = bed('flowers', true);

/**
 * The remainder spreads the heights without chance: 0, 53, 16, 69 and so on, plus 10. The lowest
 * starts at 95 and ends at 121, inside the 150 of the canvas.
 */
export const drops = drawn(
  'drops',
  220,
  150,
  row(9, (i) => line(`M${14 + i * 24} ${10 + ((i * 53) % 90)}l-7 26`, '#7fa9d6', 6)),
);

/** A duck that swims: its feet are under the water. */
export const afloat = drawn(
  'afloat',
  128,
  128,
  oval(64, 100, 50, 9, 'rgba(255,255,255,.7)'),
  inside('above-water', box(0, 0, 128, 100, '#fff'), placed(duck, 64, 64, 128)),
);
