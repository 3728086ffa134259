/*
 * Builds a meadow with a boy and three men, one of whom shares his hair, his mole and his mitten.
 * The circles in `evidence` lie over the boy, and `alike` holds plain touch areas over the same
 * features of the second man. Level_80 joins the two lists by index, needs all three likenesses
 * and accepts the option named B.
 */
import beaming from 'noto:beaming-face-with-smiling-eyes';
import grin from 'noto:grinning-face';
import neutral from 'noto:neutral-face';
import smile from 'noto:slightly-smiling-face';
import { choice, circled, evidenceCount, evidenceTip, spoken } from '../../component/detective';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { boy, circle, colours, drawn, line, man, meadow, shade, shape } from '../../look';
import { Level_80 } from './level';
import words from './words';

const mole = drawn('mole', 16, 16, circle(8, 8, 8, '#6b3d22'));
const mitten = (colour: string) =>
  drawn(
    'mitten',
    50,
    62,
    shape('M10 8H40V34Q44 60 25 60T10 40L2 34Q-4 22 10 22Z', colour),
    line('M10 10H40', shade(colour), 10),
  );

/** On the left cheek. */
const freckled = (y: number, width: number) => picture('mole', mole, { x: -34, y, width });
/**
 * Shared by the boy, his father and the third man, so the colour alone decides nothing; the tuft
 * does.
 */
const GINGER = '#c2571f';
const child = boy(
  'child',
  {
    face: smile,
    hair: 'tuft',
    hairColour: GINGER,
    shirt: colours.cool,
    holds: mitten(colours.red),
    holdsWidth: 40,
  },
  { y: -335, scale: 1.18 },
  [freckled(42, 17)],
);
/**
 * He has the mole, but neither the hair nor a mitten.
 */
const A = man(
  'first',
  { face: grin, hair: 'side', hairColour: '#3d2a22', shirt: colours.fresh, arms: 'wave' },
  { x: -240, y: 10 },
  [freckled(68, 19)],
);
const B = man(
  'second',
  {
    face: neutral,
    hair: 'tuft',
    hairColour: GINGER,
    shirt: colours.steel,
    holds: mitten(colours.red),
    holdsWidth: 44,
  },
  { x: 0, y: 10 },
  [freckled(68, 19)],
);
/**
 * He has ginger hair, but curly, a mitten in the wrong colour and no mole.
 */
const C = man(
  'third',
  {
    face: beaming,
    hair: 'curly',
    hairColour: GINGER,
    shirt: colours.pink,
    holds: mitten(colours.blue),
    holdsWidth: 44,
  },
  { x: 240, y: 10 },
);

/**
 * The places follow from the boy's own: his mole is at -34 * 1.18 = -40 and -335 + 42 * 1.18 =
 * -285. Move or scale him, and the circles must follow.
 */
const evidence = [
  circled('hair', { x: 4, y: -187 }, 96),
  circled('mole', { x: -40, y: -285 }, 90),
  circled('glove', { x: 44, y: -405 }, 96),
];
/**
 * Keep the order of `evidence`, or a tap on the father's hair would count as another feature. The
 * mole on him is at (-34, 10 + 68 = 78), inside the second area.
 */
const alike = [
  node('hisHair', { x: 4, y: 172, width: 84, height: 84 }),
  node('hisMole', { x: -36, y: 78, width: 76, height: 76 }),
  node('hisGlove', { x: 50, y: -56, width: 84, height: 84 }),
];
const { count, amountLabel } = evidenceCount(3, { y: 322 });
/**
 * (index - 1) * 240 gives -240, 0 and 240, so each letter stands below its man.
 */
const optionRootNode = node(
  'options',
  { y: -558 },
  ['A', 'B', 'C'].map((letter, index) => choice(letter, letter, { x: (index - 1) * 240 }, 170)),
);
const dialogueNode = [
  spoken('dinner', words.dinner.zh, { x: -205, y: 210 }, { width: 320, height: 110, tail: 'middle' }),
  spoken('home', words.home.zh, { x: 205, y: 210 }, { width: 320, height: 110, tail: 'middle' }),
];

export default level({
  words,
  scene: [
    meadow({
      horizon: 20,
      sky: '#fbe3c4',
      grass: '#d9ad5b',
      trees: 'round',
      flowers: false,
      sun: 'none',
      cloud: false,
    }),
    A,
    B,
    C,
    child,
    ...evidence,
    ...alike,
    count,
    ...dialogueNode,
    optionRootNode,
    evidenceTip,
  ],
  mark: { x: 230, y: -330 },
  rules: [
    Level_80,
    { optionRootNode, dialogueNode, tipNode: evidenceTip, suspects: [A, B, C], evidence, alike, amountLabel },
  ],
  clicks: { evidenceHandle: evidence },
});
