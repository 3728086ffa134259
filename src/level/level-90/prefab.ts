/*
 * Lays out nine sums on a board, the first with its answer, and eight pictures that answer the
 * others by number. A picture and its place carry the same name, the digit, and that is what the
 * level compares. Both groups go to Level_90 along with the teacher, who cheers at the end.
 */
import cherries from 'noto:cherries';
import doughnut from 'noto:doughnut';
import clover from 'noto:four-leaf-clover';
import proud from 'noto:grinning-face-with-smiling-eyes';
import octopus from 'noto:octopus';
import shamrock from 'noto:shamrock';
import snowflake from 'noto:snowflake';
import star from 'noto:star';
import unicorn from 'noto:unicorn';
import { cheering } from '../../component/cheer';
import { level } from '../../component/level';
import { Figure, label, node, type Picture, picture } from '../../engine';
import { card, colours, room, slot, teacher } from '../../look';
import { Level_90 } from './level';
import { board, rainbow } from './pictures';
import words from './words';

const BOARD_Y = 92;
/**
 * The middle of a sum in a grid of three by three, from the upper left: index 5 is at (234, 102).
 */
const place = (index: number) => ({
  x: -234 + (index % 3) * 234,
  y: BOARD_Y + 152 - Math.floor(index / 3) * 142,
});

/** The first one has been done. */
const SUMS = ['1+2', '2+6', '9-4', '1-1', '2×3', '8-6', '2×2', '5-4', '3+4'];
/**
 * In the order of the sums. All nine are different, so a digit is enough to name one place.
 */
const ANSWERS = ['3', '8', '5', '0', '6', '2', '4', '1', '7'];

const sums = SUMS.map((sum, index) => {
  const { x, y } = place(index);
  return label('sum', `${sum}=`, {
    x: x - 52,
    y,
    width: 118,
    height: 64,
    size: 36,
    color: '#f4f7fa',
    style: { plain: true, wraps: false },
  });
});
/**
 * The answer stands 62 to the right of the middle, the sum 52 to the left.
 */
const answerAt = (index: number) => ({ x: place(index).x + 62, y: place(index).y });
/**
 * The first answer is left out, as the example fills it, hence the index + 1: "8" goes to the
 * second sum.
 */
const containerRootNode = node(
  'places',
  {},
  ANSWERS.slice(1).map((answer, index) => picture(answer, slot(94, 102, '#7a9cc2', 18), answerAt(index + 1))),
);

/**
 * Mixed, so that the order gives nothing away. Each digit here needs a place of the same name, or
 * the board could never be full.
 */
const LYING: readonly (readonly [answer: string, frame: Picture])[] = [
  ['2', cherries],
  ['8', octopus],
  ['0', doughnut],
  ['7', rainbow],
  ['5', star],
  ['1', unicorn],
  ['4', clover],
  ['6', snowflake],
];
/**
 * Two rows of four: index 5 lies at (-178, -432). Neither this group nor the places have an
 * offset, so the level can send a tile straight to a place's position.
 */
const goodsRootNode = node(
  'answers',
  {},
  LYING.map(([answer, frame], index) =>
    picture(
      answer,
      card(96, 96, colours.paper, 20),
      { x: -300 + (index % 4) * 122, y: index < 4 ? -300 : -432 },
      [picture('shows', frame, { y: 4, width: 78 })],
    ),
  ),
);

const instructor = teacher(
  'teacher',
  { arms: ['up', 'hips'] },
  { x: 268, y: -330, with: [cheering(-330, proud)] },
);

/**
 * The answers come after the places, so a tile covers the slot it is laid on.
 */
export default level({
  words,
  scene: [
    room({ wall: '#f8dcb8', pattern: 'plain', floor: '#d49b74', window: 'none', horizon: -230 }),
    picture('board', board, { y: BOARD_Y }),
    ...sums,
    picture('example', card(94, 94, colours.paper, 20), answerAt(0), [
      picture('shows', shamrock, { y: 4, width: 76 }),
    ]),
    instructor,
    containerRootNode,
    goodsRootNode,
  ],
  mark: { x: -110, y: -370 },
  rules: [Level_90, { containerRootNode, goodsRootNode, teacher: instructor.get(Figure) }],
});
