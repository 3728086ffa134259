/*
 * Draws one landscape in two seasons, as the faded and the coloured picture of the level. Both
 * come out of the same function, with the same hills and the same five places for what grows
 * there, so the spring picture fits over the winter one. Only the sky, the rainbow, the ground
 * cover, the snowflakes and the choice from each pair depend on the season.
 */
import caterpillar from 'noto:bug';
import butterfly from 'noto:butterfly';
import blooming from 'noto:cherry-blossom';
import leafy from 'noto:deciduous-tree';
import hatched from 'noto:front-facing-baby-chick';
import bare from 'noto:leafless-tree';
import nest from 'noto:nest-with-eggs';
import sleeping from 'noto:sleeping-face';
import shining from 'noto:sun-with-face';
import sunflower from 'noto:sunflower';
import wilted from 'noto:wilted-flower';
import type { Picture } from '../../engine';
import { box, circle, drawn, greyed, line, oval, placed, row, scattered, shape } from '../../look';

/**
 * The panes in the prefab are cut to add up to this size, so a change here needs new panes and new
 * target places.
 */
const [WIDTH, HEIGHT] = [600, 400];

const RAINBOW = ['#ef6a5f', '#ffa552', '#ffd95e', '#74cf74', '#5ab8f0', '#9b7ede'];
/**
 * The ends lie 540 apart but the radius of 260 spans only 520, so SVG enlarges both radii by
 * 270/260. The bands are then about 17.7 apart at the top, and a stroke of 19 leaves no gap
 * between them. They all meet at the two ends, which the hills drawn later cover.
 */
const rainbow = RAINBOW.map((colour, band) =>
  line(`M20 330A260 ${250 - band * 17} 0 0 1 560 330`, colour, 19),
).join('');

/** What stands in the picture: in winter, and in spring. */
const grown: readonly [winter: Picture, spring: Picture, x: number, y: number, width: number][] = [
  [sleeping, shining, 86, 78, 118],
  [bare, leafy, 466, 196, 230],
  [wilted, sunflower, 92, 282, 150],
  [nest, hatched, 242, 312, 112],
  [caterpillar, butterfly, 300, 166, 92],
];

/**
 * Parts are listed from back to front: sky, rainbow, hills, then blossoms or snow, and last the
 * pairs. The nine blossoms or snow patches start at x 30 and step by 68, ending at 574, within the
 * width of 600.
 */
const landscape = (name: string, isSpring: boolean): Picture =>
  drawn(
    name,
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, isSpring ? '#aee3fb' : '#cfd8dd'),
    isSpring ? rainbow : '',
    shape('M0 250Q160 180 330 246T600 222V400H0Z', '#a6dc78'),
    shape('M0 300Q200 246 380 300T600 286V400H0Z', '#84c957'),
    isSpring
      ? row(9, (i) => placed(blooming, 30 + i * 68, 368 + scattered(i) * 16, 30))
      : row(9, (i) => oval(30 + i * 68, 372 + scattered(i) * 14, 24, 7, '#eef2f4')),
    isSpring ? '' : row(22, (i) => circle(scattered(i) * WIDTH, scattered(i, 4) * 330, 5, '#ffffff')),
    ...grown.map(([winter, spring, x, y, width]) => placed(isSpring ? spring : winter, x, y, width)),
  );

/**
 * The hills are the same green in both seasons; only winter goes through greyed.
 */
export const winter = greyed(landscape('winter', false));
export const spring = landscape('spring', true);
