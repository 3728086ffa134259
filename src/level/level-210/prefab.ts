/*
 * Puts two men with bulging pockets into a street and gives Level_210 what it needs to empty them.
 * Index 0 is the thief on the left and index 1 the man on the right, in PLACES, `pocketLooks` and
 * `pocketNode` alike. Each list of things yields both the flying items and the looks of the
 * pocket, so what peeks out is what the next tap brings.
 */
import alarm from 'noto:alarm-clock';
import candy from 'noto:candy';
import chocolate from 'noto:chocolate-bar';
import cookie from 'noto:cookie';
import crown from 'noto:crown';
import doughnut from 'noto:doughnut';
import gem from 'noto:gem-stone';
import sweating from 'noto:grimacing-face';
import lollipop from 'noto:lollipop';
import purse from 'noto:purse';
import innocent from 'noto:relieved-face';
import ring from 'noto:ring';
import calm from 'noto:slightly-smiling-face';
import teddy from 'noto:teddy-bear';
import watch from 'noto:watch';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, node, type Picture, picture, use } from '../../engine';
import {
  colours,
  drawn,
  line,
  man,
  partOf,
  placed,
  SIGN_FACE,
  shade,
  shape,
  sign,
  street,
  tint,
} from '../../look';
import { pop } from '../../sound';
import { Level_210 } from './level';
import words from './words';

const SIZE = 1.35;
const POCKET = -150;
const PLACES = [-178, 178];

/** A wide pocket on the belly, out of which something looks. Once it is empty, its lining hangs out. */
const pocket = (colour: string, peeking: Picture | null): Picture =>
  drawn(
    'pocket',
    124,
    140,
    peeking ? placed(peeking, 62, 58, 84) : '',
    shape('M26 62H98L118 104V126Q118 136 108 136H16Q6 136 6 126V104Z', shade(colour)),
    shape('M28 68H96L112 106V122Q112 130 104 130H20Q12 130 12 122V106Z', tint(colour, 0.22)),
    peeking
      ? line('M34 76H90', shade(colour), 5)
      : shape('M32 64H92Q100 96 84 112Q74 120 62 110Q48 122 38 110Q26 96 32 64Z', '#fff6e6'),
  );
/**
 * Six things give seven looks: look n shows thing n on top, and the last one, for null, is the
 * empty pocket. Level_210 shows look index + 1 as soon as item index leaves.
 */
const looksOf = (colour: string, things: readonly Picture[]): Picture[] =>
  [...things, null].map((thing) => pocket(colour, thing));

const dig = clip('dig', 0.3, {
  '.': { scaleX: { 0: 1, 0.1: 1.12, 0.3: 1 }, scaleY: { 0: 1, 0.1: 0.84, 0.3: 1 } },
});
/**
 * Starts with the first look, in which nothing has been taken yet.
 */
const pocketOf = (index: number, [full]: readonly Picture[]) =>
  picture(`pocket${index}`, full, {
    x: PLACES[index],
    y: POCKET + 16,
    width: 136,
    with: [use(ClipPlayer, { clips: [dig] })],
  });

/** Where the six things of a pocket come to lie, from the pocket's middle. */
const LANDINGS = [
  [-105, -235],
  [100, -240],
  [0, -262],
  [-112, -345],
  [108, -350],
  [-2, -372],
];
/**
 * Makes the item at `index` for one owner. There are six LANDINGS, so a seventh thing would have
 * nowhere to land and would throw here.
 */
const thing = (owner: number, name: string) => (frame: Picture, index: number) => {
  // The thief's first item lands at -178 - 105 = -283 and -150 - 235 = -385.
  const [x, y] = [PLACES[owner] + LANDINGS[index][0], POCKET + LANDINGS[index][1]];
  // The item rises 100 units in 0.2 seconds, then falls to its landing. It is invisible until the
  // clip sets its opacity, and one full turn, left or right by index, leaves it upright.
  const out = clip('out', 0.5, {
    '.': {
      x: { 0: PLACES[owner], 0.5: x },
      y: { 0: POCKET + 20, 0.2: [POCKET + 120, 'quadOut'], 0.5: [y, 'quadIn'] },
      scale: { 0: 0.2, 0.25: 1 },
      opacity: { 0: 255 },
      angle: { 0: 0, 0.5: (index % 2 ? -1 : 1) * 360 },
    },
  });
  const [width, start] = [100, { x: PLACES[owner], y: POCKET }];
  return picture(`${name}${index}`, frame, {
    ...start,
    width,
    opacity: 0,
    with: [use(ClipPlayer, { clips: [out] })],
  });
};
// What the town is missing is the last thing that a finger has to bring out.
const loot = [watch, purse, ring, crown, gem, alarm];
/**
 * As long as the loot, but emptying this pocket ends nothing: after the sixth item Level_210 just
 * waits for the next tap.
 */
const sweets = [lollipop, cookie, candy, chocolate, doughnut, teddy];
const badNode = loot.map(thing(0, 'bad'));
const goodNode = sweets.map(thing(1, 'good'));
const pocketLooks = [looksOf(colours.steel, loot), looksOf(colours.go, sweets)];

// A finger on one of them isn't on the ground, where it would be wrong.
const first = man(
  'first',
  { face: innocent, shirt: colours.steel, hair: 'spiky', arms: 'back', trousers: colours.navy },
  { x: PLACES[0], y: -95, scale: SIZE, with: [button()] },
);
const second = man(
  'second',
  { face: calm, shirt: colours.go, hair: 'curly', arms: 'back', trousers: '#6d5a4a' },
  { x: PLACES[1], y: -95, scale: SIZE, with: [button()] },
);
const bgNode = street({ horizon: -230, storeys: 1, road: false, sky: '#f9d8c4' });
const pocketNode = pocketLooks.map((looks, index) => pocketOf(index, looks));

/**
 * The things share a node of their own, so the rising zIndex that Level_210 gives them sorts them
 * only among themselves.
 */
export default level({
  words,
  // The things rise above each other, but never above the marks.
  scene: [
    bgNode,
    // What the town is missing.
    picture('sign', sign(170), { x: 0, y: -165, width: 150 }, [
      picture('missing', crown, { y: SIGN_FACE.y * 0.88, width: 66 }),
    ]),
    first,
    second,
    node('things', {}, [...goodNode, ...badNode]),
    ...pocketNode,
  ],
  mark: { x: 0, y: 120 },
  rules: [
    Level_210,
    {
      bgNode,
      pocketNode,
      pocketLooks,
      badNode,
      goodNode,
      face1Node: partOf(first).node,
      caughtFace: sweating,
      boxSound: pop,
    },
  ],
});
