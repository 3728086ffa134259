/*
 * Draws the two boxers as vector pictures. boxer() stacks shapes from a fighter's colours and one
 * pose, and mouse() and lion() turn the result into pictures with bounds of their own. The
 * exported lists are indexed by the level, so their order matters.
 */
import lionFace from 'noto:lion';
import mouseFace from 'noto:mouse-face';
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  line,
  oval,
  placed,
  row,
  shade,
  shadow,
  shape,
  star,
  tint,
} from '../../look';

/**
 * Shared by her body and the circles that cover the eyes of the dizzy face, so that the patches
 * blend in.
 */
const FUR = '#b0b0b0';

/** Knocked out: stars for eyes. */
const dizzyMouse = drawn(
  'dizzy-mouse',
  128,
  128,
  placed(mouseFace, 64, 64, 128),
  row(2, (i) => at(42.5 + i * 43.5, 77, circle(0, 0, 11, FUR) + line('M-6 -6L6 6M6 -6L-6 6', '#2f2f2f', 4))),
);

interface Fighter {
  name: string;
  fur: string;
  shorts: string;
  gloves: string;
  /** How far a punch goes from the middle of the body. */
  reach: number;
}

/**
 * Measured from the middle of the body; y grows downwards, so a negative y is above it.
 */
type Spot = readonly [x: number, y: number];
/**
 * Where the two gloves are in each pose. The front x of 0 in punch is never drawn: boxer() puts
 * the fighter's reach there and keeps only the y of -14.
 */
const poses = {
  guard: { rear: [8, 6], front: [74, -22] },
  punch: { rear: [8, 10], front: [0, -14] },
  down: { rear: [-74, 34], front: [74, 34] },
  champion: { rear: [-70, -104], front: [70, -104] },
} satisfies Record<string, { rear: Spot; front: Spot }>;

const glove = ([x, y]: Spot, colour: string): string =>
  at(
    x,
    y,
    circle(0, 0, 28, shade(colour)) + circle(-1, -3, 26, colour) + oval(-8, -13, 9, 6, tint(colour, 0.45)),
  );

/** A boxer who looks to the right, round the middle of the body; the feet stand 130 below it. */
const boxer = ({ fur, shorts, gloves, reach }: Fighter, face: Picture, pose: keyof typeof poses): string => {
  const { rear, front } = poses[pose];
  const fist: Spot = pose === 'punch' ? [reach, front[1]] : front;
  // A curve from the shoulder to the glove that sags 18 below the lower of glove and body middle.
  // For the mouse's punch, from 34 to 104 at y -14, the control point is at x 69, y 18.
  const arm = (from: number, [x, y]: Spot, colour: string) =>
    line(
      `M${from} -6Q${(from + x) / 2 + (pose === 'punch' ? 0 : 8)} ${Math.max(y, 0) + 18} ${x} ${y}`,
      colour,
      22,
    );
  // Later shapes cover earlier ones. Raised arms are drawn before body and face and so pass behind
  // them; in other poses this is empty and the arms are drawn after the face.
  const raised = pose === 'champion' ? arm(-34, rear, shade(fur)) + arm(34, fist, fur) : '';
  return (
    shadow(0, 132, 78) +
    raised +
    line('M-24 74L-30 116M24 74L30 116', shade(fur), 24) +
    row(
      2,
      (i) => box(-52 + i * 60, 106, 44, 26, colours.white, 12) + box(-52 + i * 60, 124, 44, 8, gloves, 4),
    ) +
    box(-48, -32, 96, 100, fur, 34) +
    oval(0, 14, 30, 34, tint(fur, 0.35)) +
    shape('M-50 44H50L54 94H6L0 80L-6 94H-54Z', shorts) +
    box(-50, 40, 100, 15, tint(shorts, 0.6), 6) +
    placed(face, 0, -78, 134) +
    (raised || arm(-34, rear, shade(fur)) + arm(34, fist, shade(fur))) +
    glove(rear, gloves) +
    glove(fist, gloves)
  );
};

/**
 * Her glove has a radius of 28 and she is drawn 30 to the left, so a punch ends at 104 + 28 - 30 =
 * 102, just inside the right bound of 107.
 */
const MOUSE: Fighter = { name: 'mouse', fur: FUR, shorts: colours.pink, gloves: colours.cool, reach: 104 };
const LION: Fighter = { name: 'lion', fur: '#fec000', shorts: colours.navy, gloves: colours.red, reach: 112 };

/** How much larger than a mouse a lion is. */
const LION_SIZE = 1.22;

/** Her pictures reach further to the left, so that they end where her punches do. */
const mouse = (pose: keyof typeof poses, face = mouseFace, ...more: string[]): Picture =>
  drawnRound(
    `mouse-${pose}`,
    { left: -313, right: 107, top: -190, bottom: 160 },
    at(-30, 0, boxer(MOUSE, face, pose) + more.join('')),
  );

/**
 * The negative x scale turns him to face left. His punch ends at (112 + 28) * 1.22, about 171,
 * inside the bound of 180.
 */
const lion = (pose: keyof typeof poses): Picture =>
  drawnRound(
    `lion-${pose}`,
    { left: -180, right: 180, top: -210, bottom: 178 },
    at(0, 0, boxer(LION, lionFace, pose), `${-LION_SIZE} ${LION_SIZE}`),
  );

const stars = row(3, (i) => placed(star, -56 + i * 56, i === 1 ? -164 : -146, 36, i * 20));

/**
 * The order is that of GUARD, PUNCHING and DOWN in the level. The lion has no third frame, as he
 * is never posed as knocked out.
 */
export const mouseFrames = [mouse('guard'), mouse('punch'), mouse('down', dizzyMouse, stars)];
export const lionFrames = [lion('guard'), lion('punch')];
export const champion = lion('champion');
