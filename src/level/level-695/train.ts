/*
 * Draws the long train, its outline for rubbing, and the short tutu under it. Train and tutu are
 * each a shaded shape with a lighter one a little higher, both in tones of one colour. The folds
 * fan out from the waist, and nine beads follow the hem: y 276 at the ends, 298 in the middle.
 */
import { at, circle, colours, drawn, line, row, shade, shape, tint } from '../../look';

/**
 * The dancer's shirt repeats this value in the prefab, so change both together.
 */
const CLOTH = '#f59ac0';

/** Yards and yards of it, from the waist over the floor. */
export const train = drawn(
  'train',
  560,
  330,
  shape(
    'M196 10Q280 34 364 10C400 120 470 190 540 232Q566 282 520 304Q280 344 40 304Q-6 282 20 232C90 190 160 120 196 10Z',
    shade(CLOTH),
  ),
  shape(
    'M196 4Q280 28 364 4C400 114 470 184 540 222Q562 268 516 288Q280 326 44 288Q-2 268 20 222C90 184 160 114 196 4Z',
    CLOTH,
  ),
  row(6, (i) =>
    line(
      `M${222 + i * 23} 36Q${190 + i * 36} 150 ${84 + i * 78} ${266 + (i % 5 ? 16 : 0)}`,
      i % 2 ? tint(CLOTH, 0.35) : shade(CLOTH),
      6,
    ),
  ),
  row(9, (i) =>
    at(
      66 + i * 54,
      276 + Math.round(Math.sin((i / 8) * Math.PI) * 22),
      circle(0, 0, 9, colours.yellow) + circle(-2, -3, 3, '#fff4cf'),
    ),
  ),
);

/**
 * Nine points in the units of the 560 by 330 picture, before the prefab squeezes it. They must be
 * redrawn if the train changes its shape.
 */
export const TRAIN: [number, number][] = [
  [200, 14],
  [360, 14],
  [440, 160],
  [540, 230],
  [530, 290],
  [280, 316],
  [30, 290],
  [20, 230],
  [120, 160],
];

/** A skirt that knows its place. */
export const tutu = drawn(
  'tutu',
  300,
  90,
  shape(
    'M92 8Q150 22 208 8Q270 30 294 66Q280 84 256 74Q236 90 212 78Q184 92 150 80Q116 92 88 78Q64 90 44 74Q20 84 6 66Q30 30 92 8Z',
    shade(CLOTH),
  ),
  shape(
    'M92 4Q150 18 208 4Q268 24 290 56Q274 72 254 64Q232 78 210 68Q182 82 150 70Q118 82 90 68Q68 78 46 64Q26 72 10 56Q32 24 92 4Z',
    tint(CLOTH, 0.25),
  ),
  row(5, (i) => line(`M${112 + i * 19} 20L${70 + i * 40} 58`, CLOTH, 5)),
);
