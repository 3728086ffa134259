/*
 * Lays out the equation 1 + 1 = 1 with an empty place after each number, and the three cards that
 * go there. The places exist twice, as a visible frame and as a smaller bare node, and the rule
 * class tests only the bare nodes for overlap. Nodes are made first, then listed in the scene and
 * handed to the rule under its field names.
 */
import balloonPicture from 'noto:balloon';
import sled from 'noto:sled';
import snowmanPicture from 'noto:snowman-without-snow';
import amazed from 'noto:star-struck';
import puzzled from 'noto:thinking-face';
import { hops } from '../../component/cheer';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { button, clip, Figure, label, type NodeData, node, picture, use } from '../../engine';
import { bigWords, card, colours, girl, slot, snow } from '../../look';
import { Level_12 } from './level';
import { snowball } from './pictures';
import words from './words';

const LINE = 162;

// ---- The equation: one of something and one of something is one of something else ------------------------

const sign = (text: string, x: number): NodeData =>
  label('sign', text, { x, y: LINE, size: 84, color: '#2f5f96', style: { plain: true, bold: true } });

/**
 * The node is smaller than its frame: a 114 wide frame gets a node of 60 by 88, the 138 wide one
 * 84 by 88.
 */
const place = (name: string, x: number, width: number) => ({
  frame: picture('frame', slot(width, 148, '#d3eaf7', 24), { x, y: LINE }),
  // A card has to lie on its place, not only touch its edge.
  action: node(name, { x, y: LINE, width: width - 54, height: 88 }),
});
const places = [place('place1', -238, 114), place('place11', -8, 114), place('place3', 254, 138)];
/**
 * Taken by position, so the order has to stay that of `places`.
 */
const [node1Action, node11Action, node3Action] = places.map(({ action }) => action);

/**
 * From left to right by x: 1, place1, +, 1, place11, =, 1, place3. The board comes first, as the
 * ground for the rest.
 */
const equation = [
  picture('board', card(728, 208, colours.white, 36), { y: LINE - 4 }),
  ...places.map(({ frame }) => frame),
  sign('1', -320),
  sign('+', -146),
  sign('1', -90),
  sign('=', 92),
  sign('1', 154),
];

// ---- What lies in the snow -------------------------------------------------------------------------------

const node1 = picture('snowball1', snowball, { x: -64, y: -384, width: 104 });
/**
 * Same picture and width as the first ball, so they look alike, but its own name, by which answers
 * and tests find it.
 */
const node11 = picture('snowball11', snowball, { x: 62, y: -340, width: 104 });
const node3 = picture('snowman', snowmanPicture, { x: 236, y: -270, width: 164 });

const HER = { x: -232, y: -232 };
/**
 * The rule plays this clip by its name when the equation is solved. The hops start from `HER.y`,
 * so moving her there moves them along.
 */
const cheer = clip('cheer', 0.6, {
  '.': {
    y: hops(HER.y, 40),
  },
  face: { frame: { 0: amazed } },
});
const pupil = girl(
  'pupil',
  {
    face: puzzled,
    shirt: colours.red,
    skirt: colours.red,
    sleeves: 'long',
    hat: 'beanie',
    hatColour: colours.yellow,
  },
  { ...HER, with: [use(Figure, { clips: [clip('wonder', 1), cheer] })] },
);
/**
 * The expected answer, as a decoy: a click only makes the button sound. `style` is spread again
 * because the new object would otherwise replace the one from `bigWords`.
 */
const two = picture(
  'two',
  balloonPicture,
  { x: 36, y: -100, width: 170, with: [button(), use(FloatEffect)] },
  [
    label('number', '2', {
      y: 22,
      ...bigWords(72, '#b3261e'),
      style: { ...bigWords(72, '#b3261e').style, plain: true },
    }),
  ],
);

export default level({
  words,
  scene: [
    snow({ horizon: -90, sky: '#a9d4f0' }),
    ...equation,
    node1Action,
    node11Action,
    node3Action,
    picture('sled', sled, { x: -250, y: -500, width: 170 }),
    pupil,
    two,
    node3,
    node1,
    node11,
  ],
  rules: [
    Level_12,
    { node1, node11, node3, node1Action, node11Action, node3Action, onlooker: pupil.get(Figure) },
  ],
  clicks: { onBtnClick: two },
  mark: { x: 60, y: -300 },
});
