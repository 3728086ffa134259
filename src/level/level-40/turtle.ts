/*
 * Draws the turtle for level 40: the closed shell, the head and foot that come out of it, and the
 * rooms inside with or without the tenant. Shell and rooms share one dome and one picture size, so
 * one can be seen through the other without a shift. BUMP ties the sore spot, the lamp and the
 * tenant together and is exported for the scene to aim at.
 */
import books from 'noto:books';
import cactus from 'noto:potted-plant';
import fishbowl from 'noto:tropical-fish';
import { BONE } from '../../component/consultation';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  framedPicture,
  inside,
  line,
  oval,
  placed,
  row,
  shade,
  shadow,
  shape,
  sofa,
  tint,
  tv,
  wallShelf,
} from '../../look';

/**
 * DOME and most positions below are written for this size, so changing these numbers alone moves
 * nothing but the frame and what is reckoned from HEIGHT.
 */
const [WIDTH, HEIGHT] = [700, 480];
/**
 * The dome's flat base at y 408 is hidden by the rim, which is drawn later and starts at 384.
 */
const DOME = 'M24 408C24 150 180 26 350 26S676 150 676 408Z';
const [SHELL, RIM, SKIN] = ['#4f9d7a', '#e9c778', '#8fce6b'];

/**
 * A six-cornered plate round its centre, with points left and right and flat edges half as wide.
 * For (350, 120, 210, 130) the points lie at x 245 and 455, and the flat edges run from 297.5 to
 * 402.5 at y 55 and 185. Plates may stick out of the dome, as the one at x 40 does, because the
 * shell clips them.
 */
const plate = (x: number, y: number, width: number, height: number): string =>
  shape(
    `M${x - width / 2} ${y}L${x - width / 4} ${y - height / 2}H${x + width / 4}L${x + width / 2} ${y}L${x + width / 4} ${y + height / 2}H${x - width / 4}Z`,
    tint(SHELL, 0.22),
  );

/** Everybody is at home. */
export const shell = drawn(
  'shell',
  WIDTH,
  HEIGHT,
  shadow(350, 440, 340),
  shape(DOME, shade(SHELL)),
  inside(
    'dome',
    shape(DOME, ''),
    at(0, -12, shape(DOME, SHELL)) +
      plate(350, 120, 210, 130) +
      plate(160, 210, 200, 150) +
      plate(540, 210, 200, 150) +
      plate(350, 282, 210, 150) +
      plate(40, 350, 180, 140) +
      plate(660, 350, 180, 140) +
      line('M128 150Q190 78 280 52', 'rgba(255,255,255,.45)', 15),
  ),
  box(6, 384, 688, 62, shade(RIM), 31),
  box(6, 384, 688, 50, RIM, 25),
  row(8, (i) => box(58 + i * 80, 392, 8, 36, shade(RIM), 4)),
  // The front door, with a letter box.
  box(304, 352, 92, 82, '#8a5a33', 22),
  box(311, 359, 78, 75, '#b97b48', 18),
  box(332, 386, 36, 10, '#6b4426', 5),
  circle(376, 404, 5, colours.yellow),
);

/**
 * The whites go first and sight on top, so pupils have to be passed in rather than drawn before.
 */
const eyes = (sight: string): string =>
  circle(-18, -8, 15, colours.white) + circle(18, -8, 15, colours.white) + sight;
const open = circle(-16, -5, 8, colours.ink) + circle(16, -5, 8, colours.ink);
const happy = line('M-30 -4Q-18 -22 -6 -4M6 -4Q18 -22 30 -4', colours.ink, 7);
/**
 * Drawn round (0, 0) with radius 56, so the caller has to place it with at. The features in sight
 * come last and lie over the face.
 */
const head = (sight: string): string =>
  circle(0, 0, 56, SKIN) + oval(0, 30, 40, 22, tint(SKIN, 0.35)) + sight;

/** It comes out when all is well. */
export const outHead = drawn(
  'turtle-head',
  190,
  150,
  line('M10 120Q70 118 112 84', SKIN, 56),
  at(122, 68, head(happy + line('M-16 26Q2 42 20 24', colours.ink, 7))),
);
/**
 * One foot does for both sides, since the toes sit evenly round the middle, at 30, 54 and 78 of
 * 110.
 */
export const foot = drawn(
  'turtle-foot',
  110,
  70,
  oval(55, 34, 52, 32, SKIN),
  row(3, (i) => oval(30 + i * 24, 58, 9, 6, '#f6edd0')),
);

/** Where its head has met the lamp, from the middle of the picture (y up). */
export const BUMP = { x: -122, y: 62 };
/**
 * Turns BUMP into picture coordinates, where y grows downward: (-122, 62) becomes (228, 178). Lamp
 * and tenant are placed from here, so a change to BUMP moves them together with the spot in the
 * scene.
 */
const [BUMP_X, BUMP_Y] = [350 + BUMP.x, HEIGHT / 2 - BUMP.y];

/** In his jumper, under a lamp that hangs too low. */
const tenant = at(
  BUMP_X,
  BUMP_Y + 66,
  shape('M-52 140Q-58 50 0 46T52 140Z', colours.orange) +
    row(3, (i) => line(`M-${42 + i * 4} ${76 + i * 24}H${42 + i * 4}`, colours.white, 9)) +
    head(
      eyes(open) +
        line('M-34 -30L-8 -24M34 -30L8 -24', colours.ink, 6) +
        line('M-14 28Q0 16 14 28', colours.ink, 6),
    ) +
    oval(0, -56, 24, 18, '#ff9a8f'),
);

/** Its rooms, with it or without. */
const rooms = (name: string, who: string) =>
  drawn(
    name,
    WIDTH,
    HEIGHT,
    shape(DOME, BONE),
    inside(
      'rooms',
      at(14, 14, shape(DOME, ''), 0.96).replace(/<g[^>]*>|<\/g>/g, ''),
      box(0, 0, 700, 480, '#ffe3b3') +
        row(14, (i) => box(i * 52, 0, 22, 400, '#ffdca0')) +
        box(0, 372, 700, 80, '#c58a5b') +
        line(`M${BUMP_X} 0V${BUMP_Y - 66}`, colours.steel, 6) +
        shape(
          `M${BUMP_X - 20} ${BUMP_Y - 74}H${BUMP_X + 20}L${BUMP_X + 50} ${BUMP_Y - 24}H${BUMP_X - 50}Z`,
          colours.red,
        ) +
        placed(sofa(colours.purple), 232, 340, 230) +
        who +
        placed(tv(fishbowl), 490, 316, 190) +
        placed(wallShelf(180), 428, 186, 180) +
        placed(books, 398, 148, 66) +
        placed(cactus, 466, 144, 70) +
        placed(
          framedPicture(
            drawn(
              'sea-view',
              120,
              90,
              box(0, 0, 120, 90, '#bfe8fa'),
              box(0, 52, 120, 38, '#4ea6d8'),
              circle(88, 26, 13, colours.yellow),
            ),
            colours.warm,
            12,
          ),
          336,
          96,
          90,
        ),
    ),
    box(6, 384, 688, 50, '#a98a4e', 25),
  );

/**
 * The same rooms are drawn twice and differ in the tenant alone, so swapping one frame for the
 * other leaves the furniture still.
 */
export const home = rooms('turtle-home', tenant);
/** It has gone out. */
export const emptyHome = rooms('empty-home', '');
