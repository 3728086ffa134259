/*
 * Builds the scene of level 85: a stand whose board shows a word, two slots below the word and six
 * emojis to drag there. Level_85 compares the emojis in the slots with its answer and then plays
 * serve on the sign, which turns the word into the dish.
 */
import bread from 'noto:baguette-bread';
import cat from 'noto:cat-face';
import cold from 'noto:cold-face';
import dog from 'noto:dog-face';
import savouring from 'noto:face-savoring-food';
import hot from 'noto:hot-face';
import { level } from '../../component/level';
import { clip, Figure, label, node, type Picture, picture, use } from '../../engine';
import { beach, card, chef, colours, slot } from '../../look';
import { Level_85 } from './level';
import { awning, dish, sausage, stand } from './pictures';
import words from './words';

/**
 * The middle of the board and of the pair of slots, so both move together.
 */
const RIGHT = 96;

/**
 * The slots stand at 4 and 188, which leaves 24 between their widths of 160. Their order is that
 * of the answer: slot0 is for hot and slot1 for dog.
 */
const containerNode = [-92, 92].map((x, index) =>
  picture(`slot${index}`, slot(160, 160, '#fff3d9'), { x: RIGHT + x, y: 6 }),
);

/**
 * Listed as they appear on the screen; the names carry the meaning. Bread and sausage, 2 and 3,
 * are the recipe and thus the bait.
 */
const EMOJIS: readonly (readonly [name: string, frame: Picture])[] = [
  ['2', bread],
  ['0', hot],
  ['4', cat],
  ['5', cold],
  ['3', sausage],
  ['1', dog],
];
/**
 * Two rows of three: index 4, the sausage, gets x -220 + 1 * 220 = 0 and y -498.
 */
const goodsRootNode = node(
  'emojis',
  {},
  EMOJIS.map(([name, frame], index) =>
    picture(name, frame, { x: -220 + (index % 3) * 220, y: index < 3 ? -348 : -498, width: 132 }),
  ),
);

/**
 * The board seems to flip: the word narrows to nothing by 0.2, and only then does the dish appear
 * and widen.
 */
const serve = clip('serve', 0.5, {
  'board/word': { scaleX: { 0: 1, 0.2: 0 } },
  'board/dish': { active: { 0: false, 0.2: true }, scaleX: { 0.2: 0, 0.5: [1, 'backOut'] } },
  'cook/face': { frame: { 0: savouring } },
});
/**
 * The cook comes before the stand, which therefore hides his lower half. The clip's paths start at
 * this node, so board, word, dish and cook have to keep their names and nesting.
 */
const sign = node('sign', { with: [use(Figure, { clips: [clip('open', 1), serve] })] }, [
  chef('cook', { arms: 'hips' }, { x: -232, y: -34 }),
  picture('stand', stand, { y: 2 }),
  picture('board', card(412, 316, colours.paper, 28), { x: RIGHT, y: 76 }, [
    label('word', words.word.zh, { y: 86, width: 370, height: 110, size: 76, color: colours.red }),
    picture('dish', dish, { y: 94, width: 280, active: false }),
  ]),
  picture('awning', awning, { y: 268 }),
]);

/**
 * The emojis come last so that they are painted over the slots they are dropped into.
 */
export default level({
  words,
  scene: [beach({ horizon: 60, palm: false }), sign, ...containerNode, goodsRootNode],
  mark: { x: 0, y: -345 },
  rules: [Level_85, { goodsRootNode, containerNode, sign: sign.get(Figure) }],
});
