/*
 * Builds a street where two men court a lady and a dog sits between them. The rings and the poster
 * are the clues against the men, and the circles e0 and e1 lie over them and report to
 * evidenceHandle. Level_78 needs both clues and accepts the option named C, then plays 'cheer' on
 * the lady's Figure, which the rules hand over as womanBodyDragonBones.
 */
import dog from 'noto:dog';
import dollar from 'noto:money-bag';
import ring from 'noto:ring';
import loving from 'noto:smiling-face-with-heart-eyes';
import smirking from 'noto:smirking-face';
import thinking from 'noto:thinking-face';
import winking from 'noto:winking-face';
import { cheering } from '../../component/cheer';
import { choice, circled, evidenceCount, evidenceTip, spoken } from '../../component/detective';
import { level } from '../../component/level';
import { Figure, label, node, picture } from '../../engine';
import { boss, box, carton, colours, drawn, hairPicture, man, placed, row, street, woman } from '../../look';
import { Level_78 } from './level';
import words from './words';

const Y = -75;
const first = man(
  'first',
  {
    face: winking,
    shirt: colours.purple,
    detail: 'jacket',
    detailColour: colours.white,
    trousers: colours.plum,
    arms: 'heart',
  },
  { x: -235, y: Y, scale: 1.1 },
);
/**
 * The poster repeats this smirking face and spiky hair. Change them in both places, or the clue no
 * longer points to him.
 */
const second = boss('second', { face: smirking, hair: 'spiky', arms: 'wave' }, { x: 235, y: Y, scale: 1.1 });
/**
 * `cheering` gets the same Y at which she stands; keep the two equal when she is moved.
 */
const lady = woman(
  'lady',
  { face: thinking, shirt: colours.yellow, skirt: colours.yellow },
  { x: 0, y: Y, scale: 1.1, with: [cheering(Y, loving)] },
);
const friend = picture('dog', dog, { x: 0, y: -330, width: 170 });

/** He has more than one ring with him. */
const rings = drawn(
  'rings',
  210,
  190,
  placed(carton(true), 105, 120, 190),
  row(3, (i) => placed(ring, 52 + i * 53, i % 2 ? 40 : 54, 74)),
);
/** And he is looked for: the face and the hair are his. */
const poster = drawn(
  'poster',
  190,
  220,
  box(0, 0, 190, 220, '#c9a56b', 8),
  box(8, 8, 174, 204, '#f6e6bf', 4),
  placed(smirking, 95, 128, 100),
  placed(hairPicture('spiky', '#2f2a2c'), 95, 129, 115),
  placed(dollar, 156, 184, 50),
);
/**
 * The circle's middle is 5 below that of the rings picture. Its neighbour e1 has its anchor at 0.4
 * of a height of 220, so it reaches from -358 - 88 = -446 up to -226, which is the poster's
 * height.
 */
const e0 = circled('e0', { x: -235, y: -335 }, 240);
/** Round his face; the whole poster can be tapped. */
const e1 = circled('e1', { x: 240, y: -358, height: 220, anchorY: 0.4 }, 180);

/**
 * The 2 must agree with `needed` in Level_78 and with the number of circles.
 */
const { count, amountLabel } = evidenceCount(2, { y: 322 });
/**
 * Name and letter differ here: the middle option is named 'C' but gets the letter 'B', and the
 * right one is named 'B' with the letter 'C'. Level_78 goes by the name, so the dog's option in
 * the middle wins.
 */
const optionRootNode = node(
  'options',
  { y: -525 },
  ['A', 'C', 'B'].map((name, index) => choice(name, 'ABC'[index], { x: [-235, 0, 235][index] }, 170)),
);
const dialogueNode = [
  spoken('marry', words.marry.zh, { x: -232, y: 175 }, { width: 240, height: 106, tail: 'middle' }),
  spoken('come', words.come.zh, { x: 232, y: 175 }, { width: 240, height: 106, tail: 'middle' }),
];

/**
 * The suspects run from left to right, in the same order as the options: first man, dog, second
 * man.
 */
export default level({
  words,
  scene: [
    street({
      horizon: -120,
      storeys: 1,
      sky: '#ffd9df',
      houses: ['#c9b6ee', '#ffc98f', '#a9d6c4', '#f5a3a3'],
      road: false,
    }),
    first,
    second,
    lady,
    picture('rings', rings, { x: -235, y: -330 }),
    picture('poster', poster, { x: 235, y: -335, angle: 3 }, [
      label('wanted', words.wanted.zh, { y: 82, width: 160, height: 40, size: 34, color: colours.red }),
    ]),
    friend,
    e0,
    e1,
    count,
    ...dialogueNode,
    optionRootNode,
    evidenceTip,
  ],
  mark: { x: 0, y: 212 },
  rules: [
    Level_78,
    {
      optionRootNode,
      dialogueNode,
      tipNode: evidenceTip,
      amountLabel,
      suspects: [first, friend, second],
      womanBodyDragonBones: lady.get(Figure),
    },
  ],
  clicks: { evidenceHandle: [e0, e1] },
});
