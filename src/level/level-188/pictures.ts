/*
 * Draws the garden, the hair, the seeds and the things to drag for the bald man's level. The
 * garden is one flat backdrop built from back to front, so later shapes cover earlier ones: sky,
 * bushes, fence, soil, furrows, greens. Inside a picture y grows downwards, the opposite of the
 * scene, which is why the arcs of hair use angles from about pi to two pi to run over the top of a
 * head.
 */
import leafyGreen from 'noto:leafy-green';
import {
  at,
  backdrop,
  box,
  bush,
  circle,
  cloud,
  colours,
  drawn,
  drawnRound,
  fence,
  line,
  oval,
  placed,
  row,
  scattered,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const [SKY, SOIL] = ['#a9e3e4', '#b58457'];
/** Where the vegetable patch begins, from the picture's top. */
const PATCH = 1130;

/** A vegetable patch behind a white fence. */
export const garden = backdrop(
  'garden',
  box(0, 0, 750, 2000, SKY),
  placed(cloud(), 200, 340, 250),
  row(7, (i) => placed(bush('#57b58a'), 20 + i * 118, PATCH - 90 - (i % 2) * 14, 220)),
  placed(fence(800), 375, PATCH - 48, 800),
  box(0, PATCH, 750, 900, SOIL),
  box(0, PATCH, 750, 14, shade(SOIL)),
  row(6, (i) => {
    // The gaps between furrows widen from 60 to 180 and the strokes thicken from 9 to 19, which
    // makes the soil seem to come nearer.
    const y = PATCH + [44, 104, 184, 290, 430, 610][i];
    return line(`M-20 ${y}q40 -14 78 0t78 0t78 0t78 0t78 0t78 0t78 0t78 0t78 0t78 0`, shade(SOIL), 9 + i * 2);
  }),
  row(6, (i) => {
    // The last two greens stand lower and so nearer; from index 4 on they are 104 wide instead of
    // 78.
    const [x, y] = [
      [46, 14],
      [152, 2],
      [596, 2],
      [704, 14],
      [40, 104],
      [708, 104],
    ][i];
    return placed(leafyGreen, x, PATCH + y, 78 + (i > 3 ? 26 : 0));
  }),
  row(24, (i) =>
    oval(
      Math.round(scattered(i) * 750),
      PATCH + 60 + Math.round(scattered(i, 3) * 620),
      8,
      4,
      tint(SOIL, 0.25),
    ),
  ),
);

/**
 * Shared by the curls and the head printed on the seed bag, so that the bag shows the hair that
 * will grow.
 */
const HAIR = '#6f452c';

/**
 * Neighbouring curls alternate between the plain and the shaded brown; in one colour they would
 * melt into a single blob.
 */
const curl = (x: number, y: number, radius: number, index: number): string =>
  circle(x, y, radius, index % 2 ? HAIR : shade(HAIR));

/**
 * The step of 1.047 is about a third of pi, so six petals close the ring: petal 0 sits at (11, 0),
 * petal 1 at (6, 10). The yellow middle comes last to cover their inner edges.
 */
const daisy = (x: number, y: number): string =>
  at(
    x,
    y,
    row(6, (i) =>
      circle(Math.round(Math.cos(i * 1.047) * 11), Math.round(Math.sin(i * 1.047) * 11), 7.5, '#ffffff'),
    ) + circle(0, 0, 7, colours.yellow),
  );

/** Thick curls in which something blooms; (0, 0) is the middle of the face. */
export const curls = drawnRound(
  'curls',
  { left: -124, top: -156, right: 124, bottom: 30 },
  row(9, (i) => {
    // Runs from 0.98 pi to 2.02 pi, slightly more than a half circle, so the hair reaches a little
    // below the temples: curl 0 lands at (-84, -12), curl 4 at the top, (0, -110).
    const angle = Math.PI * (0.98 + (i * 1.04) / 8);
    return curl(Math.round(Math.cos(angle) * 84), Math.round(Math.sin(angle) * 92) - 18, 33, i);
  }),
  row(5, (i) => curl(-56 + i * 28, -84 - (i % 2) * 8, 34, i + 1)),
  row(6, (i) => curl(-55 + i * 22, -50 - (i % 2) * 5, 19, i)),
  row(3, (i) => line(`M${-52 + i * 46} ${-104 + (i % 2) * -14}q12 -12 24 0`, tint(HAIR, 0.22), 6)),
  daisy(58, -84),
);

/** Seeds in the skin of his head. */
export const sown = drawn(
  'sown',
  180,
  70,
  row(9, (i) =>
    oval(
      [22, 50, 78, 106, 134, 160, 36, 90, 144][i],
      [46, 26, 18, 16, 24, 44, 58, 46, 60][i],
      6,
      4.5,
      '#3a2a22',
    ),
  ),
);

/** A grain on its way down. */
export const grain = drawn('grain', 16, 16, oval(8, 8, 7, 5, '#3a2a22'));

const PAPER = '#f6e2b8';

/** A bag of seeds; what grows of them is printed on it. */
export const seedBag = drawn(
  'seed-bag',
  150,
  190,
  shadow(75, 180, 62),
  shape('M14 22H136L142 172Q142 182 130 182H20Q8 182 8 172Z', PAPER),
  shape('M118 22H136L142 172Q142 182 130 182H108Z', shade(PAPER)),
  row(7, (i) => shape(`M${12 + i * 18} 24L${21 + i * 18} 8L${30 + i * 18} 24Z`, PAPER)),
  box(12, 22, 126, 16, colours.fresh),
  circle(74, 122, 36, colours.skin),
  row(7, (i) => {
    // A half circle over the printed face: i = 0 gives (42, 112) on the left, i = 3 gives (74, 84)
    // on top.
    const angle = Math.PI * (1 + i / 6);
    return circle(74 + Math.round(Math.cos(angle) * 32), 112 + Math.round(Math.sin(angle) * 28), 14, HAIR);
  }),
  circle(62, 122, 4.5, colours.ink) + circle(86, 122, 4.5, colours.ink),
  line('M62 138Q74 148 86 138', colours.ink, 4.5),
);

/** Hair tonic: so one might think. Its name is a text of its own. */
export const tonic = drawn(
  'tonic',
  120,
  200,
  shadow(60, 190, 50),
  box(42, 4, 36, 32, colours.plum, 8),
  box(46, 32, 28, 24, '#f3b6cf'),
  box(10, 50, 100, 138, shade(colours.pink), 22),
  box(10, 50, 86, 138, colours.pink, 22),
  box(10, 84, 100, 66, colours.paper),
);
