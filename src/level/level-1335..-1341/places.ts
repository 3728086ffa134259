/*
 * Describes the look of seven pursuit boards: a backdrop, a few pictures, the drawing of one spot
 * and a function that turns a path into the lines between spots. The spots are built once as
 * constants, then referred to from `hunts`. The prefab takes an entry by position, so the order
 * must match the ids, and that of the win texts too.
 */
import cheeseWedge from 'noto:cheese-wedge';
import duck from 'noto:duck';
import frog from 'noto:frog';
import hedgehog from 'noto:hedgehog';
import mushroom from 'noto:mushroom';
import rocket from 'noto:rocket';
import rooster from 'noto:rooster';
import snowman from 'noto:snowman';
import tractor from 'noto:tractor';
import yarn from 'noto:yarn';
import { dots, type Hunt, spotOf as spot, track } from '../../component/pursuit';
import { picture } from '../../engine';
import {
  at,
  bathroom,
  circle,
  colours,
  line,
  meadow,
  oval,
  room,
  shade,
  shape,
  snow,
  space,
  tint,
} from '../../look';

/**
 * Shapes listed later lie on top. The first oval has the size of the second but sits 8 units
 * lower, so that a strip of it shows as the rim.
 */
const plate = spot(
  oval(0, 10, 68, 34, '#b9cdd6'),
  oval(0, 2, 68, 34, '#ffffff'),
  oval(0, 3, 48, 22, '#dcebf1'),
  oval(0, 5, 44, 18, '#eef6f9'),
);
/**
 * The button sits at y -3, near the middle of the light patch at -4 and not of the cushion at 0.
 */
const cushion = spot(
  oval(0, 12, 70, 34, shade(colours.purple)),
  oval(0, 0, 70, 34, colours.purple),
  oval(0, -4, 44, 18, tint(colours.purple, 0.25)),
  circle(0, -3, 6, shade(colours.purple)),
);
/**
 * T mirrors the control point before it: (-62, 46) becomes (62, 46), which keeps the two lower
 * corners alike. The top oval is 62 wide to each side, the same as the trunk, so their edges meet.
 */
const stump = spot(
  shape('M-62 0V22Q-62 46 0 46T62 22V0Z', '#8a5a33'),
  line('M-40 22V34M-12 28V42M22 28V42M46 20V32', '#6f4526', 5),
  oval(0, 0, 62, 32, '#e3b77e'),
  oval(0, 0, 42, 21, '#cf9c5f'),
  oval(0, 0, 34, 17, '#e3b77e'),
  oval(0, 0, 14, 7, '#cf9c5f'),
);
/**
 * The arc's first flag, 1, takes the long way round from (30, -31) to (62, -16), which leaves the
 * notch at the upper right.
 */
const lily = spot(
  oval(0, 9, 70, 36, '#2e7d5b'),
  shape('M0 2L30 -31A70 36 0 1 0 62 -16Z', '#5cb874'),
  line('M0 2L-50 -14M0 2L-56 12M0 2L-14 32M0 2L34 28M0 2L-14 -28', '#7fd08f', 4),
);
/**
 * Every T in the swirl mirrors the control point before it, so moving one early point bends all
 * the curves that follow.
 */
const bale = spot(
  shape('M-64 -2V18Q-64 46 0 46T64 18V-2Z', '#d19a3c'),
  line('M-62 20Q-40 40 0 40T62 20', '#b9503f', 6),
  oval(0, -2, 64, 32, '#f2c75c'),
  line('M-40 -2Q-36 -20 0 -20T40 -2T4 12T-20 0T4 -8', '#d9a544', 5),
);
/**
 * The upper outline repeats the lower one point by point, 8 units higher at the back but 12 at the
 * front (34 becomes 22), so the ice looks thicker there.
 */
const floe = spot(
  shape('M-70 4L-52 -22L-8 -32L42 -26L70 0L56 34L8 44L-48 36Z', '#8ec5df'),
  shape('M-70 -4L-52 -30L-8 -40L42 -34L70 -8L56 22L8 32L-48 24Z', '#eefaff'),
  line('M-30 -18L-10 -22M20 8L40 2', '#c3e5f3', 6),
);
/**
 * The board's spot, not to be mixed up with the imported picture `cheeseWedge`.
 */
const cheese = spot(
  oval(0, 8, 66, 42, '#d98b1f'),
  oval(0, 0, 66, 40, '#ffd25e'),
  oval(-28, -8, 13, 8, '#e9a43c'),
  oval(22, 12, 16, 9, '#e9a43c'),
  oval(26, -18, 9, 5, '#e9a43c'),
  oval(-14, 20, 8, 5, '#e9a43c'),
);

/** In the order of the levels. */
export const hunts: readonly Hunt[] = [
  {
    place: bathroom({ horizon: 290, tiles: '#ffe9b8', floor: '#f7e7cc', window: false }),
    things: [picture('cheese', cheeseWedge, { y: -520, width: 110 })],
    spot: plate,
    // Both rows of dots share the spacing 27, so each light dot stays on its dark one; with
    // different spacings they would drift apart.
    lines: (d) => dots(d, '#c98a4b', 17, 27) + at(-2, -3, dots(d, '#e9b878', 11, 27)),
  },
  {
    place: room({ horizon: 290, wall: '#bfe3d4', floor: '#d3a07a', window: 'none' }),
    things: [picture('yarn', yarn, { x: 272, y: -480, width: 130 })],
    spot: cushion,
    // The dark copy, 4 units lower, has to come first to lie under the thread as its shadow.
    lines: (d) => at(0, 4, line(d, '#a3195b', 13)) + line(d, '#d8387f', 13) + dots(d, '#f07fb0', 5, 16),
  },
  {
    place: meadow({ horizon: 240, trees: 'none' }),
    things: [
      picture('hedgehog', hedgehog, { x: 285, y: -500, width: 110 }),
      picture('mushroom', mushroom, { x: -285, y: -470, width: 90 }),
    ],
    spot: stump,
    lines: track('#e6c78f'),
  },
  {
    place: meadow({ horizon: 250, grass: '#5db7dd', flowers: false, sun: 'left', trees: 'none' }),
    things: [
      picture('duck', duck, { x: -280, y: 130, width: 110 }),
      picture('frog', frog, { x: 60, y: -300, width: 76 }),
    ],
    spot: lily,
    // `track` returns a function, so it is called with `d` here before the dots are added; the
    // stump and the bale pass it on uncalled.
    lines: (d) => track('#b98246', 24)(d) + dots(d, '#8a5a33', 6, 34),
  },
  {
    place: meadow({ horizon: 240, grass: '#e3bd62', sky: '#ffe3c2', flowers: false, trees: 'none' }),
    things: [
      picture('tractor', tractor, { x: 262, y: -490, width: 170 }),
      picture('rooster', rooster, { x: -285, y: -480, width: 110 }),
    ],
    spot: bale,
    lines: track('#a8743d', 22),
  },
  {
    place: snow({ horizon: 250 }),
    things: [picture('snowman', snowman, { x: 300, y: -505, width: 130 })],
    spot: floe,
    lines: (d) => line(d, '#a9d4e8', 26) + dots(d, '#7fb3cf', 11, 30),
  },
  {
    place: space({ planet: colours.purple }),
    things: [picture('rocket', rocket, { x: 290, y: -500, width: 120 })],
    spot: cheese,
    lines: (d) => line(d, '#5a58a0', 22) + dots(d, '#fff1b8', 9, 28),
  },
];
