/*
 * Draws the four computers and what their screens show once started. A computer is drawn with its
 * screen dark, and its greeting is a separate drawing of exactly the screen's size, laid over it
 * later. `computers` and `greetings` run in the same order, oldest first, because the prefab picks
 * from both with one index. Shapes are painted in the order given, so shadows and backs come first
 * and screens, keys and lights last.
 */
import { box, circle, colours, drawn, line, oval, row, shade, shadow, shape, tint } from '../../look';

/**
 * Casing colours of the two oldest machines, from light to dark. Bodies get their thickness from
 * painting a darker box first and the lighter one 2 higher, so the dark edge shows below. The keys
 * use a similar trick of position: in the oldest machine a row starts 1.6 further left than the
 * one above, to follow the slanted case, and five darker keys in the last row read as the space
 * bar.
 */
const [BEIGE, PUTTY, TAUPE] = ['#e9dcc0', '#d3c3a0', '#8f7f68'];
/**
 * The dark screen is what a greeting has to cover. Drawings count from the top left with y
 * downwards, nodes from the middle with y upwards. The oldest screen is 72 by 62 at 24, 20, so its
 * middle is 60, 51; in a drawing of 170 by 170 that gives x 60 - 85 = -25 and y 85 - 51 = 34, the
 * numbers in `greetings`. Move a screen and its greeting must be worked out again.
 */
const DARK = '#1f2a30';

/** A small television, a keyboard with the computer in it, and a recorder for cassettes. */
const eighties = drawn(
  'eighties',
  170,
  170,
  shadow(85, 162, 78),
  line('M60 14L42 0M66 14L84 0', colours.steel, 4),
  box(14, 12, 112, 88, '#8d5a3b', 12),
  box(14, 10, 112, 84, '#a86d48', 12),
  box(24, 20, 72, 62, DARK, 12),
  circle(111, 34, 7, BEIGE) +
    circle(111, 54, 7, BEIGE) +
    row(3, (i) => line(`M104 ${70 + i * 7}H118`, '#7a4c31', 3)),
  shape('M6 158L18 108H124L136 158Z', TAUPE),
  shape('M6 152L18 106H124L136 152Z', BEIGE),
  row(4, (r) =>
    row(9, (c) =>
      box(24 + c * 10.6 - r * 1.6, 113 + r * 9, 8, 6, r === 3 && c > 1 && c < 7 ? '#6b5a48' : '#7b6853', 2),
    ),
  ),
  box(24, 100, 30, 5, colours.red) + box(54, 100, 30, 5, colours.yellow) + box(84, 100, 30, 5, colours.green),
  box(134, 98, 34, 60, '#46505c', 6),
  box(138, 104, 26, 24, colours.white, 3) +
    circle(145, 116, 5, DARK) +
    circle(157, 116, 5, DARK) +
    box(138, 104, 26, 5, colours.orange, 2),
  row(4, (i) => box(138 + i * 7, 138, 5, 12, i ? '#aab3bd' : colours.red, 1)),
);

/** A deep monitor on a flat case with slots for a disc and a diskette, a keyboard and a mouse with a ball. */
const nineties = drawn(
  'nineties',
  170,
  170,
  shadow(85, 162, 78),
  shape('M30 6H126L118 0H38Z', PUTTY),
  box(18, 6, 120, 84, PUTTY, 10),
  box(18, 4, 120, 82, BEIGE, 10),
  box(30, 14, 96, 60, DARK, 7),
  circle(126, 80, 3, colours.green),
  shape('M54 88H102L110 98H46Z', TAUPE),
  box(6, 98, 144, 38, PUTTY, 6),
  box(6, 96, 144, 36, BEIGE, 6),
  box(76, 102, 66, 9, PUTTY, 2) + box(80, 105, 58, 3, TAUPE, 1),
  box(92, 116, 50, 10, DARK, 2) + box(104, 113, 24, 6, '#4f87c7', 1),
  circle(20, 114, 6, colours.green) + row(5, (i) => line(`M36 ${104 + i * 5}H64`, PUTTY, 2)),
  shape('M8 160L14 142H118L124 160Z', TAUPE),
  shape('M8 156L14 140H118L124 156Z', '#f4ead3'),
  row(2, (r) => row(10, (c) => box(20 + c * 9.4, 143 + r * 6, 7, 4, TAUPE, 1))),
  line('M146 134Q156 138 150 146', TAUPE, 3),
  oval(150, 153, 11, 8, BEIGE) + line('M150 146V152', TAUPE, 2),
);

/** A thick notebook of bright plastic, with a disc half out. */
const noughties = drawn(
  'noughties',
  170,
  170,
  shadow(85, 154, 78),
  shape('M126 128H166A20 20 0 0 1 126 128Z', '#c9d4de') +
    circle(146, 128, 20, '#dfe8ee') +
    circle(146, 128, 5, '#9db1c0'),
  box(20, 18, 130, 96, shade(colours.cool), 14),
  box(20, 16, 130, 94, colours.cool, 14),
  box(32, 27, 106, 70, DARK, 5),
  shape('M8 140L22 108H148L162 140Z', '#eef3f7'),
  row(3, (r) => row(11, (c) => box(33 + c * 9.6 - r * 1.5, 113 + r * 6, 7.4, 4.4, '#8fa1b0', 1))),
  box(66, 131, 38, 7, '#cbd6df', 2),
  box(8, 139, 154, 12, shade(colours.cool), 6),
  box(8, 138, 154, 8, colours.cool, 4),
);

/** A thin sheet of glass with a stand behind it, and a finger's reach of little pictures. */
const tens = drawn(
  'tens',
  170,
  170,
  shadow(85, 158, 70),
  shape('M100 70L136 156H116L88 90Z', '#aab4be'),
  box(34, 14, 102, 142, '#c9d1d9', 14),
  box(34, 12, 102, 140, '#e9eef2', 14),
  box(41, 26, 88, 108, DARK, 4),
  shape('M41 106L103 26H129L49 134H45Q41 134 41 130Z', '#35444f'),
  circle(85, 19, 3, DARK) + circle(85, 143, 6, '#c3ccd4'),
);

/**
 * The position in this list is the age, and it becomes the node's name in the prefab and the
 * number of the place where the computer belongs. Reordering it without `greetings` would put
 * pictures on the wrong screens.
 */
export const computers = [eighties, nineties, noughties, tens];

/**
 * Text colour of the oldest screen, used for its dots, its mouth and the block at the end.
 */
const GREEN = '#6df08a';
/**
 * Background of that same screen once lit. It fills the full 72 by 62 with the same corner radius
 * of 12 as the dark box, so no dark rim remains.
 */
const LIT = '#26412f';

/** What each shows when it has been started, in its size and place on the screen. */
export const greetings = [
  {
    x: -25,
    y: 34,
    shows: drawn(
      'text',
      72,
      62,
      box(0, 0, 72, 62, LIT, 12),
      circle(16, 24, 4, GREEN) +
        circle(16, 40, 4, GREEN) +
        box(24, 30, 10, 4, GREEN) +
        line('M42 18Q54 32 42 46', GREEN, 5),
      box(58, 42, 8, 6, GREEN),
    ),
  },
  {
    x: -7,
    y: 41,
    shows: drawn(
      'pixels',
      96,
      60,
      box(0, 0, 96, 60, '#1f8f8c', 7),
      box(26, 10, 44, 40, colours.yellow) + box(21, 15, 54, 30, colours.yellow),
      box(36, 18, 6, 9, DARK) + box(54, 18, 6, 9, DARK),
      box(32, 33, 6, 6, DARK) + box(38, 38, 20, 6, DARK) + box(58, 33, 6, 6, DARK),
      box(0, 52, 96, 8, '#cfd3d6', 2) + box(2, 53, 18, 6, '#8d979e', 1),
    ),
  },
  {
    x: 0,
    y: 23,
    shows: drawn(
      'bright',
      106,
      70,
      box(0, 0, 106, 70, '#8fd6ff', 5),
      shape('M0 50Q40 34 106 54V65Q106 70 101 70H5Q0 70 0 65Z', colours.grass),
      circle(53, 33, 22, shade(colours.yellow)) +
        circle(53, 31, 22, colours.yellow) +
        oval(46, 19, 9, 5, tint(colours.yellow, 0.6)),
      circle(45, 27, 3.5, DARK) + circle(61, 27, 3.5, DARK) + line('M42 36Q53 48 64 36', DARK, 4),
    ),
  },
  {
    x: 0,
    y: 5,
    shows: drawn(
      'icons',
      88,
      108,
      box(0, 0, 88, 108, '#6a5bd0', 4),
      box(0, 60, 88, 48, '#8f6ad8', 4),
      row(6, (i) =>
        box(
          8 + (i % 3) * 26,
          68 + Math.floor(i / 3) * 19,
          20,
          14,
          [colours.pink, colours.fresh, colours.warm, colours.cool, colours.white, colours.red][i],
          4,
        ),
      ),
      circle(42, 37, 21, colours.yellow),
      circle(35, 32, 3.6, DARK) + circle(49, 32, 3.6, DARK) + shape('M30 40H54Q52 53 42 53T30 40Z', DARK),
      // Almost empty.
      box(62, 5, 19, 10, colours.white, 3) +
        box(81, 8, 3, 4, colours.white) +
        box(64, 7, 4, 6, colours.red, 1),
    ),
  },
];

/** The newest one's screen, a little later. */
export const flat = drawn(
  'flat',
  88,
  108,
  box(0, 0, 88, 108, DARK, 4),
  box(18, 38, 46, 28, '#e9eef2', 6) + box(22, 42, 38, 20, DARK, 3) + box(65, 46, 5, 12, '#e9eef2', 2),
  box(24, 44, 8, 16, colours.red, 2),
);
