/*
 * Draws the eggs and the valley's scenery, and gives the points by which an egg counts as seen.
 * egg and rim both work in shares of a width and height, so one shape serves the small eggs and
 * the big one; rim has to be given the same size as the egg it belongs to.
 */
import { type Point, vec } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  oval,
  row,
  SHADOW,
  scattered,
  shade,
  shape,
  slot,
} from '../../look';

const outline = (width: number, height: number): string => {
  const [w, h] = [width, height];
  // Starts at the top middle and is widest at 62% of the height, which makes the lower end the
  // blunt one. For 162 by 332 that is at about y 206. S mirrors the last handle, so the left side
  // matches the right.
  return `M${w / 2} 0C${w * 0.86} 0 ${w} ${h * 0.38} ${w} ${h * 0.62}C${w} ${h * 0.87} ${w * 0.78} ${h} ${w / 2} ${h}S0 ${h * 0.87} 0 ${h * 0.62}C0 ${h * 0.38} ${w * 0.14} 0 ${w / 2} 0Z`;
};

/** A dinosaur's egg with spots. */
export const egg = (name: string, width: number, height: number, colour: string, spots: string) =>
  drawn(
    name,
    width,
    height,
    inside(
      name,
      shape(outline(width, height), ''),
      box(0, 0, width, height, shade(colour)) +
        at(-width * 0.05, -height * 0.03, shape(outline(width, height), colour)) +
        row(9, (i) => {
          // The seeds 3 and 5 keep size and height independent of each other. Only i goes in, so
          // every egg has the same pattern in proportion.
          const size = width * (0.07 + scattered(i, 3) * 0.09);
          // The spots stand in three columns at 0.1, 0.48 and 0.86 of the width; those that cross
          // the edge are cut off by the outline.
          return oval(
            width * (0.1 + (i % 3) * 0.38),
            height * (0.2 + scattered(i, 5) * 0.7),
            size,
            size * 0.85,
            spots,
          );
        }) +
        oval(width * 0.3, height * 0.26, width * 0.09, height * 0.1, 'rgba(255,255,255,.55)'),
    ),
  );

/** What the glasses have to show of an egg: from end to end, but for its sides, which their rims cover where they meet. */
export const rim = (width: number, height: number): Point[] =>
  Array.from({ length: 20 }, (_, index) => {
    // Steps of 18 degrees. The full turn is left out, so the first point isn't repeated. An egg of
    // 162 by 332 gets half axes of about 57 and 153.
    const angle = (index / 20) * 2 * Math.PI;
    return vec(Math.cos(angle) * width * 0.35, Math.sin(angle) * height * 0.46);
  });

/** A rock, as round as an egg. */
export const boulder = drawn(
  'boulder',
  330,
  380,
  oval(165, 364, 158, 16, SHADOW),
  shape('M22 360C-10 250 50 60 150 18C250 -10 318 130 322 250Q326 320 306 360Q160 380 22 360Z', '#8d8a93'),
  shape(
    'M22 360C-10 250 50 60 150 18C206 4 250 44 280 110C230 70 150 60 112 150C76 240 96 320 130 368Q70 368 22 360Z',
    '#a6a3ab',
  ),
  line('M220 150L246 190L232 226L262 262', '#74717c', 7),
  line('M80 260L104 282L96 312', '#8d8a93', 7),
  shape('M60 100Q100 30 160 16Q214 10 244 46Q206 50 196 74Q160 48 132 82Q96 70 60 100Z', '#7fb55b'),
  row(3, (i) => circle(110 + i * 44, 44 - i * 6, 7, '#9ccc74')),
);

/**
 * One leaf is drawn from the origin and turned about the top of the trunk, from -200 to 22 degrees
 * in steps of 37.
 */
export const palm = drawn(
  'palm',
  300,
  520,
  oval(150, 506, 90, 12, SHADOW),
  line('M150 500Q128 320 160 130', '#9b6b43', 34),
  row(7, (i) => line(`M${132 + i * 1.5} ${470 - i * 48}q14 10 30 2`, '#7f5433', 7)),
  row(7, (i) =>
    at(158, 120, shape('M0 0Q70 -50 140 12Q70 -8 0 0Z', i % 2 ? '#4f9d55' : '#68b85f'), 1, -200 + i * 37),
  ),
  circle(158, 112, 42, '#4f9d55'),
  circle(140, 100, 26, '#68b85f'),
);

/** Far away it smokes. */
export const volcano = drawn(
  'volcano',
  420,
  300,
  row(4, (i) => circle(206 + i * 16 + (i % 2) * 10, 74 - i * 14, 22 + i * 3, 'rgba(255,255,255,.55)')),
  shape('M0 300L150 96Q210 76 262 96L420 300Z', '#a77a86'),
  shape(
    'M150 96Q210 76 262 96L276 114Q240 132 232 176Q222 130 200 130Q184 176 172 128Q156 130 138 114Z',
    colours.go,
  ),
);

const SLOT = 118;
export const nest = slot(SLOT, SLOT, '#fff2d4', 30);
export const tickPicture = drawn(
  'tick',
  60,
  60,
  circle(30, 30, 28, '#4a9e3d'),
  circle(30, 28, 26, '#7ed36f'),
  line('M18 30L27 39L44 20', colours.white, 8),
);
