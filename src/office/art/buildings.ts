/*
 * Draws the offices as seen from outside, each on a square of 300. Small helpers return strings of
 * shapes for windows, towers, clouds, columns and flags, and building() joins such strings into
 * one picture on top of a soft shadow. In these drawings y grows downwards and later shapes cover
 * earlier ones, so the order of the arguments is the order of painting. The calls to building()
 * run as the module loads, and officeBuilding() then only picks a picture by its number.
 */
import site from 'noto:building-construction';
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  line,
  oval,
  placed,
  row,
  shade,
  shape,
  star,
  tint,
} from '../../look';

/**
 * The middle lies at 150, and the drawings lean on that number: the three roofs of the emperor run
 * from 26 to 274, 60 to 240 and 94 to 206, each centred on it. Another size would mean moving the
 * shapes by hand, as their coordinates are written out.
 */
const SIZE = 300;
/**
 * The height at which walls end. The shadow reaches 14 further down, to 296, and so still fits
 * into the picture.
 */
const GROUND = 282;
const glass = '#a9dcff';

/** A building that stands on the ground of a square picture. */
const building = (name: string, ...shapes: string[]): Picture =>
  drawn(name, SIZE, SIZE, oval(150, GROUND, 138, 14, 'rgba(0,0,0,.12)'), ...shapes);

/** Rows of windows. */
const windows = (x: number, y: number, across: number, down: number, step = 30, lit = 3): string =>
  row(across * down, (i) =>
    box(
      x + (i % across) * step,
      y + Math.floor(i / across) * step,
      step * 0.6,
      step * 0.66,
      i % lit ? glass : '#ffe9a8',
      4,
    ),
  );

/** A tower with a lighter front, its foot at `x`. */
const tower = (x: number, width: number, height: number, colour: string): string =>
  box(x, GROUND - height, width, height, shade(colour), 8) +
  box(x, GROUND - height, width - 16, height, colour, 8);

/**
 * The cloud is drawn around 0, 0 and then moved and scaled by at(). Its box ends at 20, level with
 * the two outer circles, which makes the base flat.
 */
const cloud = (x: number, y: number, scale: number): string =>
  at(
    x,
    y,
    circle(-30, 0, 20, colours.white) +
      circle(0, -12, 28, colours.white) +
      circle(32, 0, 20, colours.white) +
      box(-46, -4, 94, 24, colours.white, 12),
    scale,
  );

/**
 * The dark strip covers the right 6 of the 18. The cap is 28 wide, so it stands out by 5 on either
 * side, and it starts 6 above y.
 */
const column = (x: number, y: number, height: number, colour: string): string =>
  box(x, y, 18, height, colour, 4) +
  box(x + 12, y, 6, height, shade(colour), 3) +
  box(x - 5, y - 6, 28, 10, colour, 4);

/**
 * x and y give the foot of the pole. The cloth's upper edge runs 30 and then 16 to the right, and
 * the lower edge 24 and then 22 back, 46 both ways, so that its sides stay upright.
 */
const flag = (x: number, y: number, colour: string): string =>
  line(`M${x} ${y}V${y - 44}`, colours.steel, 5) +
  shape(`M${x + 2} ${y - 46}q16 -8 30 0t16 0v22q-14 8 -24 0t-22 0Z`, colour);

/** A garage with its door half open, next to a bit of house. */
const garage = building(
  'garage',
  box(28, 140, 244, GROUND - 140, colours.wall, 8),
  shape('M10 150L150 62L290 150Z', colours.red),
  shape('M150 62L290 150H262L150 80Z', shade(colours.red)),
  box(62, 170, 176, GROUND - 170, '#5b4a44', 6),
  box(62, 170, 176, 46, colours.white, 6),
  line('M66 186H234M66 201H234', '#d9cdb8', 5),
  placedBulb(150, 232),
  box(84, 248, 50, 34, colours.wood, 5),
  line('M84 264H134', shade(colours.wood), 5),
  box(176, 238, 40, 44, colours.cool, 6),
);

/**
 * A function declaration can be called before its place in the module; a const arrow here would
 * fail, because garage is built further up. For the garage the cord starts at 232 - 18 = 214, just
 * above the door's lower edge at 216, so the bulb seems to hang from the door.
 */
function placedBulb(x: number, y: number): string {
  return (
    line(`M${x} ${y - 18}V${y - 6}`, colours.steel, 4) +
    circle(x, y, 12, colours.yellow) +
    circle(x, y, 20, 'rgba(255,226,120,.35)')
  );
}

/** A low hut that leans a little, with a sign that is too large. */
const hut = building(
  'hut',
  box(34, 166, 232, GROUND - 166, colours.mint, 8),
  box(34, 166, 232, 18, shade(colours.mint), 6),
  shape('M20 170L44 132H256L280 170Z', colours.wood),
  box(64, 92, 172, 46, colours.warm, 12),
  row(4, (i) => circle(92 + i * 39, 115, 9, colours.white)),
  line('M84 138V150M216 138V150', colours.steel, 6),
  box(124, 208, 52, GROUND - 208, colours.brown, 6),
  circle(166, 246, 5, colours.yellow),
  box(54, 204, 50, 44, glass, 6),
  box(196, 204, 50, 44, glass, 6),
  line('M79 204V248M221 204V248', colours.white, 5),
);

/**
 * The tower's roof is at 282 - 214 = 68, which is also the foot of the flag. The panes, 4 across
 * and 5 down at a step of 31, end near 200 across and 230 down, inside the lighter front that ends
 * at 210 and above the ledge at 236. Every third pane is lit, counted row by row: 0 and 3 in the
 * first row, 6 in the second, 9 in the third, so the lights don't line up in columns.
 */
const fancy = building(
  'fancy',
  tower(74, 152, 214, colours.cool),
  windows(88, 86, 4, 5, 31),
  box(116, 246, 60, 36, colours.steel, 6),
  line('M146 246V282', glass, 5),
  box(104, 236, 84, 12, colours.white, 6),
  flag(150, 68, colours.go),
);

/** So tall that it tickles a cloud. */
const tickler = building(
  'tickler',
  shape('M104 282L128 60Q150 20 172 60L196 282Z', colours.purple),
  shape('M172 60L196 282H176L156 40Q166 44 172 60Z', shade(colours.purple)),
  row(7, (i) => box(128 - i * 2, 82 + i * 26, 40 + i * 4, 12, i % 3 ? glass : '#ffe9a8', 5)),
  line('M150 34V6', colours.steel, 6),
  cloud(92, 56, 0.8),
  cloud(214, 96, 0.66),
  line('M60 34q8 -10 16 0M232 62q8 -10 16 0', colours.steel, 4),
);

/** Two towers that wave at each other. */
const twins = building(
  'twins',
  tower(46, 84, 226, colours.go),
  tower(170, 84, 226, colours.warm),
  box(126, 150, 48, 20, colours.steel, 5),
  box(132, 153, 36, 10, glass, 3),
  ...[46, 170].map(
    (x) =>
      circle(x + 24, 90, 11, colours.white) +
      circle(x + 50, 90, 11, colours.white) +
      circle(x + (x < 100 ? 28 : 20), 91, 5, colours.ink) +
      circle(x + (x < 100 ? 54 : 46), 91, 5, colours.ink) +
      line(`M${x + 24} 114q13 12 26 0`, colours.ink, 5),
  ),
  windows(58, 182, 2, 3, 30),
  windows(182, 182, 2, 3, 30),
);

/** All of it gold. */
const emperor = building(
  'emperor',
  box(40, 196, 220, GROUND - 196, colours.yellow, 8),
  box(74, 128, 152, 70, tint(colours.warm, 0.2), 8),
  box(108, 76, 84, 54, colours.yellow, 8),
  ...[
    [26, 200, 248],
    [60, 132, 180],
    [94, 80, 112],
  ].map(([x, y, width]) =>
    shape(
      `M${x} ${y}Q${x + 16} ${y - 8} ${x + 24} ${y - 24}H${x + width - 24}Q${x + width - 16} ${y - 8} ${x + width} ${y}Z`,
      colours.red,
    ),
  ),
  placed(star, 150, 42, 48),
  box(126, 226, 48, 56, colours.plum, 22),
  ...[58, 94, 188, 224].map((x) => column(x, 212, 70, tint(colours.yellow, 0.5))),
  box(88, 152, 26, 34, colours.plum, 10),
  box(186, 152, 26, 34, colours.plum, 10),
);

/** White from the lawn to the flag. */
const white = building(
  'white',
  box(20, 176, 260, GROUND - 176, '#fffdf8', 6),
  box(20, 268, 260, 14, '#e4dccb', 4),
  shape('M78 150L150 96L222 150Z', colours.white),
  shape('M98 144L150 106L202 144Z', '#ece5d6'),
  box(80, 148, 140, 14, '#fffdf8', 4),
  ...[88, 118, 166, 196].map((x) => column(x, 166, 108, colours.white)),
  box(138, 214, 24, 60, '#d8cfbd', 4),
  ...[32, 56, 230, 254].map((x) => box(x, 204, 16, 34, '#d6e6ee', 4)),
  flag(150, 98, colours.white),
  row(5, (i) => circle(36 + i * 57, 280, 12, '#dff3d2')),
);

/** A station in space, open to everything that lives. */
const united = building(
  'united',
  circle(150, 142, 128, '#2c3668'),
  ...[
    [70, 80, 4],
    [110, 40, 3],
    [222, 66, 4],
    [238, 178, 3],
    [60, 196, 3],
    [190, 240, 4],
  ].map(([x, y, radius]) => circle(x, y, radius, colours.white)),
  oval(150, 160, 118, 34, colours.steel),
  oval(150, 152, 118, 32, '#c9d4e4'),
  oval(150, 146, 84, 20, colours.steel),
  shape('M92 146Q92 74 150 74Q208 74 208 146Q150 164 92 146Z', 'rgba(150,225,255,.85)'),
  shape('M108 130Q112 92 142 86Q124 104 122 134Z', 'rgba(255,255,255,.6)'),
  ...[colours.go, colours.fresh, colours.cool, colours.pink, colours.yellow].map((colour, i) =>
    circle(58 + i * 46, 160 + [0, 14, 19, 14, 0][i], 8, colour),
  ),
  flag(150, 76, colours.fresh),
);

/**
 * The order is the office number: '1' gives the garage and '8' the station in space. A building
 * put in between would renumber all those after it. The number 0 has no place here, as
 * officeBuilding() answers '0' with the building site before it looks into this list; '9' or a
 * text that isn't a number finds nothing and gives undefined.
 */
const buildings = [garage, hut, fancy, tickler, twins, emperor, white, united];

/** An office from outside, by its number; 0 is one that is still being built. */
export const officeBuilding = (id: string): Picture | undefined =>
  id === '0' ? site : buildings[Number(id) - 1];
