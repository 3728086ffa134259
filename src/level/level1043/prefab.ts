/*
 * Lays out four readers on cards in two columns, each with a corner for a verdict, and six marks
 * in a tray below. Cards, corners and places are all made from the same list of positions, and the
 * answers in Level1043 follow its order too. The rules get the places as drop targets and the
 * marks to drag, and the girl on her chair apart from her card.
 */
import squinting from 'noto:face-with-monocle';
import dizzy from 'noto:face-with-spiral-eyes';
import phone from 'noto:mobile-phone';
import book from 'noto:open-book';
import tired from 'noto:sleepy-face';
import content from 'noto:slightly-smiling-face';
import { level } from '../../component/level';
import { type NodeData, node, picture } from '../../engine';
import { boy, card, chair, colours, cushion, girl, rightMark, room, slot, wrongMark } from '../../look';
import { Level1043 } from './level';
import words from './words';

/** Low enough to leave the place below them to the right mark. */
const [WIDTH, HEIGHT] = [340, 236];
/**
 * Top left, top right, bottom left, bottom right. The index ties a card to its answer: reader has
 * 2, the one entry that is true in Level1043.
 */
const AT = [
  { x: -178, y: 202 },
  { x: 178, y: 202 },
  { x: -178, y: -48 },
  { x: 178, y: -48 },
];
const ground = card(WIDTH, HEIGHT, colours.paper);

/** Somebody on a card of their own, with a place for the verdict in its corner. */
const human = (name: string, index: number, scene: readonly NodeData[]) =>
  node(name, { ...AT[index], width: WIDTH, height: HEIGHT }, [
    picture('card', ground),
    node('scene', { scale: 0.8 }, scene),
  ]);

/**
 * Turned by 180 degrees, he reads upside down.
 */
const bat = human('bat', 0, [
  boy(
    'boy',
    { face: dizzy, holds: book, holdsWidth: 90, arms: 'hold', shadow: false },
    { x: -34, y: -2, scale: 0.9, angle: 180 },
  ),
]);
const mole = human('mole', 1, [
  girl(
    'girl',
    { face: squinting, holds: phone, holdsWidth: 80, arms: ['hang', 'chin'], shadow: false },
    { x: -24, y: -6, scale: 0.9, angle: 34 },
  ),
]);
/** She on her chair. */
const upright = node('upright', {}, [
  picture('chair', chair(colours.cool), { x: -44, y: -40, width: 126 }),
  girl(
    'girl',
    {
      face: content,
      holds: book,
      holdsWidth: 90,
      arms: 'reach',
      legs: 'sit',
      shirt: colours.fresh,
      skirt: undefined,
      trousers: colours.navy,
      hair: 'bob',
      shadow: false,
    },
    { x: -44, y: 2, scale: 0.88 },
  ),
]);
/**
 * Girl and chair are grouped in upright, so that the rules can be handed both as one without the
 * card behind them.
 */
const reader = human('reader', 2, [upright]);
const log = human('log', 3, [
  picture('cushion', cushion(colours.pink, 130), { x: -92, y: -88 }),
  boy(
    'boy',
    {
      face: tired,
      holds: book,
      holdsWidth: 90,
      arms: 'carry',
      hair: 'spiky',
      shirt: colours.purple,
      shadow: false,
    },
    { x: -6, y: -34, scale: 0.9, angle: 90 },
  ),
]);
const humans = [bat, mole, reader, log];

/** A verdict may be put anywhere on a card; it lies in the corner then. */
const CORNER = { x: 112, y: 62 };
/**
 * The marks are made 8 smaller than this, 96 in a corner of 104, so a rim of the corner stays
 * visible around them.
 */
const SIDE = 104;
/**
 * The anchor moves the area back over the card while its origin stays in the corner. Across, 0.5 +
 * 112 / 280 is 0.9, so the area runs from 252 left of the corner to 28 right of it: 140 to either
 * side of the card's middle.
 */
const places = AT.map(({ x, y }, index) =>
  node(`place${index}`, {
    x: x + CORNER.x,
    y: y + CORNER.y,
    width: WIDTH - 60,
    height: HEIGHT - 60,
    anchorX: 0.5 + CORNER.x / (WIDTH - 60),
    anchorY: 0.5 + CORNER.y / (HEIGHT - 60),
  }),
);
const corners = AT.map(({ x, y }) =>
  picture('corner', slot(SIDE, SIDE, colours.locked, SIDE / 2), { x: x + CORNER.x, y: y + CORNER.y }),
);
/**
 * Even indexes are ticks and odd ones crosses, which has to agree with the states in Level1043.
 * Index 3 gives cross1 at x 58. Three of each are made, so two ticks are left over when all is
 * right.
 */
const marks = Array.from({ length: 6 }, (_, index) => {
  const isTick = index % 2 === 0;
  return picture(`${isTick ? 'tick' : 'cross'}${Math.floor(index / 2)}`, isTick ? rightMark : wrongMark, {
    x: -290 + index * 116,
    y: -385,
    height: SIDE - 8,
  });
});

const humanRoot = node('humans', {}, humans);

/**
 * Later entries lie over earlier ones: the marks come last, so they cover the corners they are
 * dropped on.
 */
export default level({
  words,
  scene: [
    room({ wall: '#cfe6da', window: 'none', horizon: -300 }),
    humanRoot,
    ...corners,
    ...places,
    ...marks,
  ],
  rules: [Level1043, { humanRoot, markRoots: places, marks, glad: [upright] }],
});
