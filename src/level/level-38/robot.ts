/*
 * Draws the robot from outside, with a sad and a glad face, and the plan of what is in him. One
 * set of coordinates, 600 by 720 with y down, serves all three pictures. Left-hand parts are drawn
 * once and mirrored at the middle. The plan repeats the sizes of the outer blocks, so a block that
 * moves in the shell has to move in the plan too.
 */
import battery from 'noto:battery';
import hamster from 'noto:hamster';
import bulb from 'noto:light-bulb';
import magnet from 'noto:magnet';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  gear,
  line,
  mirrored,
  placed,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const [WIDTH, HEIGHT] = [600, 720];
const MIDDLE = WIDTH / 2;
const [STEEL, JOINT] = ['#7fb7c9', '#5c6b7a'];
const edge = shade(STEEL);

/**
 * Three layers make a plate: a dark one at full size, a face 10 smaller that leaves a rim at the
 * right and the bottom, and a light streak. For the 70 by 84 hand the face is 60 by 74 and the
 * streak 35 long.
 */
const block = (x: number, y: number, width: number, height: number, radius: number, colour = STEEL): string =>
  box(x, y, width, height, shade(colour), radius) +
  box(x, y, width - 10, height - 10, colour, radius) +
  box(x + radius * 0.7, y + 9, width * 0.5, 9, tint(colour, 0.45), 5);

/**
 * One arm and one leg. Mirroring at 300 takes the knee from x 228 to 372, which is where the plan
 * has its second gear.
 */
const limbs =
  line('M164 320Q84 330 76 430', JOINT, 30) +
  block(44, 420, 70, 84, 18) +
  line('M60 514V540Q60 556 48 560M98 514V540Q98 556 110 560', edge, 17) +
  box(208, 560, 40, 90, JOINT, 8) +
  circle(228, 600, 30, edge) +
  circle(228, 600, 13, tint(STEEL, 0.4)) +
  block(176, 640, 96, 54, 20);

/**
 * Painted from back to front: the limbs come before the trunk, which covers their inner ends, and
 * the aerial before the head. For the four rivets i % 2 picks the column and i >> 1 the row, so i
 * = 3 lands at 424, 538.
 */
const shell =
  shadow(MIDDLE, 692, 170) +
  limbs +
  mirrored(MIDDLE, limbs) +
  box(266, 236, 68, 50, JOINT) +
  line(`M${MIDDLE} 60V16`, JOINT, 12) +
  circle(MIDDLE, 18, 17, colours.red) +
  block(148, 54, 304, 196, 46) +
  box(184, 88, 232, 122, '#28394f', 30) +
  block(152, 276, 296, 290, 40) +
  block(196, 330, 208, 136, 20, tint(STEEL, 0.3)) +
  row(3, (i) => circle(232 + i * 42, 506, 13, [colours.red, colours.yellow, colours.fresh][i])) +
  box(344, 496, 62, 18, edge, 9) +
  row(4, (i) => circle(174 + (i % 2) * 250, 298 + (i >> 1) * 240, 6, edge)) +
  line('M226 400H256L272 372L296 430L314 400H374', colours.fresh, 8);

const LIGHT = '#8ff0ff';
const robot = (name: string, face: string) => drawn(name, WIDTH, HEIGHT, shell, face);
/**
 * With y down, a mouth whose control point (170) is above its ends (190) turns downwards. The glad
 * one has 206 below 172.
 */
export const sadRobot = robot(
  'sad-robot',
  box(222, 122, 36, 36, LIGHT, 8) +
    box(342, 122, 36, 36, LIGHT, 8) +
    line('M216 108L262 100M384 108L338 100', LIGHT, 8) +
    line('M272 190Q300 170 328 190', LIGHT, 9),
);
/**
 * Same shell and size as the sad one, so swapping the frame changes nothing but the face.
 */
export const gladRobot = robot(
  'glad-robot',
  line('M222 148Q240 116 258 148M342 148Q360 116 378 148', LIGHT, 11) +
    line('M262 172Q300 206 338 172', LIGHT, 11),
);

/** Where a wheel has lost its teeth, from the middle of the picture (y up). */
export const BREAK = { x: 72, y: HEIGHT / 2 - 600 };

const [PLAN, BRASS] = ['rgba(160,214,255,.16)', '#f2c05a'];
const plan = (x: number, y: number, width: number, height: number, radius: number): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${PLAN}" stroke="#a0d6ff" stroke-width="5"/>`;
/**
 * A zigzag of six corners, 16 to either side in turn, each in the middle of its sixth of the
 * length. From 430 to 500 the first corner is at about 436 and the second at 447.5.
 */
const spring = (x: number, from: number, to: number): string =>
  line(
    `M${x} ${from}${row(6, (i) => `L${x + (i % 2 ? -16 : 16)} ${from + ((to - from) * (i + 0.5)) / 6}`)}L${x} ${to}`,
    '#d5deea',
    8,
  );
/**
 * The two outlines are the hand and foot blocks of the limbs, number for number.
 */
const half =
  plan(44, 420, 70, 84, 18) +
  plan(176, 640, 96, 54, 20) +
  line('M164 320Q84 330 76 420', '#e0765f', 8) +
  line('M172 336Q100 346 90 420', '#6ccf8e', 8) +
  spring(79, 430, 500);

/** The plan of what works in there, and of what doesn't. */
export const works = drawn(
  'works',
  WIDTH,
  HEIGHT,
  half,
  mirrored(MIDDLE, half),
  plan(148, 54, 304, 196, 46),
  plan(152, 276, 296, 290, 40),
  placed(bulb, MIDDLE, 132, 104),
  placed(gear(9, '#9fb6d8'), 204, 190, 74),
  placed(gear(9, BRASS), 396, 190, 74, 10),
  line(`M${MIDDLE} 60V20`, '#a0d6ff', 6),
  // The motor.
  circle(MIDDLE, 414, 94, '#eef4fb'),
  circle(MIDDLE, 414, 80, '#31527f'),
  row(8, (i) => at(MIDDLE, 414, line('M0 0V-80', 'rgba(238,244,251,.35)', 5), 1, i * 45)),
  placed(hamster, MIDDLE, 428, 106),
  placed(battery, 196, 526, 70),
  placed(magnet, 404, 526, 70),
  spring(228, 560, 640),
  placed(gear(8, BRASS), 228, 600, 78),
  spring(372, 560, 640),
  placed(gear(8, BRASS), 372, 600, 78),
  shape('M372 600L420 560L426 632L388 640Z', '#1c3d70'),
  line('M372 600L396 582L390 604L412 612', '#1c3d70', 6),
);
