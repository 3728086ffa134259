/*
 * Draws the ground of level 211 and the bulls. Road and verges are tall tiles whose pattern comes
 * back every PERIOD, so the prefab can lay two of them over each other, shifted by that much. ROAD
 * and VERGE are exported because the prefab works out from them where the verges lie.
 */
import yum from 'noto:face-savoring-food';
import popcorn from 'noto:popcorn';
import icecream from 'noto:soft-ice-cream';
import star from 'noto:star-struck';
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  flattened,
  grandpa,
  granny,
  line,
  oval,
  placed,
  row,
  SHADOW,
  scattered,
  shade,
  shape,
  tint,
} from '../../look';

/** The road repeats after this height. A tile shows it as often as the tallest phone needs. */
const PERIOD = 800;
/**
 * Two and a half periods, so the pattern is cut off at both ends of a tile.
 */
const TILE = 2000;
export const ROAD = 400;
export const VERGE = 176;

/**
 * Copies start at -600, 200, 1000 and 1800, which fills the tile from 0 to 2000. The shapes come
 * in as one finished string, so scattered stones are the same in each copy.
 */
const repeated = (shapes: string): string => row(4, (i) => at(0, TILE / 2 - 2 * PERIOD + i * PERIOD, shapes));

const STONE = '#cdbfd6';
/**
 * The two rows of dashes, at 124 and 266, mirror each other about the middle and part the road
 * into three lanes.
 */
export const road = drawn(
  'road',
  ROAD,
  TILE,
  box(0, 0, ROAD, TILE, STONE),
  repeated(
    row(40, (i) => {
      // The last stone starts at 39 * 20 + 4 = 784 and ends at 797, so none crosses into the next
      // period. With scattered between 0 and 1, the right end stays at or below 26 + 310 + 52 =
      // 388, where the kerb begins.
      const [x, y] = [26 + scattered(i, 3) * (ROAD - 90), i * 20 + 4];
      return box(x, y, 34 + scattered(i, 5) * 18, 13, i % 3 ? shade(tint(STONE, 0.4)) : tint(STONE, 0.35), 6);
    }),
  ),
  repeated(
    row(8, (i) => row(2, (side) => box(ROAD / 2 - 76 + side * 142, i * 100 + 16, 10, 56, '#fff7ea', 5))),
  ),
  box(0, 0, 12, TILE, '#f7ead2'),
  box(ROAD - 12, 0, 12, TILE, '#f7ead2'),
);

/**
 * The middle of the rim is at x, y. Leaves and flowers come first, so that the tub covers their
 * lower parts.
 */
const tub = (x: number, y: number, colour: string): string =>
  oval(x, y + 44, 46, 9, SHADOW) +
  row(5, (i) => circle(x - 34 + i * 17, y - 6 - (i % 2) * 14, 17, i % 2 ? '#5cae62' : '#4b9a57')) +
  row(
    3,
    (i) =>
      circle(x - 26 + i * 26, y - 14 + (i % 2) * 8, 9, colour) +
      circle(x - 26 + i * 26, y - 14 + (i % 2) * 8, 4, colours.yellow),
  ) +
  shape(`M${x - 40} ${y}H${x + 40}L${x + 30} ${y + 46}H${x - 30}Z`, colours.go) +
  box(x - 44, y - 4, 88, 15, shade(colours.go), 6);

/**
 * Turns a figure into a flat picture, which can be placed inside the drawing of a verge.
 */
const standing = (name: string, who: ReturnType<typeof granny>): Picture => flattened(name, 220, 340, who);

/** They have time, and something to eat. */
const people = [
  standing('granny', granny('granny', { face: yum, arms: 'hold', holds: popcorn }, { scale: 0.95 })),
  standing('grandpa', grandpa('grandpa', { face: star, arms: 'hold', holds: icecream })),
];

/**
 * The same colour as the backdrop in the prefab.
 */
const PAVEMENT = '#f3dcb6';
/** What stands beside the road: somebody, and flowers. Next to the kerb there is room for one more. */
const verge = (name: string, who: Picture, x: number, y: number, colour: string): Picture =>
  drawn(
    name,
    VERGE,
    TILE,
    box(0, 0, VERGE, TILE, PAVEMENT),
    repeated(
      row(8, (i) => line(`M0 ${i * 100 + 50}H${VERGE}`, shade(PAVEMENT), 3)) +
        placed(who, x, y, 130) +
        tub(x, (y + 400) % PERIOD, colour),
    ),
  );
/**
 * Measured from the outer edge, hence VERGE - ASIDE = 120 on the right. The flowers stand half a
 * period from the person: 250 gives 650, and 620 gives 1020 % 800 = 220.
 */
const ASIDE = 56;
export const verges = [
  verge('left-verge', people[0], ASIDE, 250, colours.pink),
  verge('right-verge', people[1], VERGE - ASIDE, 620, colours.purple),
];

/**
 * The plain colour is for the head, its shade for body and legs behind it.
 */
const FUR = '#7a4a3a';
/** A bull from the front: it runs towards us. */
export const bull = drawn(
  'bull',
  220,
  240,
  oval(110, 228, 84, 11, SHADOW),
  box(44, 150, 34, 76, shade(FUR), 14),
  box(142, 150, 34, 76, shade(FUR), 14),
  oval(110, 122, 86, 78, shade(FUR)),
  shape(
    'M60 58C30 60 8 40 14 6C30 30 54 30 78 38ZM160 58C190 60 212 40 206 6C190 30 166 30 142 38Z',
    '#f6e9cf',
  ),
  oval(38, 78, 26, 13, FUR),
  oval(182, 78, 26, 13, FUR),
  shape('M58 44Q110 18 162 44Q172 92 150 140Q110 176 70 140Q48 92 58 44Z', FUR),
  row(3, (i) => circle(90 + i * 20, 38 - (i % 2) * 8, 17, shade(FUR))),
  circle(84, 84, 15, colours.white),
  circle(136, 84, 15, colours.white),
  circle(88, 88, 7, colours.ink),
  circle(132, 88, 7, colours.ink),
  line('M66 62L100 76M154 62L120 76', colours.ink, 9),
  oval(110, 138, 45, 31, '#e9b7a5'),
  oval(94, 134, 7, 9, '#6d3b36'),
  oval(126, 134, 7, 9, '#6d3b36'),
  `<path d="M96 150A15 15 0 0 0 124 150" fill="none" stroke="${colours.yellow}" stroke-width="7"/>`,
);
