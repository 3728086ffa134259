/*
 * Draws the hammer, the boulder that hides it and the crumbs beside it, and gives the boulder's
 * outline as points. Coordinates belong to each drawing, with y growing downwards, so the hammer's
 * head is at the bottom, from 270 to 394. The handle ends at 290, which leaves 20 units of overlap
 * and no gap at the joint.
 */
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  row,
  scattered,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

/**
 * Used for the hammer's head and for the patch that peeps out of the boulder, so that both look
 * like the same metal.
 */
const STEEL = '#8ea3bd';

/** It stands on its head. */
export const hammer = drawn(
  'hammer',
  230,
  400,
  box(98, 10, 34, 280, shade(colours.wood), 14),
  box(98, 10, 26, 280, colours.wood, 13),
  row(5, (i) => line(`M100 ${36 + i * 17}L130 ${26 + i * 17}`, colours.red, 9)),
  box(4, 270, 222, 124, shade(STEEL), 22),
  box(4, 270, 222, 110, STEEL, 22),
  box(4, 270, 40, 110, tint(STEEL, 0.3), 18),
  box(186, 270, 40, 110, tint(STEEL, 0.18), 18),
  line('M60 290H170', tint(STEEL, 0.6), 10),
  circle(115, 332, 25, colours.yellow),
  circle(115, 332, 15, shade(colours.yellow)),
);

/**
 * Cracks and the hollow's rim are this colour shaded twice, and highlights are tints of it; a
 * change here recolours boulder and crumbs together.
 */
const ROCK = '#9c9aa8';

/** Where somebody's sleeve has rubbed, the hammer already peeps out. */
const window =
  shape(
    'M262 214Q284 196 318 206Q346 216 338 250Q330 282 294 280Q258 276 254 246Q252 226 262 214Z',
    shade(shade(ROCK)),
  ) +
  shape('M268 220Q288 204 316 213Q338 222 331 250Q324 274 294 272Q264 270 261 246Q260 230 268 220Z', STEEL) +
  line('M276 232H318', tint(STEEL, 0.6), 9);

/** A boulder of a crumbly sort. */
export const boulder = drawn(
  'boulder',
  480,
  330,
  shadow(240, 312, 230),
  shape(
    'M10 296Q0 190 74 126Q120 40 232 32Q350 24 410 120Q476 190 470 296Q462 318 430 318H50Q16 318 10 296Z',
    shade(ROCK),
  ),
  shape(
    'M10 296Q0 190 74 126Q120 40 232 32Q320 28 356 112Q404 190 384 286Q376 310 340 312H50Q16 318 10 296Z',
    ROCK,
  ),
  line('M104 138Q140 72 214 62', tint(ROCK, 0.45), 14),
  line('M286 72l-22 40l26 26l-14 34M120 220l34 14l14 34M396 206l-24 30l14 30', shade(shade(ROCK)), 7),
  row(16, (i) =>
    circle(
      60 + Math.round(scattered(i) * 350),
      150 + Math.round(scattered(i, 3) * 140),
      5 + scattered(i, 5) * 6,
      i % 2 ? shade(ROCK) : tint(ROCK, 0.25),
    ),
  ),
  window,
);

/**
 * Follows the boulder's silhouette in the same 480 by 330 coordinates, from the bottom left over
 * the top: the path's summit (232, 32) is (232, 34) here. It is written by hand, so whoever
 * reshapes the boulder has to move these points as well.
 */
export const BOULDER: [number, number][] = [
  [16, 300],
  [20, 200],
  [80, 126],
  [140, 60],
  [232, 34],
  [350, 56],
  [410, 120],
  [466, 220],
  [466, 300],
  [430, 316],
  [50, 316],
];

/** What has come off so far. */
export const crumbs = drawn(
  'crumbs',
  220,
  50,
  oval(110, 38, 104, 11, shade(ROCK)),
  row(12, (i) =>
    at(
      20 + i * 16,
      32 - scattered(i) * 12,
      circle(0, 0, 6 + scattered(i, 2) * 8, i % 3 ? ROCK : tint(ROCK, 0.2)),
    ),
  ),
);
