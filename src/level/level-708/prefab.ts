/*
 * Draws coloured blocks piled on a floor of three by three places, seen at a slant, and a grid of
 * cells in which the view from above is to be painted. One list of paints serves both the blocks
 * and the looks of a cell. Level_708 compares the cells with a fixed answer of its own, so the
 * piles here and that answer must be changed together.
 */
import bird from 'noto:bird';
import { level } from '../../component/level';
import { clip, Layout, node, picture, use } from '../../engine';
import { box, colours, drawn, paper, shade, shape, tint } from '../../look';
import { Level_708 } from './level';
import words from './words';

/**
 * The piles count these from 1, since 0 is the blank look in kuaiImgArr. The answer is the last
 * number of each pile: [4, 2, 1] gives 1, [3, 4] gives 4 and an empty pile 0.
 */
const PAINTS = [colours.red, colours.yellow, colours.green, colours.blue];
/** Each pile from the bottom to the top, by its colours; the first row is the rear one. */
const piles = [
  [
    [4, 2, 1],
    [3, 4],
    [1, 4],
  ],
  [[2, 4], [], [3]],
  [[2], [], [1]],
];

/** The side of a block, and how far its depth goes aside and up. */
const [SIDE, DEPTH] = [86, 44];
/**
 * 430 by 450. The highest pile, three blocks in the rear row, has its top edge at 420 - 3 * 86 - 3
 * * 44 = 30, as far from the border as the floor is below.
 */
const [WIDTH, HEIGHT] = [3 * SIDE + 3 * DEPTH + 40, 3 * SIDE + 3 * DEPTH + 60];

/** The corner of a place: its column, how far from the front it is, and how high. */
const corner = (column: number, back: number, up: number) => ({
  x: 20 + column * SIDE + back * DEPTH,
  y: HEIGHT - 30 - up * SIDE - back * DEPTH,
});
const slanted = (x: number, y: number, across: number, depth: number, colour: string) =>
  shape(`M${x} ${y}h${across}l${depth} ${-depth}h${-across}Z`, colour);

/**
 * Right side, front and top in three shades of one colour, then a streak of light on the front.
 */
function cube(column: number, back: number, up: number, colour: string): string {
  const { x, y } = corner(column, back, up);
  return (
    shape(`M${x + SIDE} ${y}l${DEPTH} ${-DEPTH}v${-SIDE}l${-DEPTH} ${DEPTH}Z`, shade(shade(colour))) +
    box(x, y - SIDE, SIDE, SIDE, shade(colour)) +
    slanted(x, y - SIDE, SIDE, DEPTH, tint(colour, 0.12)) +
    box(x + 10, y - SIDE + 10, SIDE - 20, 7, 'rgba(255,255,255,.28)', 3)
  );
}

const ground = [2, 1, 0].flatMap((back) =>
  [0, 1, 2].map((column) => {
    const { x, y } = corner(column, back, 0);
    return slanted(x, y, SIDE, DEPTH, (column + back) % 2 ? '#d9e6ee' : '#ecf4f8');
  }),
);
/**
 * Later blocks cover earlier ones, so the order matters: rear row first, then left to right, and
 * each pile from the bottom up. Row 0 becomes back 2.
 */
const blocks = piles.flatMap((row, index) =>
  row.flatMap((pile, column) => pile.map((paint, up) => cube(column, 2 - index, up, PAINTS[paint - 1]))),
);
const figure = drawn('blocks', WIDTH, HEIGHT, ...ground, ...blocks);

const CELL = 104;
const blank = drawn(
  'blank',
  CELL,
  CELL,
  box(3, 3, CELL - 6, CELL - 6, '#ffffff', 16),
  box(11, 11, CELL - 22, CELL - 22, '#e4edf2', 11),
);
/**
 * The index is the state of a cell, and the length sets where a tap wraps round: after 4 comes 0.
 */
const kuaiImgArr = [
  blank,
  ...PAINTS.map((colour) =>
    drawn(
      'paint',
      CELL,
      CELL,
      box(3, 3, CELL - 6, CELL - 6, shade(colour), 16),
      box(3, 3, CELL - 6, CELL - 14, colour, 16),
    ),
  ),
];
const itemNode = picture('cell', blank, { active: false });
/**
 * Three cells of 104 fit exactly in each direction, which makes the nine places of the answer.
 */
const itemLayout = node('cells', {
  x: 50,
  y: 130,
  width: 3 * CELL,
  height: 3 * CELL,
  with: [use(Layout, { kind: 'grid' })],
});

/** Where the bird hovers, over the highest pile. */
const SKY = { x: -20, y: -104 };
/**
 * Brings the bird down by 50 to y -154, so that its feet meet the highest pile, whose top face
 * lies between -175 and -219.
 */
const landing = clip('landing', 0.5, {
  bird: {
    x: { 0: SKY.x, 0.45: SKY.x - 5 },
    y: { 0: SKY.y, 0.45: [SKY.y - 50, 'quadOut'] },
    angle: { 0: 0, 0.2: 12, 0.45: 0 },
  },
});

const table = paper({ colour: '#bfe6e0', pattern: 'squares' });

const shown = [picture('blocks', figure, { y: -370 }), picture('bird', bird, { ...SKY, width: 110 })];

export default level({
  words,
  scene: [table, ...shown, itemNode, itemLayout],
  mark: { x: 255, y: -150 },
  base: { bgNode: [table], needClickAudioNode: shown },
  rules: [Level_708, { itemLayout, itemNode, kuaiImgArr }],
  atTheWin: landing,
});
