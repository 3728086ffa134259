/*
 * Lays out 6 - 2 = 7 in matches and hands the nodes to Level_367, which lets one of them be moved.
 * The first digit is built as a 5, and the loose match at its lower left makes it a 6. Two
 * invisible places accept that match: at the upper right it gives 9 - 2 = 7, and across the minus
 * 5 + 2 = 7.
 */
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { box, colours, drawn, oval, paper, says, shade } from '../../look';
import { Level_367 } from './level';
import words from './words';

const stick = drawn(
  'match',
  34,
  108,
  box(7, 20, 20, 86, shade('#f6d79b'), 6),
  box(7, 20, 14, 84, '#f6d79b', 6),
  oval(17, 20, 16, 20, shade(colours.red)),
  oval(16, 18, 15, 18, colours.red),
);

/** How wide a match is shown. */
const STICK = 28;

/** The seven matches of a digit, from its middle. */
const [SIDE, HALF] = [43, 46];
const SEGMENTS = {
  a: { x: 0, y: 2 * HALF, angle: 90 },
  b: { x: SIDE, y: HALF, angle: 0 },
  c: { x: SIDE, y: -HALF, angle: 0 },
  d: { x: 0, y: -2 * HALF, angle: 90 },
  e: { x: -SIDE, y: -HALF, angle: 0 },
  f: { x: -SIDE, y: HALF, angle: 0 },
  g: { x: 0, y: 0, angle: 90 },
};
type Segment = keyof typeof SEGMENTS;
const Y = 20;
/** 6 - 2 = 7: the first digit's lower left match is the one to move. */
const [FIRST, MINUS, SECOND, EQUALS, THIRD] = [-280, -140, 0, 140, 280];
/**
 * The digit's x is added to each match's own: digit(280, 'abc') puts them at 280, 323 and 323. The
 * cast hides a wrong letter from the compiler, and reading x from its missing segment would throw.
 */
const digit = (x: number, segments: string) =>
  [...segments].map((one) => ({ ...SEGMENTS[one as Segment], x: x + SEGMENTS[one as Segment].x }));
/**
 * The names count through the whole equation, so their order matters: match3, which answer.ts
 * taps, is the first digit's upper left one.
 */
const fixed = [
  ...digit(FIRST, 'acdfg'),
  { x: MINUS, y: 0, angle: 90 },
  ...digit(SECOND, 'abdeg'),
  { x: EQUALS, y: 20, angle: 90 },
  { x: EQUALS, y: -20, angle: 90 },
  ...digit(THIRD, 'abc'),
].map((place, index) => picture(`match${index}`, stick, { ...place, width: STICK }));
const numberNode = node('equation', { y: Y }, fixed);

/**
 * The loose match is not a child of the equation, so Y is added here: -280 - 43 = -323 and 20 - 46
 * = -26.
 */
const [x, y] = [FIRST + SEGMENTS.e.x, Y + SEGMENTS.e.y];
const frame = picture(
  'frame',
  drawn(
    'frame',
    62,
    136,
    `<rect x="5" y="5" width="52" height="126" rx="14" fill="rgba(232,99,92,.14)" stroke="${colours.red}" stroke-width="7"/>`,
  ),
  { x, y, width: 56 },
);
const match = node('match', { x, y, width: 84, height: 130 }, [picture('wood', stick, { width: STICK })]);
/**
 * Both take an upright match, since level.ts moves it there without turning it. It picks the first
 * place that holds the match, so nine goes before plus.
 */
const places = [
  node('nine', { x: FIRST + SEGMENTS.b.x, y: Y + SEGMENTS.b.y, width: 110, height: 150 }),
  node('plus', { x: MINUS, y: Y, width: 140, height: 170 }),
];
const equals = node('equals', { x: EQUALS, y: Y, width: 110, height: 140 });
const objection = says(
  'objection',
  words.unequal.zh,
  { x: 120, y: 215, active: false },
  { width: 370, height: 110, size: 36, tail: 'middle' },
);

/**
 * The match on the label is shifted by half its size, 17 and 54, so that it turns about its middle
 * and sits at 150, 100, the label's centre.
 */
const matchbox = drawn(
  'matchbox',
  300,
  190,
  box(0, 14, 300, 176, shade('#4f78a8'), 14),
  box(0, 0, 300, 176, '#4f78a8', 14),
  box(0, 0, 300, 26, '#6b4a3a', 8),
  box(30, 48, 240, 104, '#f7e3b4', 12),
  `<g transform="translate(150 100) rotate(72) translate(-17 -54)">${stick.svg}</g>`,
);

export default level({
  words,
  scene: [
    paper({ colour: '#8fb3a2', pattern: 'waves' }),
    picture('box', matchbox, { x: 130, y: -360, angle: -9 }),
    numberNode,
    ...places,
    equals,
    frame,
    match,
    objection,
  ],
  mark: { x: 0, y: -330 },
  rules: [
    Level_367,
    { imgTouch: frame, numberNode, touchNode: match, rightEndNodeArr: places, equals, objection },
  ],
});
