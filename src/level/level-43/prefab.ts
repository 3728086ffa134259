/*
 * Turns the two sheets into a colouring puzzle: coloured panes of glass are dragged over the faded
 * sheet until the fields that lack colour are covered. `painting` makes the nodes and the kind of
 * puzzle, and ColoringLevel gets the finished picture and the crayons as decoys.
 */
import star from 'noto:glowing-star';
import { ColoringLevel, painting, rectangle, together } from '../../component/coloring';
import { level } from '../../component/level';
import { picture } from '../../engine';
import { card, colours, paper } from '../../look';
import { sparkle } from '../../sound';
import { coloured, crayon, FIELD, fieldsToColour, pencilled } from './drawings';
import words from './words';

/**
 * The lower left corner of the sheet, since the finished picture is anchored at 0, 0. Field
 * positions count from here.
 */
const CORNER = { x: -300, y: -146 };
/** A drawing reaches so far into its field. */
const MARGIN = 30;

const finished = picture('finished', coloured, { ...CORNER, anchorX: 0, anchorY: 0, opacity: 0 }, [
  picture('praise', star, { x: 622, y: 462, width: 88, angle: -14 }),
]);
/**
 * With the margin, a square of 90 by 90 counts in each field. The panes span 2, 2 and 1 fields,
 * exactly the five to colour, so none can be wasted on a grey animal.
 */
const { scene, kind } = painting({
  ...CORNER,
  coloured,
  faded: pencilled,
  finished,
  area: together(
    ...fieldsToColour.map(({ x, y }) =>
      rectangle(x + MARGIN, y + MARGIN, FIELD - 2 * MARGIN, FIELD - 2 * MARGIN),
    ),
  ),
  panes: [
    { x: -180, y: -260, width: 2 * FIELD, height: FIELD, colour: colours.red },
    { x: 230, y: -350, width: FIELD, height: 2 * FIELD, colour: colours.blue },
    { x: -10, y: -440, width: FIELD, height: FIELD, colour: colours.green },
  ],
  rules: { debugDistance: 25, winRatio: 0.95 },
});

const decoys = [
  picture('red', crayon(colours.red), { x: -250, y: -420, angle: 24 }),
  picture('green', crayon(colours.green), { x: -196, y: -540, angle: -9 }),
  picture('blue', crayon(colours.blue), { x: 60, y: -558, angle: 6 }),
];

export default level({
  words,
  scene: [
    paper({ colour: '#ffd98a', pattern: 'squares' }),
    picture('sheet', card(640, 490, '#fffefa', 20), { y: CORNER.y + 221 }),
    ...decoys,
    ...scene,
  ],
  mark: { x: 0, y: -390 },
  rules: [ColoringLevel, { endWordNode: finished, decoys, doneSound: sparkle }],
  with: [kind],
});
