/*
 * Draws the two states of the dog, its growl, the plate, the beach sign and the picnic blanket as
 * vector pictures. Both dogs share collar, body, leg and head and have the same canvas of 340 by
 * 280, so one can replace the other in a running clip without a jump. They differ in the angles of
 * the legs, the tail, the ear and the face.
 */
import paws from 'noto:paw-prints';
import {
  at,
  box,
  boy,
  circle,
  colours,
  drawn,
  flattened,
  inside,
  line,
  oval,
  placed,
  row,
  shade,
  shadow,
  shape,
  sign,
  tint,
} from '../../look';

const [FUR, SNOUT, INK] = ['#8a6552', '#e2b58a', '#3a2522'];
/**
 * Colours the ears and the two legs on the far side, which sets them back from the body.
 */
const DARK = shade(FUR);

/**
 * Four spikes follow the curve of the neck, each turned 24 degrees further: 0, -24, -48, -72. The
 * strap is drawn last and covers their roots.
 */
const collar =
  row(4, (i) =>
    at([86, 116, 142, 160][i], [172, 172, 154, 126][i], shape('M-9 0L0 17L9 0Z', '#e6edf2'), 1, -i * 24),
  ) + line('M74 166Q150 176 162 108', colours.red, 18);

const body =
  shape('M104 104Q200 78 282 106Q318 126 310 178Q304 216 262 218H146Q100 210 98 160Z', FUR) +
  shape('M120 200Q190 226 276 208Q262 220 250 220H146Q130 216 120 200Z', SNOUT);

/**
 * The origin is the hip at y = 190, so degrees swings the whole leg about it. Legs in FUR get a
 * light paw; those in DARK stay in one colour.
 */
const leg = (x: number, colour: string, degrees = 0): string =>
  at(x, 190, line('M0 0V58', colour, 34) + oval(-8, 70, 25, 13, colour === FUR ? SNOUT : colour), 1, degrees);

/**
 * The ear goes behind the skull, the face over the snout, and the nose on top. Ear and face use
 * the coordinates of the whole picture, so they must fit a skull centred on 108, 104.
 */
const head = (ear: string, face: string): string =>
  ear + circle(108, 104, 66, FUR) + box(8, 100, 112, 52, SNOUT, 26) + face + oval(20, 104, 16, 13, INK);

/**
 * Five teeth from x = 28 to 108, hanging from y = 136, inside a mouth that spans 22 to 112.
 */
const teeth = row(5, (i) => shape(`M${28 + i * 16} 136l8 17l8 -17Z`, '#ffffff'));

/** It shows its teeth to the left. */
export const fierceDog = drawn(
  'fierce-dog',
  340,
  280,
  shadow(200, 266, 128),
  line('M296 134Q326 106 314 62', FUR, 22),
  leg(124, DARK),
  leg(262, DARK),
  body,
  leg(158, FUR),
  leg(286, FUR),
  collar,
  head(
    shape('M110 54Q112 6 136 4Q168 26 162 84Z', DARK),
    shape('M22 134Q66 126 112 134Q110 170 68 174Q30 170 22 134Z', '#5b2328') +
      teeth +
      shape('M38 170l7 -15l7 15ZM84 170l7 -15l7 15Z', '#ffffff') +
      oval(86, 84, 15, 14, '#ffffff') +
      circle(80, 86, 7, INK) +
      line('M56 66L106 84', INK, 10),
  ),
);

/** The same dog when something flies. */
export const eagerDog = drawn(
  'eager-dog',
  340,
  280,
  shadow(200, 266, 118),
  line('M296 128Q336 110 332 50', FUR, 22),
  leg(134, DARK, 48),
  leg(250, DARK, 34),
  body,
  leg(150, FUR, 26),
  leg(278, FUR, -36),
  collar,
  head(
    shape('M128 52Q176 34 194 70Q200 100 172 108Q150 96 128 84Z', DARK),
    shape('M30 138Q70 148 114 134Q112 172 76 174Q40 170 30 138Z', '#5b2328') +
      shape('M44 154Q62 146 78 160Q76 204 56 204Q36 200 44 154Z', '#f2798f') +
      oval(84, 80, 16, 18, '#ffffff') +
      circle(79, 79, 10, INK) +
      circle(76, 74, 3.5, '#ffffff'),
  ),
);

/** What comes out of its mouth. */
export const growl = drawn('growl', 70, 100, line('M60 12L26 2M52 50H6M60 88L26 98', colours.red, 9));

/** A picnic plate of the kind that doesn't break. */
const CYAN = '#29b9e8';
/**
 * The same oval twice, 12 apart, makes the thick rim; the lower one ends at 66 + 52 = 118, the
 * full height. The white ring has a stroke but no fill, so the blue shows inside it.
 */
export const plate = drawn(
  'plate',
  190,
  118,
  oval(95, 66, 95, 52, shade(CYAN)),
  oval(95, 54, 95, 52, CYAN),
  '<ellipse cx="95" cy="56" rx="64" ry="33" fill="none" stroke="#ffffff" stroke-width="7"/>',
  oval(95, 58, 56, 27, tint(CYAN, 0.2)),
);

/** What people and dogs do here: somebody throws, and somebody runs. */
const flying =
  oval(0, 6, 28, 12, shade(CYAN)) + oval(0, 0, 28, 12, CYAN) + oval(0, 0, 18, 6, tint(CYAN, 0.5));
/**
 * Turns the figure into one flat picture, which the sign below can then shrink to a width of 56.
 */
const thrower = flattened('thrower', 220, 340, boy('thrower', { arms: ['hang', 'point'] }));
export const dogBeach = drawn(
  'dog-beach',
  270,
  230,
  placed(sign(270), 135, 115),
  placed(thrower, 54, 59, 56),
  at(134, 40, flying, 1, -14),
  line('M88 48L98 45M92 60L102 57', colours.grey, 5),
  placed(paws, 212, 62, 62),
);

const cloth = shape('M70 8H570L640 176Q320 200 0 176Z', '#fff4df');
/**
 * The stripes run below the cloth, down to y = 188, and are cut to its outline by inside. They fan
 * out from the middle one: for i = 0 the lower right corner shifts by -21, for i = 2 by 7, for i =
 * 4 by 35.
 */
export const blanket = drawn(
  'blanket',
  640,
  190,
  inside(
    'blanket',
    cloth,
    cloth +
      row(5, (i) => shape(`M${95 + i * 100} 8h50l${(i - 2) * 14 + 7} 180h-66Z`, 'rgba(240,98,110,.55)')) +
      row(2, (i) =>
        shape(`M${52 - i * 32} ${50 + i * 72}H${588 + i * 32}l10 34H${42 - i * 32}Z`, 'rgba(240,98,110,.4)'),
      ),
  ),
);
