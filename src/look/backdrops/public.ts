/*
 * Builds scenes of public places as layers passed from back to front, so an argument's position
 * decides what covers what. Each builder first turns its horizon, the far edge of the floor, into
 * a picture height `y` with `down`. Walls, floors and furniture take their heights from `y`, so
 * they move together when the horizon changes, while sideways positions are mostly fixed numbers
 * around the middle, 375.
 */
import type { NodeData, Sprite } from '../../engine';
import { colours, shade, tint } from '../colours';
import { at, beam, box, circle, line, row, scattered, shape } from '../shapes';
import { backdrop, darkBackdrop, down, HEIGHT, WIDTH } from './backdrop';
import { boards, plant, wall, windowAt } from './indoors';

/** A floor of one colour with a broad reflection. */
const smooth = (y: number, colour: string): string =>
  box(0, y, WIDTH, HEIGHT - y, colour) +
  shape(`M90 ${y}H250L40 ${HEIGHT}H-300ZM470 ${y}H520L470 ${HEIGHT}H330Z`, tint(colour, 0.3));

/** The middle of the classroom's board and its size, for what is written on it. */
export const BOARD = { above: 370, width: 560, height: 260 };

/** A classroom with a large green board: its middle is at `horizon + BOARD.above`. */
export function classroom({
  horizon = -190,
  wall: paint = '#fdeecb',
  board = '#3f7f68',
} = {}): NodeData<Sprite> {
  const y = down(horizon);
  // Picture heights grow downwards, so the `horizon + BOARD.above` of the scene becomes a
  // subtraction here. The board spans y - 500 to y - 240.
  const middle = y - BOARD.above;
  const [w, h] = [BOARD.width, BOARD.height];
  // The wooden frame is 18 wider than the board on each side, and its shadow is the same box 6
  // lower. The two chalks come after the ledge because they overlap its top by 2.
  return backdrop(
    'classroom',
    wall(y, paint, 'panels'),
    boards(y, colours.floor),
    box(375 - w / 2 - 18, middle - h / 2 - 12, w + 36, h + 36, 'rgba(0,0,0,.1)', 16),
    box(375 - w / 2 - 18, middle - h / 2 - 18, w + 36, h + 36, colours.wood, 16),
    box(375 - w / 2, middle - h / 2, w, h, board, 6),
    shape(`M${375 - w / 2 + 40} ${middle + h / 2}l110 -${h}h70l-110 ${h}Z`, tint(board, 0.07)),
    box(375 - 120, middle + h / 2 + 8, 240, 14, shade(colours.wood), 7),
    box(330, middle + h / 2, 34, 10, colours.white, 4),
    box(376, middle + h / 2, 26, 10, colours.pink, 4),
  );
}

/** A hospital room: calm green, a rail with a curtain, a cross on the wall. */
export function hospital({
  horizon = -190,
  wall: paint = '#d8f1ea',
  curtain = '#8ed3d6',
} = {}): NodeData<Sprite> {
  const y = down(horizon);
  // Both bars of the cross are 68 long and meet at (150, y - 400), the middle of the white plate.
  // The curtain's folds start at the rail's height and end 70 above the floor's edge.
  return backdrop(
    'hospital',
    wall(y, paint, 'plain'),
    box(0, y - 250, WIDTH, 230, tint(paint, 0.45)),
    box(0, y - 262, WIDTH, 14, curtain),
    smooth(y, '#cfe3e2'),
    windowAt(560, y - 390, undefined),
    box(86, y - 464, 128, 128, colours.white, 26),
    line(`M150 ${y - 434}V${y - 366}M116 ${y - 400}H184`, colours.red, 26),
    line(`M0 ${y - 690}H300`, '#9fb5b8', 10),
    row(3, (i) =>
      shape(
        `M${-30 + i * 32} ${y - 690}h34q-8 300 4 620h-42q10 -300 4 -620Z`,
        i % 2 ? curtain : shade(curtain),
      ),
    ),
  );
}

/** An office high above the town. */
export function office({
  horizon = -190,
  wall: paint = '#e4e9f2',
  carpet = '#8fa3c0',
} = {}): NodeData<Sprite> {
  const y = down(horizon);
  const towers = row(9, (i) => {
    const height = 70 + Math.round(scattered(i) * 130);
    // The height is taken off the top, so all towers end at y - 200 however tall they are: a
    // scattered value of 0.5 gives a height of 135 and a top at y - 335.
    return box(70 + i * 68, y - 200 - height, 62, height, i % 2 ? '#9cc3dd' : '#86b2d1', 4);
  });
  // The towers must follow the window pane and precede its bars, or they would vanish behind the
  // glass or stand in front of the frame.
  return backdrop(
    'office',
    wall(y, paint, 'plain'),
    box(0, y, WIDTH, HEIGHT - y, carpet),
    row(60, (i) =>
      circle(
        Math.round(scattered(i) * WIDTH),
        y + 30 + Math.round(scattered(i, 5) * 800),
        4,
        tint(carpet, 0.2),
      ),
    ),
    box(50, y - 520, 650, 330, colours.white, 16),
    box(66, y - 504, 618, 298, '#bfe6fb', 6),
    towers,
    box(66, y - 214, 618, 8, colours.white),
    row(2, (i) => box(266 + i * 206, y - 510, 12, 310, colours.white)),
    plant(690, y + 26, 1.2, colours.white),
  );
}

/** A shop or a museum: light walls, spots of light, a shining floor. */
export function hall({
  horizon = -190,
  wall: paint = '#f2e3d3',
  floor = '#d9c0a2',
  light = true,
} = {}): NodeData<Sprite> {
  const y = down(horizon);
  // The lamp is drawn after its beam to hide the narrow end. A beam widens from 40 to 300, so
  // lamps 225 apart overlap by 75 at the bottom.
  const spot = (x: number): string =>
    at(x, y - 780, beam('M-20 0H20L150 640H-150Z', '#ffffff') + box(-24, -18, 48, 24, colours.steel, 8));
  // The pillars start at 0 and 706 and are 44 wide, so the second ends at 750. Their feet are 8
  // wider on both sides.
  return backdrop(
    'hall',
    wall(y, paint, 'plain'),
    smooth(y, floor),
    row(
      2,
      (i) => box(i * 706, 0, 44, y, shade(paint)) + box(i * 706 - 8, y - 60, 60, 60, shade(shade(paint)), 6),
    ),
    light ? row(3, (i) => spot(150 + i * 225)) : '',
  );
}

/** A stage between curtains, with a spotlight on its middle. */
export function stage({
  horizon = -230,
  curtain = colours.red as string,
  wall: back = '#5b3a63',
} = {}): NodeData<Sprite> {
  const y = down(horizon);
  // Each fold reaches 20 below the floor's far edge, and its curves scale with `y` to keep their
  // form at other horizons.
  const folds = row(4, (i) =>
    shape(
      `M${-20 + i * 34} 0h40q6 ${y * 0.6} -${6 + i * 10} ${y + 20}h-36q${10 - i * 4} -${y * 0.5} -4 -${y + 20}Z`,
      i % 2 ? curtain : shade(curtain),
    ),
  );
  // The same folds serve both sides, flipped at the right edge. The seven swags are 126 wide but
  // 112 apart, which leaves no gaps, and the last band covers the upper 10 of them.
  return darkBackdrop(
    'stage',
    box(0, 0, WIDTH, HEIGHT, back),
    shape(`M330 0H420L640 ${y + 60}H110Z`, 'rgba(255,244,200,.16)'),
    boards(y, '#c98b52'),
    `<ellipse cx="375" cy="${y + 150}" rx="290" ry="76" fill="rgba(255,244,200,.3)"/>`,
    folds,
    at(WIDTH, 0, folds, '-1 1'),
    row(7, (i) =>
      shape(`M${-12 + i * 112} ${y - 900}h126q-6 84 -63 84t-63 -84Z`, i % 2 ? curtain : tint(curtain, 0.12)),
    ),
    box(0, 0, WIDTH, y - 890, shade(curtain)),
  );
}
