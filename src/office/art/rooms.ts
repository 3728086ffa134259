/*
 * Composes the eight office interiors from SVG fragments when the module is loaded and exports
 * them in the order of the offices. Small helpers return markup as strings, which are joined and
 * handed to backdrop. Heights are measured from FLOOR, so moving that edge moves the furniture
 * with it. Order matters throughout, as SVG paints later pieces over earlier ones: view, frame or
 * wall, floor, then what stands in the room.
 */
import plane from 'noto:airplane';
import alien from 'noto:alien';
import bicycle from 'noto:bicycle';
import bird from 'noto:dove';
import octopus from 'noto:octopus';
import polarBear from 'noto:polar-bear';
import planet from 'noto:ringed-planet';
import robot from 'noto:robot';
import snowman from 'noto:snowman-without-snow';
import rex from 'noto:t-rex';
import waving from 'noto:waving-hand';
import type { NodeData, Sprite } from '../../engine';
import { at, box, circle, colours, line, oval, placed, row, scattered, shade, shape, tint } from '../../look';
import { backdrop, down, HEIGHT, WIDTH } from '../../look/backdrops/backdrop';
import {
  boards,
  chequered,
  framed,
  hangingLamp,
  plant,
  rug,
  wall,
  windowAt,
} from '../../look/backdrops/indoors';
import { cloud } from '../../look/backdrops/scenery';

/** The floor's far edge. The desk stands before it, the adviser's head above it. */
const FLOOR = down(-110);

/**
 * Two lighter bands widen towards the viewer, the left one from 160 at the far edge to 340 at the
 * near one, which gives the floor its depth. The room at the end of the file relies on the box
 * being the first piece of this string.
 */
const floor = (colour: string): string =>
  box(0, FLOOR, WIDTH, HEIGHT - FLOOR, colour) +
  shape(`M90 ${FLOOR}H250L40 ${HEIGHT}H-300ZM470 ${FLOOR}H520L470 ${HEIGHT}H330Z`, tint(colour, 0.3));

/** A wall of glass over a wide view. */
const glassWall = (frame: string, view: string): string =>
  view +
  row(4, (i) => box(-6 + i * 250, 0, 12, FLOOR, frame)) +
  box(0, FLOOR - 16, WIDTH, 20, frame) +
  box(0, FLOOR - 560, WIDTH, 10, frame);

/**
 * The gradient's id is made from the top colour without its #, which would not fit into url(#...).
 * Two skies with the same top but different bottoms would share an id, so tops should differ.
 */
const sky = (top: string, bottom: string): string =>
  `<linearGradient id="sky${top.slice(1)}" x2="0" y2="1"><stop offset=".3" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>` +
  `<rect width="${WIDTH}" height="${FLOOR}" fill="url(#sky${top.slice(1)})"/>`;

/** Roofs below, as seen from a height. */
const town = (height: number, colours: readonly [string, string]): string =>
  row(13, (i) => {
    // For a scattered value from 0 to 1 a roof reaches 40 to 100 percent of the height. At 300
    // that is 120 to 300, with 3 to 8 windows, one for each full 34. Here colours is the pair
    // passed in, not the palette of the look.
    const up = Math.round(height * (0.4 + scattered(i, 4) * 0.6));
    return (
      box(i * 60 - 10, FLOOR - up, 56, up, colours[i % 2], 5) +
      row(Math.floor(up / 34), (k) =>
        box(i * 60 + 2 + (k % 2) * 18, FLOOR - up + 14 + k * 34, 12, 14, 'rgba(255,255,255,.45)', 3),
      )
    );
  });

/**
 * Drawn around 0,0 and then moved and turned, so the tool swings about a point in its head. The
 * head ends at -2 and covers the top of the handle, which starts at -8.
 */
const tool = (x: number, y: number, colour: string, angle: number): string =>
  at(x, y, box(-7, -8, 14, 66, colour, 6) + box(-20, -26, 40, 24, colours.steel, 6), 1, angle);

/**
 * The upper carton ends at FLOOR - 140 + 74, exactly where the lower one begins, at FLOOR - 66.
 * The lower one reaches 24 below the floor's edge, so it stands on the floor and has to be painted
 * after it.
 */
const garage = backdrop(
  'garage-room',
  wall(FLOOR, '#e6d3b8', 'plain'),
  row(9, (i) => line(`M0 ${FLOOR - 60 - i * 84}H${WIDTH}`, '#dbc5a5', 4)),
  floor('#b9b2a8'),
  box(38, FLOOR - 420, 210, 190, colours.wood, 12),
  row(12, (i) => circle(66 + (i % 4) * 50, FLOOR - 390 + Math.floor(i / 4) * 56, 4, shade(colours.wood))),
  tool(88, FLOOR - 352, colours.red, -14),
  tool(146, FLOOR - 352, colours.cool, 8),
  tool(204, FLOOR - 352, colours.warm, -4),
  at(610, FLOOR - 330, placed(bicycle, 0, 0, 210), 1, -8),
  line(`M530 ${FLOOR - 408}V${FLOOR - 430}M690 ${FLOOR - 408}V${FLOOR - 430}`, colours.steel, 8),
  hangingLamp(375, FLOOR - 470, colours.fresh),
  box(20, FLOOR - 66, 116, 90, '#d9a066', 6),
  box(20, FLOOR - 66, 116, 16, '#c48a50', 6),
  box(36, FLOOR - 140, 84, 74, '#e0ad74', 6),
  box(70, FLOOR - 140, 16, 74, '#f2d6a4'),
  circle(680, FLOOR - 20, 52, colours.steel),
  circle(680, FLOOR - 20, 24, '#a7b0ba'),
);

/**
 * The blue tank ends at FLOOR - 178, 12 inside the white body that starts at FLOOR - 190, so no
 * gap shows between the two.
 */
const hut = backdrop(
  'hut-room',
  wall(FLOOR, '#d5efe0', 'stripes'),
  boards(FLOOR, colours.floor),
  windowAt(150, FLOOR - 310, colours.warm),
  framed(610, FLOOR - 350, 150),
  box(560, FLOOR - 190, 110, 196, '#e9eef4', 12),
  box(578, FLOOR - 262, 74, 84, '#9ed7f5', 18),
  circle(600, FLOOR - 150, 9, colours.cool),
  circle(630, FLOOR - 150, 9, colours.red),
  plant(60, FLOOR + 20, 1.1),
);

/**
 * The sky comes first in the view because it fills the whole area above the floor and would hide
 * the clouds and the town.
 */
const fancy = backdrop(
  'fancy-room',
  glassWall(
    colours.white,
    sky('#aee2ff', '#e4f6ff') +
      cloud(150, FLOOR - 420, 0.9) +
      cloud(600, FLOOR - 350, 0.7) +
      town(300, ['#8fbcd8', '#a6cde4']),
  ),
  floor('#8fa3c0'),
  plant(60, FLOOR + 26, 1.3, colours.white),
  plant(694, FLOOR + 26, 1.3, colours.white),
);

/**
 * The low clouds alternate between 10 and 56 above the floor's edge. The floor is painted after
 * them and covers what hangs below it.
 */
const tickler = backdrop(
  'tickler-room',
  glassWall(
    '#c9b8ee',
    sky('#7fc4f5', '#eaf7ff') +
      placed(plane, 590, FLOOR - 410, 120, -20) +
      placed(bird, 170, FLOOR - 330, 84) +
      row(7, (i) => cloud(30 + i * 118, FLOOR - 10 - (i % 2) * 46, 1.2)),
  ),
  floor('#a994dc'),
  rug(375, FLOOR + 150, 300, colours.plum),
);

/** The house next door is the same, down to who stands at the window. */
const twins = backdrop(
  'twins-room',
  glassWall(
    '#ffd9a0',
    sky('#ffc98f', '#fff0d2') +
      town(130, ['#e0a878', '#ecbb8c']) +
      box(70, FLOOR - 600, 230, 700, colours.go, 12) +
      box(84, FLOOR - 420, 202, 210, '#fff4d0', 12) +
      placed(waving, 236, FLOOR - 300, 60) +
      circle(160, FLOOR - 300, 46, colours.skin) +
      circle(145, FLOOR - 306, 6, colours.ink) +
      circle(175, FLOOR - 306, 6, colours.ink) +
      line(`M143 ${FLOOR - 284}q17 16 34 0`, colours.ink, 6) +
      shape(`M112 ${FLOOR - 210}q4 -46 48 -46t48 46Z`, colours.cool) +
      line(`M196 ${FLOOR - 244}Q420 ${FLOOR - 190} 640 ${FLOOR - 290}`, colours.white, 5) +
      box(632, FLOOR - 316, 34, 46, colours.red, 6),
  ),
  floor('#d98b5a'),
  plant(690, FLOOR + 26, 1.2, colours.go),
);

/**
 * Foot and head are 98 wide and stick out 14 on both sides of the 70 wide shaft. The foot ends 10
 * below FLOOR, so a pillar has to follow the floor.
 */
const pillar = (x: number, colour: string): string =>
  box(x, 0, 70, FLOOR, colour) +
  box(x + 12, 0, 12, FLOOR, tint(colour, 0.4)) +
  box(x + 50, 0, 20, FLOOR, shade(colour)) +
  box(x - 14, FLOOR - 46, 98, 56, shade(colour), 8) +
  box(x - 14, FLOOR - 500, 98, 34, shade(colour), 8);

/**
 * The plum arch lies inside the yellow one and leaves a rim 24 wide at the sides and 28 at the
 * top. The red discs follow that rim: the middle one, at FLOOR - 420, sits between the two tops at
 * 412 and 440.
 */
const emperor = backdrop(
  'emperor-room',
  wall(FLOOR, '#b23a48', 'dots'),
  chequered(FLOOR, '#f7dfa5', '#e9bf62'),
  pillar(40, colours.yellow),
  pillar(640, colours.yellow),
  shape(
    `M240 ${FLOOR}V${FLOOR - 300}Q240 ${FLOOR - 420} 375 ${FLOOR - 440}Q510 ${FLOOR - 420} 510 ${FLOOR - 300}V${FLOOR}Z`,
    colours.yellow,
  ),
  shape(
    `M264 ${FLOOR}V${FLOOR - 296}Q264 ${FLOOR - 396} 375 ${FLOOR - 412}Q486 ${FLOOR - 396} 486 ${FLOOR - 296}V${FLOOR}Z`,
    colours.plum,
  ),
  row(5, (i) => circle(264 + i * 55, FLOOR - 360 - [0, 44, 60, 44, 0][i], 12, colours.red)),
  hangingLamp(170, FLOOR - 350, colours.warm),
  hangingLamp(580, FLOOR - 350, colours.warm),
);

/**
 * The bear and the snowman overlap the feet of the pillars, so they are painted after them.
 */
const white = backdrop(
  'white-room',
  wall(FLOOR, '#f7f5f0', 'panels'),
  floor('#ece8df'),
  pillar(20, '#fbfaf6'),
  pillar(660, '#fbfaf6'),
  windowAt(230, FLOOR - 350, '#ffffff', '#eef6fa', 150, 210, '#ffffff'),
  windowAt(520, FLOOR - 350, '#ffffff', '#eef6fa', 150, 210, '#ffffff'),
  placed(polarBear, 620, FLOOR - 40, 150),
  placed(snowman, 130, FLOOR - 50, 130),
);

/**
 * The guests are painted between two ovals, so the nearer one covers their lower parts. The
 * floor's box then has to start 60 lower, or it would hide the ovals from FLOOR on. replace
 * changes just the first match, which is that box, and would change nothing if box wrote its y in
 * another form.
 */
const united = backdrop(
  'united-room',
  box(0, 0, WIDTH, FLOOR, '#28315f'),
  row(60, (i) =>
    circle(
      Math.round(scattered(i) * WIDTH),
      Math.round(FLOOR - scattered(i, 7) * 1000),
      2 + (i % 3),
      colours.white,
    ),
  ),
  placed(planet, 600, FLOOR - 400, 190),
  circle(130, FLOOR - 400, 62, '#7cc9f2'),
  shape(`M84 ${FLOOR - 430}q30 -30 56 -6t40 10q-8 40 -46 34t-50 -38Z`, colours.grass),
  row(4, (i) => box(-6 + i * 250, 0, 12, FLOOR, '#8ea0c8')),
  oval(375, FLOOR + 4, 440, 110, '#8ea0c8'),
  placed(alien, 70, FLOOR - 120, 104),
  placed(octopus, 196, FLOOR - 134, 104),
  placed(robot, 560, FLOOR - 134, 104),
  placed(rex, 676, FLOOR - 140, 150),
  oval(375, FLOOR + 44, 460, 110, '#c9d4e4'),
  floor('#66759f').replace(`y="${FLOOR}"`, `y="${FLOOR + 60}"`),
);

/** The offices from inside, from the first to the last. */
export const rooms: NodeData<Sprite>[] = [garage, hut, fancy, tickler, twins, emperor, white, united];
