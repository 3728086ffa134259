/*
 * Draws hats and things worn on the face as SVG, each from a single colour, with shades and tints
 * of it and some fixed colours for trimmings. `hatPicture` looks up the drawing, takes the usual
 * colour if none is given and frames the result by `hatReach`. `person` reads the same reach to
 * place the picture on the head, so drawing and reach must fit each other. A new hat needs a
 * drawing and a usual colour, and a place in the lists of reaches if it is wide, tall or worn on
 * the face.
 */
import type { Picture } from '../../engine/picture';
import { colours, shade, tint } from '../colours';
import { box, circle, drawnRound, line, oval, type Reach, row, shape } from '../shapes';

// The point (0, 0) is the middle of the face; a hat's brim sits about 38 above it, where head and hair are 130 wide.

type Drawing = (colour: string) => string;

const cap: Drawing = (c) =>
  shape('M-66 -34C-70 -108 70 -108 66 -34Z', c) +
  shape('M10 -44C50 -48 92 -44 108 -28C112 -20 104 -18 96 -20C70 -28 40 -30 10 -30Z', shade(c)) +
  circle(0, -89, 7, shade(c));

const police: Drawing = (c) =>
  shape('M-62 -50C-86 -66 -80 -98 0 -102C80 -98 86 -66 62 -50Z', c) +
  shape('M-62 -58H62V-38Q0 -30 -62 -38Z', shade(c)) +
  shape('M-56 -38Q0 -30 56 -38C50 -20 -50 -20 -56 -38Z', colours.steel) +
  shape('M0 -92L6 -80L19 -79L9 -70L12 -57L0 -64L-12 -57L-9 -70L-19 -79L-6 -80Z', colours.yellow);

/**
 * The three puffs come first, so that the band drawn after them hides their lower halves and
 * leaves a clean edge.
 */
const chef: Drawing = (c) =>
  circle(-38, -98, 32, c) +
  circle(38, -98, 32, c) +
  circle(0, -112, 38, c) +
  shape('M-52 -96H52L48 -38Q0 -28 -48 -38Z', c) +
  line('M-22 -88L-20 -58M0 -88V-56M22 -88L20 -58', shade(c), 5) +
  shape('M-50 -56Q0 -46 50 -56L48 -38Q0 -28 -48 -38Z', shade(c));

const crown: Drawing = (c) =>
  shape('M-52 -40L-62 -104L-30 -76L0 -116L30 -76L62 -104L52 -40Q0 -30 -52 -40Z', c) +
  shape('M-54 -54Q0 -44 54 -54L52 -40Q0 -30 -52 -40Z', shade(c)) +
  circle(0, -66, 9, colours.red) +
  circle(-31, -67, 6, colours.cool) +
  circle(31, -67, 6, colours.cool) +
  circle(-62, -106, 8, colours.red) +
  circle(0, -118, 8, colours.red) +
  circle(62, -106, 8, colours.red);

/**
 * The white disc lies over the point where the two bars cross. Its two dots take the hat's own
 * colour and so look like holes, whatever colour is chosen.
 */
const pirate: Drawing = (c) =>
  shape('M-94 -40C-84 -60 -70 -100 0 -112C70 -100 84 -60 94 -40C60 -56 -60 -56 -94 -40Z', c) +
  line('M-84 -46C-50 -62 50 -62 84 -46', colours.yellow, 6) +
  line('M-18 -94L18 -74M18 -94L-18 -74', colours.white, 6) +
  circle(0, -88, 13, colours.white) +
  circle(-5, -88, 3.5, c) +
  circle(5, -88, 3.5, c);

/**
 * The bobble goes first: the dome covers its lower edge, and it seems to be sewn on.
 */
const beanie: Drawing = (c) =>
  circle(0, -100, 15, tint(c, 0.55)) +
  shape('M-64 -36C-70 -110 70 -110 64 -36Z', c) +
  shape('M-70 -50Q0 -66 70 -50Q76 -34 66 -26Q0 -42 -66 -26Q-76 -34 -70 -50Z', shade(c));

const beret: Drawing = (c) =>
  line('M-6 -92Q-4 -106 6 -110', shade(c), 9) +
  shape('M-62 -44C-112 -62 -74 -104 0 -98C66 -96 96 -66 64 -42Z', c) +
  shape('M-60 -52Q0 -70 62 -50Q66 -40 62 -34Q0 -54 -60 -36Q-66 -42 -60 -52Z', shade(c));

const straw: Drawing = (c) =>
  shape('M-60 -46C-62 -116 62 -116 60 -46Z', c) +
  shape('M-61 -64Q0 -54 61 -64L61 -44Q0 -34 -61 -44Z', colours.red) +
  shape('M-106 -36C-70 -56 -50 -46 0 -40C50 -46 70 -56 106 -36C70 -20 -70 -20 -106 -36Z', shade(c));

const top: Drawing = (c) =>
  shape('M-64 -44L-60 -124Q0 -134 60 -124L64 -44Z', c) +
  shape('M-63 -68Q0 -58 63 -68L64 -44Q0 -34 -64 -44Z', colours.red) +
  shape('M-78 -42Q0 -62 78 -42Q84 -30 70 -28Q0 -40 -70 -28Q-84 -30 -78 -42Z', shade(c));

const party: Drawing = (c) =>
  shape('M-36 -50L0 -134L36 -50Q0 -38 -36 -50Z', c) +
  line('M-24 -76L14 -98M-33 -54L26 -72', tint(c, 0.7), 8) +
  circle(0, -134, 12, colours.yellow);

const helmet: Drawing = (c) =>
  shape('M-68 -36C-74 -110 74 -110 68 -36Z', c) +
  shape('M-14 -96Q0 -100 14 -96L12 -38H-12Z', tint(c, 0.35)) +
  shape('M-78 -42Q0 -58 78 -42Q86 -28 72 -26Q0 -38 -72 -26Q-86 -28 -78 -42Z', shade(c));

/**
 * The three lists are read side by side, one index for x, y and radius: the first dot is at (-14,
 * -66) with radius 6. Each list needs as many entries as `row` counts.
 */
const wizard: Drawing = (c) =>
  shape('M-64 -44L-8 -136Q10 -150 28 -134L18 -124L64 -44Q0 -34 -64 -44Z', c) +
  row(3, (i) => circle([-14, 14, 2][i], [-66, -74, -104][i], [6, 5, 5][i], colours.yellow)) +
  shape('M-96 -34C-60 -56 60 -56 96 -34C60 -20 -60 -20 -96 -34Z', shade(c));

const graduate: Drawing = (c) =>
  shape('M-50 -66V-36Q0 -22 50 -36V-66Z', shade(c)) +
  shape('M0 -112L92 -78L0 -44L-92 -78Z', c) +
  line('M0 -78L64 -68V-38', colours.yellow, 5) +
  circle(64, -32, 8, colours.yellow);

const nurse: Drawing = (c) =>
  shape('M-50 -44L-60 -88Q0 -106 60 -88L50 -44Q0 -56 -50 -44Z', c) +
  box(-5, -88, 10, 30, colours.red, 2) +
  box(-15, -78, 30, 10, colours.red, 2);

const bow: Drawing = (c) =>
  shape('M34 -66L2 -88Q-6 -66 6 -48ZM34 -66L66 -88Q74 -66 62 -48Z', c) + circle(34, -66, 10, shade(c));

/**
 * A step of 1.257 is about a fifth of a full turn in radians, so five petals close the ring around
 * (44, -50): the first is at (57, -50), the second at (48, -38). The yellow middle comes last and
 * covers their inner edges.
 */
const flower: Drawing = (c) =>
  row(5, (i) =>
    circle(44 + Math.round(Math.cos(i * 1.257) * 13), -50 + Math.round(Math.sin(i * 1.257) * 13), 10, c),
  ) + circle(44, -50, 8, colours.yellow);

/**
 * The lenses are mostly transparent, so the eyes of the face show through. The colour goes into
 * the markup as it is and must be one that SVG understands.
 */
const glasses: Drawing = (c) =>
  `<g fill="rgba(255,255,255,.3)" stroke="${c}" stroke-width="7"><circle cx="-27" cy="-8" r="23"/><circle cx="27" cy="-8" r="23"/></g>` +
  line('M-5 -12Q0 -16 5 -12M-50 -12L-64 -18M50 -12L64 -18', c, 7);

const patch: Drawing = (c) =>
  line('M-60 -34L62 -22', c, 6) + shape('M6 -28Q26 -34 46 -24Q46 4 26 6Q8 2 6 -28Z', c);

/**
 * The mask hides the eyes of the face and brings its own. Both pupils sit 4 to the right of the
 * middle of their whites, at -22 and 30, which makes the glance go sideways.
 */
const mask: Drawing = (c) =>
  shape('M-66 -30Q0 -44 66 -30Q72 -8 60 8Q36 16 10 0Q0 -6 -10 0Q-36 16 -60 8Q-72 -8 -66 -30Z', c) +
  oval(-26, -10, 15, 13, colours.white) +
  oval(26, -10, 15, 13, colours.white) +
  circle(-22, -9, 7, colours.ink) +
  circle(30, -9, 7, colours.ink);

const beard: Drawing = (c) =>
  shape(
    'M-67 2C-62 34 -44 52 -24 50C-10 46 10 46 24 50C44 52 62 34 67 2C76 44 46 98 0 102C-46 98 -76 44 -67 2Z',
    c,
  ) + line('M-18 68Q-14 82 -6 88M18 68Q14 82 6 88', shade(c), 4);

/**
 * The ends of the band, at y = -8, lie under the ear pieces, which are drawn later and span -24 to
 * 18.
 */
const headset: Drawing = (c) =>
  line('M-68 -8C-66 -92 66 -92 68 -8', c, 9) +
  box(-82, -24, 20, 42, shade(c), 9) +
  box(62, -24, 20, 42, shade(c), 9);

const drawings = {
  cap,
  police,
  chef,
  crown,
  pirate,
  beanie,
  beret,
  straw,
  top,
  party,
  helmet,
  wizard,
  graduate,
  nurse,
  bow,
  flower,
  headset,
  glasses,
  patch,
  mask,
  beard,
} satisfies Record<string, Drawing>;

export type Hat = keyof typeof drawings;

/**
 * The record type demands a colour for each hat. Things in a person's `wears` are drawn without a
 * colour of their own, so they take the one given here.
 */
const usual: Record<Hat, string> = {
  cap: colours.red,
  police: colours.navy,
  chef: '#fffdf8',
  crown: colours.yellow,
  pirate: colours.steel,
  beanie: colours.cool,
  beret: colours.plum,
  straw: '#f5d68a',
  top: colours.steel,
  party: colours.pink,
  helmet: colours.warm,
  wizard: colours.purple,
  graduate: colours.steel,
  nurse: '#fffdf8',
  bow: colours.pink,
  flower: colours.pink,
  headset: colours.steel,
  glasses: colours.steel,
  patch: colours.steel,
  mask: colours.steel,
  beard: '#f3efe6',
};

/**
 * These sit on the face instead of the head, and their frame goes down to 104 because the beard's
 * lower tip is at 102.
 */
const ON_THE_FACE: readonly Hat[] = ['glasses', 'patch', 'mask', 'beard'];
const WIDE: readonly Hat[] = ['cap', 'pirate', 'straw', 'wizard', 'graduate', 'beret'];
/**
 * Hats that rise above -118: the crown's middle ball, for one, ends at -118 - 8 = -126.
 */
const TALL: readonly Hat[] = ['chef', 'wizard', 'party', 'top', 'crown'];

/** How far a hat reaches: no further than needed, since people are dropped and met by their size. */
export function hatReach(hat: Hat): Reach {
  // Things on the face are settled first, so the lists for width and height have no effect on
  // them.
  if (ON_THE_FACE.includes(hat)) return { left: -76, top: -60, right: 76, bottom: 104 };
  const side = WIDE.includes(hat) ? 110 : 88;
  // Width and height are chosen apart from each other: the wizard's hat is in both lists and gets
  // 220 by 178, the nurse's is in neither and gets 176 by 142.
  return { left: -side, top: TALL.includes(hat) ? -154 : -118, right: side, bottom: 24 };
}

/** A hat, or another thing worn on the face. */
export const hatPicture = (hat: Hat, colour = usual[hat]): Picture =>
  drawnRound(hat, hatReach(hat), drawings[hat](colour));
