/*
 * Builds a grid of nine columns and eight rows for Level_961, which lights cells under a finger
 * and sounds them as a line passes. Holes, cells and the line's stops come from the same spacing,
 * so each stop lies level with its row and the rule can compare heights. A transparent node over
 * the board takes the touches, and the column of a cell chooses both its colour and its note.
 */
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { box, circle, colours, drawn, oval, paper, shade, tint } from '../../look';
import { marimbaNotes } from '../../sound';
import { Level_961 } from './level';
import words from './words';

/**
 * The rule keeps its own count of nine columns, so a change here has to be made there as well.
 */
const [COLUMNS, ROWS, STEP] = [9, 8, 76];
const TOP = 230;
/**
 * One colour for each column; with fewer than COLUMNS, some cells would get no picture.
 */
const COLOURS = [
  colours.red,
  colours.orange,
  colours.yellow,
  colours.fresh,
  colours.mint,
  colours.cool,
  colours.water,
  colours.purple,
  colours.pink,
];

const hole = drawn('hole', 64, 64, box(0, 0, 64, 64, '#2c3554', 18), box(4, 6, 56, 54, '#39446b', 15));
const lamps = COLOURS.map((colour, index) =>
  drawn(
    `lamp${index}`,
    72,
    72,
    box(0, 0, 72, 72, `${colour}55`, 22),
    box(5, 5, 62, 62, shade(colour), 17),
    box(5, 5, 62, 57, colour, 17),
    oval(24, 20, 11, 7, tint(colour, 0.7)),
  ),
);
const board = drawn(
  'board',
  730,
  660,
  box(0, 0, 730, 660, '#1f2742', 44),
  box(0, 0, 730, 648, '#26304f', 44),
);
const line = drawn(
  'line',
  716,
  30,
  box(0, 9, 716, 12, 'rgba(255,255,255,.85)', 6),
  circle(15, 15, 15, colours.white),
  circle(701, 15, 15, colours.white),
);

/**
 * Runs row by row from the top left, an order the rule needs, as it reads the columns from the
 * first nine cells. Index 19 is column 1 of row 2: x = (1 - 4) * 76 = -228, y = 230 - 2 * 76 = 78.
 */
const places = Array.from({ length: ROWS * COLUMNS }, (_, index) => ({
  x: ((index % COLUMNS) - (COLUMNS - 1) / 2) * STEP,
  y: TOP - Math.floor(index / COLUMNS) * STEP,
}));
const holes = places.map((place, index) => picture(`hole${index}`, hole, place));
/**
 * The rule sets the opacity of these to 0 at the start, and the holes beneath show through
 * wherever a cell is dark.
 */
const soundNode = node(
  'cells',
  {},
  places.map((place, index) => picture(`cell${index}`, lamps[index % COLUMNS], place)),
);
const bgNode = node(
  'stops',
  {},
  Array.from({ length: ROWS }, (_, index) => node(`stop${index}`, { y: TOP - index * STEP })),
);
/**
 * Halfway between the first and the last row: 230 - 3.5 * 76 = -36.
 */
const middle = TOP - ((ROWS - 1) / 2) * STEP;
/**
 * Needs no place here, since the rule puts it at the first stop when it loads.
 */
const rightLine = picture('line', line);
const content = node('content', { y: middle, width: 730, height: 660 });

export default level({
  words,
  scene: [
    paper({ colour: tint(colours.purple, 0.6), pattern: 'waves' }),
    picture('board', board, { y: middle }),
    ...holes,
    rightLine,
    soundNode,
    bgNode,
    content,
  ],
  severalFingers: true,
  rules: [Level_961, { content, soundNode, bgNode, rightLine, musicSounds: marimbaNotes.slice(0, COLUMNS) }],
});
