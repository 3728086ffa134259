/*
 * Draws four indoor backdrops as lists of SVG shapes, composed from the shared pieces for walls,
 * floors, windows and lamps. Each function fills in its options, turns the horizon into `y`, the
 * floor's far edge counted down from the picture's top, and places the rest relative to that.
 * Shapes are painted in the order given, so what stands in front has to come later. A horizon that
 * rises moves windows and cupboards up with it, towards the place kept for the question.
 */
import type { NodeData, Sprite } from '../../engine';
import { colours, shade, tint } from '../colours';
import { at, box, circle, line, row, shape } from '../shapes';
import { backdrop, darkBackdrop, down, WIDTH } from './backdrop';
import { boards, chequered, hangingLamp, type Pattern, wall, windowAt } from './indoors';

/** The height of a kitchen's worktop above its horizon. */
export const WORKTOP = 176;

interface Kitchen {
  horizon?: number;
  window?: boolean;
  wall?: string;
  cupboards?: string;
  floor?: string;
}

const drawer = (x: number, y: number, width: number, height: number, colour: string): string =>
  box(x, y, width, height, tint(colour, 0.16), 10) +
  line(`M${x + width / 2 - 16} ${y + 18}H${x + width / 2 + 16}`, shade(colour), 7);

/** A kitchen with a worktop along the whole wall, on which things can stand: `horizon + WORKTOP`. */
export function kitchen(options: Kitchen = {}): NodeData<Sprite> {
  const { horizon = -190, wall: paint = '#fff1cf', cupboards = colours.mint, floor = '#f3e3c8' } = options;
  const { window: hasWindow = true } = options;
  // With the default horizon, y = 1000 + 190 = 1190 and the worktop lies at 1190 - 176 = 1014.
  const y = down(horizon);
  const top = y - WORKTOP;
  // A cupboard with two doors on the wall. For a width of 240 the doors are 102 wide and start at
  // 12 and 126, which leaves 12 at the sides and between them. By default it begins at 1014 - 330
  // = 684, just below the question's place, which ends at 670.
  const hanging = (x: number, width: number): string =>
    box(x, top - 322, width, 140, 'rgba(0,0,0,.08)', 12) +
    box(x, top - 330, width, 140, cupboards, 12) +
    row(2, (i) =>
      box(x + 12 + (i * (width - 12)) / 2, top - 318, (width - 36) / 2, 116, tint(cupboards, 0.2), 8),
    ) +
    row(2, (i) => circle(x + width / 2 - 14 + i * 28, top - 222, 6, shade(cupboards)));
  // The cupboards at the sides run past the picture's edges and leave 220 to 530 free for the
  // window. The dark strip under the worktop is painted before the wood, which covers its first 2
  // units.
  return backdrop(
    'kitchen',
    wall(y, paint, 'tiles'),
    hasWindow ? windowAt(375, top - 232, undefined, '#a9dcff', 170, 170) : '',
    hanging(-20, 240),
    hanging(530, 240),
    box(0, top, WIDTH, WORKTOP, cupboards),
    row(5, (i) => drawer(12 + i * 148, top + 40, 134, WORKTOP - 66, cupboards)),
    box(0, y - 18, WIDTH, 18, shade(cupboards)),
    box(0, top + 20, WIDTH, 8, 'rgba(0,0,0,.1)'),
    box(0, top - 6, WIDTH, 28, colours.wood),
    box(0, top - 6, WIDTH, 8, tint(colours.wood, 0.25)),
    chequered(y, floor, shade(colours.paper)),
  );
}

interface Bathroom {
  horizon?: number;
  tiles?: string;
  floor?: string;
  window?: boolean;
  /** A band of patterned tiles along the wall. */
  border?: boolean;
}

/** A tiled bathroom with a small round window. */
export function bathroom(options: Bathroom = {}): NodeData<Sprite> {
  const {
    horizon = -190,
    tiles = '#c4ecf3',
    floor = '#e9f7f6',
    window: hasWindow = true,
    border = true,
  } = options;
  const y = down(horizon);
  // Its top is at y - 492, or 698 with the default horizon, still below the question.
  const porthole =
    circle(375, y - 400, 92, colours.white) +
    circle(375, y - 400, 74, '#a9dcff') +
    line(`M375 ${y - 470}V${y - 330}M305 ${y - 400}H445`, colours.white, 10);
  // The border's 13 diamonds are 30 wide and start every 60, so the last one spans 720 to 750 and
  // ends at the picture's edge.
  return backdrop(
    'bathroom',
    wall(y, tiles, 'tiles'),
    border ? box(0, y - 222, WIDTH, 30, colours.white) : '',
    border ? row(13, (i) => shape(`M${i * 60} ${y - 207}l15 -11l15 11l-15 11Z`, colours.cool)) : '',
    hasWindow ? porthole : '',
    chequered(y, floor, tint(tiles, 0.1)),
  );
}

interface Bedroom {
  horizon?: number;
  wall?: string;
  pattern?: Pattern;
  floor?: string;
  night?: boolean;
  window?: boolean;
}

/** A bedroom, by day or by night. */
export function bedroom(options: Bedroom = {}): NodeData<Sprite> {
  const { night = false, horizon = -190, pattern = 'dots', window: hasWindow = true } = options;
  // These defaults depend on `night`, which therefore has to be read first. A colour that is
  // passed in wins over both the day's and the night's.
  const { wall: paint = night ? '#58619c' : '#f9d9e0', floor = night ? '#7b6a80' : '#dcae7c' } = options;
  const y = down(horizon);
  // Placed by hand inside the panes of the window at (375, y - 385), clear of its bars: if the
  // window moves or shrinks, these have to follow.
  const stars = row(4, (i) => circle([330, 352, 396, 428][i], y - [425, 355, 445, 375][i], 4, '#fff3c4'));
  const view = windowAt(
    375,
    y - 385,
    night ? '#8a79c9' : colours.purple,
    night ? '#27305f' : '#a9dcff',
    220,
    220,
    night ? '#2f4a6b' : colours.grass,
  );
  // `darkBackdrop` registers the picture so that `inkOn` answers with light letters. `night` alone
  // decides this, whatever wall colour is passed.
  return (night ? darkBackdrop : backdrop)(
    'bedroom',
    wall(y, paint, pattern),
    boards(y, floor),
    hasWindow ? view : '',
    night && hasWindow ? stars : '',
  );
}

/** A dining room or a restaurant: panelled, with lamps at both sides, whose cords stay clear of the question. */
export function restaurant({
  horizon = -190,
  wall: paint = '#ffd9a8',
  lamps = colours.go as string,
} = {}): NodeData<Sprite> {
  const y = down(horizon);
  // The lamps hang at x = 64 and 686, the right one 40 lower: they end at 750 and 790 with the
  // default horizon.
  return backdrop(
    'restaurant',
    wall(y, paint, 'panels'),
    boards(y, colours.wood),
    row(2, (i) => at(0, 0, hangingLamp(64 + i * 622, y - 440 + i * 40, lamps))),
  );
}
