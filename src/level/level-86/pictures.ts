/*
 * Draws the elephant, its trunk, the glass, the two ducks and the water as vector pictures. Sizes
 * that matter for play come from GLASS, TRUNK and flight() in water.ts, so the pictures move along
 * when those numbers change. Paths count y downwards while the scene counts it upwards, so the
 * stream's points are turned over before they are drawn. Within a picture, later shapes cover
 * earlier ones. ROOT, WATER_HEIGHT and STREAM are handed to prefab.ts, which needs them to place
 * the pictures.
 */
import {
  at,
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  line,
  oval,
  row,
  SHADOW,
  shade,
  shape,
  tint,
} from '../../look';
import { flight, GLASS, INTO_GLASS, TRUNK } from './water';

const SKIN = '#9fb3c8';
const [DARK, LIGHT, PINK] = [shade(SKIN), tint(SKIN, 0.25), '#f2b8c0'];

/**
 * A leg from y = 180 down to the sole, with corners rounded by 22. The two far legs end at 400
 * instead of 414 and are drawn first in DARK, so they seem to stand further back.
 */
const leg = (x: number, colour: string, sole = 414): string =>
  shape(
    `M${x - 46} 180H${x + 46}V${sole - 22}Q${x + 46} ${sole} ${x + 24} ${sole}H${x - 24}Q${x - 46} ${sole} ${x - 46} ${sole - 22}Z`,
    colour,
  );
/**
 * Three nails, 27 apart, with the middle one at the leg's own x. Their height of 407 fits the
 * default sole of 414.
 */
const toes = (x: number): string => row(3, (i) => oval(x - 27 + i * 27, 407, 12, 9, '#f4ead9'));

/** The elephant without trunk and ear. Its point (0, 0) is the root of the trunk. */
export const elephantBody = drawnRound(
  'elephant',
  { left: -375, top: -190, right: 40, bottom: 430 },
  oval(-230, 414, 190, 15, SHADOW),
  leg(-258, DARK, 400),
  leg(-92, DARK, 400),
  shape('M-375 -60Q-250 -130 -120 -60Q-30 0 -50 190Q-70 290 -200 290H-375Z', SKIN),
  leg(-346, SKIN),
  toes(-346),
  leg(-176, SKIN),
  toes(-176),
  shape(
    'M-146 -34C-150 -150 -40 -176 14 -110C38 -78 34 -40 30 10C26 74 -20 96 -66 84C-120 70 -142 30 -146 -34Z',
    SKIN,
  ),
  shape('M-38 -140C-14 -142 4 -124 14 -110C32 -86 34 -50 32 -20C18 -60 0 -110 -38 -140Z', LIGHT),
  line('M-14 74Q-44 92 -70 70', DARK, 8),
  oval(-44, 42, 18, 12, PINK),
);

/** It turns round its root, at the left. */
export const trunk = drawn(
  'trunk',
  TRUNK + 50,
  130,
  shape(
    `M42 24Q110 30 ${TRUNK + 34} 38Q${TRUNK + 48} 40 ${TRUNK + 48} 65T${TRUNK + 34} 92Q110 100 42 106A41 41 0 0 1 42 24Z`,
    SKIN,
  ),
  row(5, (i) =>
    line(`M${78 + i * 25} ${42 + i * 2}Q${86 + i * 25} 65 ${78 + i * 25} ${88 - i * 2}`, DARK, 5),
  ),
  oval(TRUNK + 38, 65, 11, 26, DARK),
  oval(TRUNK + 40, 65, 6, 15, '#4d5b6e'),
);
/** The root's place in the trunk's picture. */
export const ROOT = 44 / (TRUNK + 50);

/** Hangs on the head by its right edge. */
export const ear = drawn(
  'ear',
  180,
  230,
  shape('M164 46C140 -6 40 -12 14 52C-8 116 30 206 84 224C128 230 168 150 164 46Z', DARK),
  shape('M148 56C128 18 54 14 34 62C18 112 44 178 86 196C118 198 150 130 148 56Z', PINK),
);

export const eye = drawn('eye', 40, 40, circle(20, 20, 15, colours.ink), circle(25, 14, 5, colours.white));
/**
 * Has the size of the open eye, because the clip 'proud' swaps one for the other in the same node.
 */
export const happyEye = drawn('happy-eye', 40, 40, line('M5 26Q20 4 35 26', colours.ink, 8));

/**
 * The inside of the glass, 346 - 178 = 168 wide and 30 + 420 = 450 high. These are the bounds that
 * hasLanded() tests, so a drop stops where the wall is seen.
 */
const width = GLASS.right - GLASS.left;
const height = GLASS.rim - GLASS.floor;

/**
 * Both glass pictures leave a margin of 20 round the inside, which makes them 208 by 490. Centred
 * on the middle of GLASS, at x = 262, the left wall falls on 262 - 104 + 20 = 178, as it should.
 */
export const glassBack = drawn(
  'glass-back',
  width + 40,
  height + 40,
  oval(width / 2 + 20, height + 18, width / 2 + 14, 14, SHADOW),
  box(20, 20, width, height, 'rgba(226,246,255,.62)', 18),
  oval(width / 2 + 20, 20, width / 2, 13, 'rgba(255,255,255,.55)'),
);
/**
 * An outline without a filling, since it lies over the duck and the water and must let them show.
 * The rim is written as a plain ellipse with fill none for the same reason.
 */
export const glassFront = drawn(
  'glass-front',
  width + 40,
  height + 40,
  line(
    `M22 22V${height}Q22 ${height + 18} 40 ${height + 18}H${width}Q${width + 18} ${height + 18} ${width + 18} ${height}V22`,
    '#8fc3dd',
    9,
  ),
  `<ellipse cx="${width / 2 + 20}" cy="20" rx="${width / 2}" ry="13" fill="none" stroke="#8fc3dd" stroke-width="8"/>`,
  line(`M44 62V${height - 60}`, 'rgba(255,255,255,.85)', 10),
  line(`M62 62V150`, 'rgba(255,255,255,.6)', 7),
);

/** What the glass holds in the end. */
export const WATER_HEIGHT = height - 120;
/**
 * 160 by 330, a little narrower than the glass. The bubbles are scattered by a remainder: i * 53 %
 * 120 gives 0, 53, 106, 39 and so on, so x stays between 24 and 143 and no bubble leaves the water
 * at the sides.
 */
export const water = drawn(
  'water',
  width - 8,
  WATER_HEIGHT,
  box(0, 8, width - 8, WATER_HEIGHT - 8, 'rgba(84,184,238,.72)', 14),
  oval((width - 8) / 2, 12, (width - 8) / 2, 12, '#b5e4fa'),
  row(7, (i) => circle(24 + ((i * 53) % 120), 90 + i * 38, 5 + (i % 3) * 2, 'rgba(255,255,255,.5)')),
);

/**
 * Both ducks share this body and differ in the eye alone. The eye is put in after the head and the
 * beak so that neither covers it.
 */
const duckShape = (sight: string): string =>
  shape(
    'M14 92C6 60 30 66 44 74C62 80 72 76 80 66H128C152 84 146 142 84 142C38 142 20 122 14 92Z',
    '#ffd23f',
  ) +
  circle(100, 46, 37, '#ffd23f') +
  shape('M128 42Q158 38 160 52Q152 66 126 60Z', '#ff8a3c') +
  sight +
  circle(74, 104, 27, colours.white) +
  circle(74, 104, 20, colours.red) +
  circle(74, 104, 12, colours.white) +
  circle(74, 104, 6, colours.red);

/** A duck of a shooting gallery: the target is on its wing. */
export const dryDuck = drawn(
  'dry-duck',
  164,
  146,
  duckShape(circle(108, 44, 7, colours.ink) + line('M94 30L108 26', colours.ink, 5)),
);
/**
 * Keeps the size of dryDuck, so the duck doesn't jump or change its scale when one takes the
 * other's place.
 */
export const happyDuck = drawn(
  'happy-duck',
  164,
  146,
  duckShape(line('M98 44Q107 32 116 44', colours.ink, 6)),
);

export const drop = drawn('drop', 26, 26, circle(13, 13, 12, '#5cc0f0'), circle(9, 9, 4, '#d5f1ff'));

// The stream goes through the places of a drop on its way into the glass.
const steps = Array.from({ length: 30 }, (_, index) => flight(INTO_GLASS.x, (index / 29) * 0.78));
/**
 * The stream starts at the trunk's tip, about (70, 150), and ends after 0.78 seconds near (283,
 * -1): below the rim at 30 and between the walls at 178 and 346.
 */
const [first, last] = [steps[0], steps[steps.length - 1]];
/**
 * The highest point reached, about 236, and 20 more so that the thick line isn't cut off at the
 * upper edge.
 */
const top = Math.max(...steps.map(({ y }) => y)) + 20;
/**
 * Moves the first point to x = 20 and turns y over by taking it from top. The margin of 20 holds
 * half the line's width of 26.
 */
const course = `M${steps.map(({ x, y }) => `${(x - first.x + 20).toFixed(1)} ${(top - y).toFixed(1)}`).join('L')}`;

/**
 * Drawn for the middle angle of 65 degrees. It doesn't turn with the trunk, so it looks the same
 * for each angle that wins.
 */
export const stream = drawn(
  'stream',
  last.x - first.x + 40,
  top - last.y + 20,
  line(course, '#5cc0f0', 26),
  at(0, -4, line(course, '#c3ebff', 8)),
);
/** The middle of the stream in the scene. */
export const STREAM = { x: (first.x + last.x) / 2, y: top - (top - last.y + 20) / 2 };
