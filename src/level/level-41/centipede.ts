/*
 * Draws a centipede twice on the same canvas, from outside in boots and from within with bones,
 * supper and guests. Both drawings read their positions from PARTS and the feet derived from it,
 * so they match when one is laid over the other. The sore foot is one entry of that list, and its
 * place is exported in the scene's direction of y for the rules to use.
 */
import coin from 'noto:coin';
import salad from 'noto:green-salad';
import ladybird from 'noto:lady-beetle';
import apple from 'noto:red-apple';
import strawberry from 'noto:strawberry';
import { BONE, GLOW } from '../../component/consultation';
import { at, circle, colours, drawn, line, oval, placed, row, SHADOW, shade, shape, tint } from '../../look';

/**
 * Both full drawings have this size, and SPOT is measured from its middle.
 */
const [WIDTH, HEIGHT] = [730, 650];
/** The middles of its parts, from the head on. */
const PARTS: [x: number, y: number][] = [
  [112, 128],
  [230, 168],
  [344, 138],
  [466, 162],
  [586, 206],
  [640, 316],
  [586, 424],
  [462, 452],
  [340, 428],
  [224, 452],
  [108, 430],
];
/**
 * The head, 0, and part 5 at the bend have no feet, which leaves nine parts and eighteen feet.
 */
const WALKERS = [1, 2, 3, 4, 6, 7, 8, 9, 10];
/** Each of them has two feet: the part's, and the place. */
const FEET = WALKERS.flatMap((part) =>
  [-1, 1].map((side) => ({ x: PARTS[part][0] + side * 30, y: PARTS[part][1] + 112 })),
);

/** The foot that hurts, from the middle of the picture (y up). */
const SORE = FEET[13];
/**
 * FEET[13] is the right foot of part 8, at 340 + 30 = 370 and 428 + 112 = 540. From the middle
 * that makes x = 370 - 365 + 8 = 13 and y = 325 - 540 - 2 = -217.
 */
export const SPOT = { x: SORE.x - WIDTH / 2 + 8, y: HEIGHT / 2 - SORE.y - 2 };

const boots = [colours.red, colours.cool, colours.yellow, colours.purple, colours.pink];
/**
 * Its upper end lies 46 below and 30 beside the part's middle, well within the body's radius of
 * 66. The body is drawn later and hides it.
 */
const leg = (x: number, y: number, colour: string, width: number): string =>
  line(`M${x} ${y - 66}V${y - 14}`, colour, width);

const boot = (index: number): string => {
  const { x, y } = FEET[index];
  // The shift halves the index, so the two feet of a part get the same colour: 12 and 13 both give
  // 6, and 6 % 5 picks the second boot colour.
  const colour = boots[(index >> 1) % boots.length];
  return at(
    x,
    y,
    oval(6, 20, 30, 5, SHADOW) +
      shape('M-19 -28H13V-6Q32 -4 32 12V18H-19Z', colour) +
      shape('M-21 12H33V20H-21Z', shade(colour)) +
      shape('M-22 -30H16V-20H-22Z', tint(colour, 0.45)),
  );
};

const SKIN = ['#f59e52', '#ffb870'];
/**
 * Runs from the tail to the head, so each part overlaps the one behind it and the head, 14 larger,
 * ends up on top.
 */
const body = (colour: (index: number) => string, radius: number): string =>
  [...PARTS.entries()]
    .reverse()
    .map(([index, [x, y]]) => circle(x, y, index === 0 ? radius + 14 : radius, colour(index)))
    .join('');

const feelers = (colour: string): string =>
  line('M82 66Q66 24 34 24M140 64Q150 22 184 22', colour, 9) +
  circle(34, 24, 12, colour) +
  circle(184, 22, 12, colour);

/**
 * Legs, boots and feelers come before the body because the body has to cover their upper ends.
 */
export const centipede = drawn(
  'centipede',
  WIDTH,
  HEIGHT,
  FEET.map(({ x, y }) => leg(x, y, shade(SKIN[0]), 13)).join(''),
  row(FEET.length, boot),
  feelers(shade(SKIN[0])),
  body((index) => SKIN[index % 2], 66),
  PARTS.slice(1)
    .map(([x, y]) => oval(x - 14, y - 32, 22, 12, 'rgba(255,255,255,.35)'))
    .join(''),
);

/**
 * Only the whites are fixed here; the caller supplies the pupils, which are drawn over them.
 */
const eyes = (sight: string): string =>
  circle(50, 60, 19, colours.white) + circle(110, 60, 19, colours.white) + sight;
/**
 * The pupils sit 6 lower than the whites and slightly inward, so it looks down.
 */
export const sadFace = drawn(
  'sad-centipede',
  160,
  160,
  eyes(circle(52, 66, 10, colours.ink) + circle(108, 66, 10, colours.ink)),
  line('M30 36L62 26M130 36L98 26', colours.ink, 7),
  line('M58 116Q80 96 102 116', colours.ink, 8),
  shape('M126 80Q142 104 126 110T126 80Z', colours.cool),
);
/**
 * It has the sad face's size, so the scene can swap one frame for the other in place.
 */
export const gladFace = drawn(
  'glad-centipede',
  160,
  160,
  line('M34 64Q50 42 66 64M94 64Q110 42 126 64', colours.ink, 8),
  shape('M50 94Q80 104 110 94Q106 130 80 130T50 94Z', colours.ink),
  oval(80, 121, 16, 8, colours.red),
);

const foot = (index: number): string => {
  const { x, y } = FEET[index];
  // Compares the objects themselves. This works because SORE is the very entry of FEET; a copy
  // with equal numbers would never match.
  const isSore = FEET[index] === SORE;
  // The boot's outline is the same path as in `boot`, so the two lie on each other. The sore foot
  // shows a red spot in place of the three toe bones.
  return at(
    x,
    y,
    shape('M-19 -28H13V-6Q32 -4 32 12V18H-19Z', 'rgba(120,200,230,.22)') +
      line('M-2 -54V-2', BONE, 8) +
      circle(-2, 0, 8, BONE) +
      (isSore
        ? circle(18, 2, 15, colours.red)
        : row(3, (i) => line(`M${2 + i * 2} ${i * 5}L${18 + i * 3} ${2 + i * 6}`, BONE, 5))),
  );
};
/**
 * Guests are added after the feet, so they lie over the bones in their boot.
 */
const guest = (index: number, frame: typeof coin): string =>
  placed(frame, FEET[index].x + 6, FEET[index].y + 2, 32);

/** The same from within: supper, many feet, and who else lives in the boots. */
export const insides = drawn(
  'insides',
  WIDTH,
  HEIGHT,
  feelers(GLOW),
  body(() => GLOW, 66),
  PARTS.slice(1)
    .map(
      ([x, y]) =>
        `<circle cx="${x}" cy="${y}" r="44" fill="none" stroke="${BONE}" stroke-width="7" opacity=".55"/>`,
    )
    .join(''),
  `<path d="M${PARTS.map(([x, y]) => `${x} ${y}`).join('L')}" fill="none" stroke="${BONE}" stroke-width="10" stroke-linejoin="round" stroke-dasharray="20 11"/>`,
  circle(112, 128, 50, BONE),
  circle(96, 122, 13, GLOW),
  circle(130, 122, 13, GLOW),
  line('M96 152H130', GLOW, 7),
  placed(apple, ...PARTS[2], 62),
  placed(salad, ...PARTS[5], 70),
  placed(strawberry, ...PARTS[8], 58),
  row(FEET.length, foot),
  guest(4, ladybird),
  guest(9, coin),
);
