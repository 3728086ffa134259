/*
 * Lays out a chart of three ages against money, time and energy, with nine loose marks and a cat
 * below it. The nodes are made first, then put into the scene and also handed to Level_89, which
 * judges by their names and by their order in the arrays. The cat's clips wait here for the level
 * to play them.
 */
import energyPicture from 'noto:battery';
import childFace from 'noto:boy';
import catPicture from 'noto:cat';
import timePicture from 'noto:hourglass-not-done';
import adultFace from 'noto:man-office-worker';
import moneyPicture from 'noto:money-bag';
import oldFace from 'noto:old-man';
import { level } from '../../component/level';
import { clip, Figure, label, node, type Picture, picture, use } from '../../engine';
import { card, colours, groundShadow, room, says } from '../../look';
import { Level_89 } from './level';
import { cell, cross, tick } from './pictures';
import words from './words';

/**
 * The middles of the cells, shared by the headings so that these stay in line with them.
 */
const COLUMNS = [-104, 76, 256];
const ROWS = [112, -38, -188];

/**
 * Named "1" to "9": row 1, column 2 is "6". The order must stay row by row, because the level
 * looks up what a cell wants by its index here. Corners and centre are the dark cells.
 */
const girdNodeArr = ROWS.flatMap((y, row) =>
  COLUMNS.map((x, column) => picture(`${row * 3 + column + 1}`, cell((row + column) % 2 === 0), { x, y })),
);

/**
 * The name is both the node's name and the key to its text in the words.
 */
const heading = (
  name: 'money' | 'time' | 'energy' | 'child' | 'adult' | 'old',
  frame: Picture,
  x: number,
  y: number,
) =>
  node(name, { x, y }, [
    picture('icon', frame, { y: 18, width: 88 }),
    label('text', words[name].zh, { y: -47, width: 160, height: 44, size: 36 }),
  ]);
/**
 * Ages stand above the columns, needs to the left of the rows.
 */
const headings = [
  heading('child', childFace, COLUMNS[0], 258),
  heading('adult', adultFace, COLUMNS[1], 258),
  heading('old', oldFace, COLUMNS[2], 258),
  heading('money', moneyPicture, -278, ROWS[0]),
  heading('time', timePicture, -278, ROWS[1]),
  heading('energy', energyPicture, -278, ROWS[2]),
];

/** Six ticks in a row, three crosses below them. */
const touchNodeArr = [
  ...Array.from({ length: 6 }, (_, i) => picture('right', tick, { x: -285 + i * 114, y: -350 })),
  ...Array.from({ length: 3 }, (_, i) => picture('wrong', cross, { x: -285 + i * 114, y: -470 })),
];
/**
 * The group has no offset, so a mark's position can be compared directly with a cell's.
 */
const touchParentNode = node('marks', {}, touchNodeArr);

const idle = clip('idle', 3, { body: { angle: { 0: 0, 1.5: [2, 'sineInOut'], 3: [0, 'sineInOut'] } } }, 0);
/**
 * A hop of 40, over after 0.3 seconds, while the speech bubble grows from nothing. The level plays
 * this clip by its name once the last cell is full.
 */
const boast = clip('boast', 0.6, {
  body: { y: { 0: 0, 0.15: [40, 'quadOut'], 0.3: [0, 'quadIn'] } },
  words: { active: { 0: true }, scale: { 0: 0, 0.4: [1, 'backOut'] } },
});
/**
 * The clips find their parts by name, so "body" and "words" must match. The bubble starts hidden.
 * It opens over the right end of the row of ticks, which is empty by then, since nine cells take
 * all nine marks.
 */
const cat = node('cat', { x: 232, y: -490, with: [use(Figure, { clips: [idle, boast] })] }, [
  picture('shadow', groundShadow(152), { y: -76 }),
  picture('body', catPicture, { width: 170 }),
  says(
    'words',
    words.cat.zh,
    { x: -44, y: 148, active: false },
    { width: 340, height: 96, tail: 'middle', size: 42 },
  ),
]);

/**
 * The marks come last, so they lie over the cells and the cat. The arrays given to the rules hold
 * the very nodes of the scene, not copies.
 */
export default level({
  words,
  scene: [
    room({ wall: '#bfe0e2', pattern: 'stripes', floor: '#c99567', window: 'none', horizon: -290 }),
    picture('chart', card(726, 612, colours.paper, 30), { y: 22 }),
    ...headings,
    ...girdNodeArr,
    cat,
    touchParentNode,
  ],
  mark: { x: -170, y: -420 },
  rules: [Level_89, { touchParentNode, touchNodeArr, girdNodeArr, cat: cat.get(Figure) }],
});
