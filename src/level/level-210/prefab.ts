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
import { colours, drawn, line, man, partOf, SIGN_FACE, shade, shape, sign, street, tint } from '../../look';
import { pop } from '../../sound';
import { Level_210 } from './level';
import words from './words';

const SIZE = 1.35;
const POCKET = -150;
const PLACES = [-178, 178];

/** A wide pocket on the belly, out of which something looks. */
const pocket = (colour: string, ...peeking: string[]): Picture =>
  drawn(
    'pocket',
    124,
    110,
    ...peeking,
    shape('M26 32H98L118 74V96Q118 106 108 106H16Q6 106 6 96V74Z', shade(colour)),
    shape('M28 38H96L112 76V92Q112 100 104 100H20Q12 100 12 92V76Z', tint(colour, 0.22)),
    line('M34 46H90', shade(colour), 5),
  );
const chain = line('M46 40Q40 8 56 12Q72 18 64 40', colours.yellow, 7);
const stick = line('M72 42L84 8', colours.white, 8);

const dig = clip('dig', 0.3, {
  '.': { scaleX: { 0: 1, 0.1: 1.12, 0.3: 1 }, scaleY: { 0: 1, 0.1: 0.84, 0.3: 1 } },
});
const pocketOf = (index: number, colour: string, peeking: string) =>
  picture(`pocket${index}`, pocket(colour, peeking), {
    x: PLACES[index],
    y: POCKET,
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
const thing = (owner: number, name: string) => (frame: Picture, index: number) => {
  const [x, y] = [PLACES[owner] + LANDINGS[index][0], POCKET + LANDINGS[index][1]];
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
const badNode = [watch, purse, ring, gem, alarm, crown].map(thing(0, 'bad'));
const goodNode = [lollipop, cookie, candy, chocolate, doughnut, teddy].map(thing(1, 'good'));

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
const pocketNode = [pocketOf(0, colours.steel, chain), pocketOf(1, colours.go, stick)];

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
      badNode,
      goodNode,
      face1Node: partOf(first).node,
      caughtFace: sweating,
      boxSound: pop,
    },
  ],
});
