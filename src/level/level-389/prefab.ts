/*
 * Puts the snowman, the five things to wear and the bar for coolness into a hot meadow, and hands
 * them to the rules. A thing's index ties it all together: it picks the picture, the place, the
 * skin and the score. The clips move him, while skins change his outfit and face.
 */
import { DragItem } from '../../component/drag-item';
import { level } from '../../component/level';
import {
  ClipPlayer,
  clip,
  Figure,
  Label,
  label,
  node,
  ProgressBar,
  picture,
  Sprite,
  use,
} from '../../engine';
import { barFilling, barGround, colours, meadow, sunRays } from '../../look';
import { Level_389 } from './level';
import { ABOVE, bare, chilled, dashing, offered, outfits, snowman, sweating } from './pictures';
import words from './words';

/**
 * Scales his pictures by 330 / 360. The room over his head puts a picture's middle 50 above that
 * of his body, so SIZE adds 50 * 330 / 360, about 46, to keep the body's middle at 355.
 */
const WIDTH = 330;
/** His pictures are 360 wide, and his middle is where an outfit has to be let go. */
const SIZE = { width: WIDTH, y: 355 + ((ABOVE / 2) * WIDTH) / 360 };
/**
 * Ends at the scale it starts with, so the loop that level.ts asks for has no jump.
 */
const droops = clip(
  'daiji',
  2,
  { '.': { scaleY: { 0: 1, 1: [0.97, 'sineInOut'], 2: [1, 'sineInOut'] } } },
  0,
);
/**
 * Back at scale 1 and angle 0 by the end, where 'daiji' begins when onComplete starts it.
 */
const tries = clip('dd', 0.7, {
  '.': {
    scaleY: { 0: 1, 0.15: 0.88, 0.4: [1.06, 'backOut'], 0.7: 1 },
    angle: { 0: 0, 0.2: 5, 0.4: -5, 0.7: 0 },
  },
});
/**
 * The keys are the strings that tryOn() passes to setSkin(). Skin '4' is the fridge with the
 * chilled face, skin '0' the shirt with the sunglasses.
 */
const skins = Object.fromEntries(
  outfits.map((outfit, i) => [`${i}`, { outfit, face: [dashing, sweating, sweating, sweating, chilled][i] }]),
);
/**
 * Skins address the pictures by the names 'outfit' and 'face'; the body stays as it is. The face
 * is last, so no outfit hides it.
 */
const roleNode = node(
  'snowman',
  {
    x: 0,
    y: -480,
    with: [use(Figure, { clips: [droops, tries], skins: { xiuxian: { outfit: bare }, ...skins } })],
  },
  [picture('body', snowman, SIZE), picture('outfit', bare, SIZE), picture('face', sweating, SIZE)],
);

/**
 * All start outside the reach of 150 round his chest at (0, -163). The nearest, the shirt, is
 * about 272 away.
 */
const PLACES = [
  { x: -270, y: -130, width: 140 },
  { x: 275, y: -150, width: 120 },
  { x: -262, y: -440, width: 160 },
  { x: 140, y: -470, width: 96 },
  { x: 280, y: -410, width: 104 },
];
const items = PLACES.map((place, i) => picture(`outfit${i}`, offered[i], place));
/**
 * One array is both the children and the list of DragItem, so the index in its callbacks is the
 * index here.
 */
const goods = node('goods', { with: [use(DragItem, { items })] }, items);

/**
 * Anchored at its left end, so it grows to the right. Its 360 match the bar's length and leave 10
 * of the ground at either end.
 */
const filling = picture('filling', barFilling(360, 34, colours.cool), { x: -180, anchorX: 0 });
/**
 * Carries the bare pattern until start() writes 0 into it.
 */
const text = label('score', words.cool.zh, { y: 42, size: 34, width: 360, height: 48, color: colours.ink });
const bar = picture(
  'bar',
  barGround(380),
  { x: 0, y: 244, with: [use(ProgressBar, { bar: filling.get(Sprite), length: 360 })] },
  [filling, text],
);

/**
 * Keys are the names of nodes in the scene. The first y has to equal that of roleNode, or he would
 * jump before he hops.
 */
const cools = clip('cools', 1, {
  snowman: {
    y: {
      0: -480,
      0.2: [-440, 'quadOut'],
      0.4: [-480, 'quadIn'],
      0.6: [-460, 'quadOut'],
      0.8: [-480, 'quadIn'],
    },
  },
  rays: { opacity: { 0: 255, 0.6: 60 } },
});

/**
 * ClipPlayer sits on the level itself because tryOn() looks for it with getComponent().
 */
export default level({
  words,
  scene: [
    meadow({ sun: 'none', sky: '#ffe9b8', grass: '#c3d86a', trees: 'none', cloud: false }),
    picture('rays', sunRays(), { x: -290, y: 250, width: 190 }),
    bar,
    roleNode,
    goods,
  ],
  mark: { x: -60, y: -480 },
  rules: [
    Level_389,
    {
      dragItem: goods.get(DragItem),
      scoreText: text.get(Label),
      scoreProg: bar.get(ProgressBar),
      roleNode,
      roleSpine: roleNode.get(Figure),
    },
  ],
  with: [use(ClipPlayer, { clips: [cools] })],
});
