import balloon from 'noto:balloon';
import { at, box, circle, colours, drawn, line, oval, placed, row, shade, shape, tint } from '../../look';

const SKIN = colours.skin;
const ROPE = '#e8c98d';

/** His point (0, 0) is at (170, 160); the face comes over the neck, and one arm of its own at the left. */
export const strongBody = drawn(
  'strong-body',
  340,
  400,
  // Legs and boots.
  line('M138 268L128 340M202 268L212 340', SKIN, 42),
  line('M126 336V362M214 336V362', colours.steel, 46),
  shape('M98 362H152V384H92Q90 368 98 362ZM188 362H242Q250 368 248 384H188Z', colours.steel),
  // The arm on the hip.
  line('M262 166L302 214L240 250', shade(SKIN), 40),
  line('M262 164L300 210L244 246', SKIN, 34),
  // The chest, in a suit with one strap.
  shape('M92 146Q170 118 248 146Q282 160 272 196Q254 250 228 272H112Q86 250 68 196Q58 160 92 146Z', SKIN),
  shape(
    'M76 212Q170 232 196 138L250 148Q276 162 271 196Q254 252 230 292Q170 308 110 292Q88 250 76 212Z',
    colours.red,
  ),
  row(6, (i) =>
    circle([120, 160, 206, 236, 190, 140][i], [240, 262, 240, 190, 196, 286][i], 9, shade(colours.red)),
  ),
  line('M100 190Q126 204 150 194', shade(SKIN), 6),
  // The belt.
  shape('M98 258Q170 278 242 258L236 290Q170 308 104 290Z', colours.ink),
  box(146, 262, 48, 38, colours.yellow, 8) + box(156, 271, 28, 20, shade(colours.yellow), 5),
  // The ring that the rope is tied to.
  `<circle cx="258" cy="138" r="13" fill="none" stroke="#cfd6de" stroke-width="7"/>`,
);

const fist = (x: number, y: number): string =>
  circle(x, y, 27, shade(SKIN)) +
  circle(x, y - 3, 25, SKIN) +
  line(`M${x - 14} ${y - 8}H${x + 12}M${x - 16} ${y + 4}H${x + 12}`, shade(SKIN), 4);

/** The arm that holds the rope, up high and pulled down. Its shoulder is at (120, 200), its hand straight above or below x 46. */
export const armHigh = drawn(
  'arm-high',
  160,
  260,
  line('M124 204L52 166L46 50', shade(SKIN), 42),
  line('M124 200L56 160L48 50', SKIN, 36),
  oval(84, 172, 22, 18, tint(SKIN, 0.16)),
  fist(46, 42),
);
export const armLow = drawn(
  'arm-low',
  160,
  360,
  line('M124 204L30 232L44 312', shade(SKIN), 42),
  line('M124 200L34 226L46 312', SKIN, 36),
  oval(80, 210, 24, 17, tint(SKIN, 0.16)),
  fist(46, 318),
);

/** What makes a strong man. */
export const moustache = drawn(
  'moustache',
  120,
  50,
  shape(
    'M60 14C46 2 26 8 18 20C14 26 8 24 4 16C0 38 20 48 38 42C50 38 58 30 60 24C62 30 70 38 82 42C100 48 120 38 116 16C112 24 106 26 102 20C94 8 74 2 60 14Z',
    colours.ink,
  ),
);

/** A rope of any length, from its upper end down. */
export const rope = drawn('rope', 16, 400, box(0, 0, 16, 400, shade(ROPE), 7), box(2, 0, 9, 400, ROPE, 5));

/** The loose end with a red handle. */
export const handle = drawn(
  'handle',
  60,
  70,
  line('M30 6V30', ROPE, 13),
  box(4, 28, 52, 26, shade(colours.go), 13),
  box(4, 26, 52, 22, colours.go, 11),
);

const wheel = (x: number): string =>
  box(x - 8, 20, 16, 50, colours.steel, 6) +
  circle(x, 78, 29, shade(colours.warm)) +
  circle(x, 78, 22, colours.warm) +
  circle(x, 78, 8, colours.steel);

/** A striped beam with two wheels over which the rope runs, and a hook between them. Its middle is at x 375. */
export const beam = drawn(
  'beam',
  750,
  170,
  box(0, 4, 750, 32, colours.white),
  row(10, (i) => shape(`M${i * 80 - 20} 4H${i * 80 + 20}L${i * 80 + 40} 36H${i * 80}Z`, colours.red)),
  box(0, 30, 750, 7, 'rgba(0,0,0,.18)'),
  wheel(273) + wheel(436),
  line('M273 49H436', shade(ROPE), 13) + line('M273 47H436', ROPE, 8),
);
export const hook = drawn(
  'hook',
  70,
  120,
  line('M35 4V48', colours.steel, 10),
  line('M35 48C62 60 62 104 36 106C16 106 10 92 12 82', colours.steel, 12),
  line('M35 48C58 62 58 98 36 101', tint(colours.steel, 0.35), 4),
);

/** Enough for a child, hardly for him. */
export const balloons = drawn(
  'balloons',
  170,
  210,
  line('M52 90Q74 150 84 202M88 80Q90 150 84 202M124 96Q100 150 84 202', colours.steel, 3),
  placed(balloon, 48, 66, 92, -14) + placed(balloon, 124, 72, 92, 14) + at(0, 0, placed(balloon, 86, 52, 98)),
);
