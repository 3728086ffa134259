/*
 * Builds the apple scene and hands its parts to Level_200. The apple hangs straight above a
 * basket, and the seated student sits well to its right, so the drawn line has to carry it across.
 * The student's contact component reports what touches him, and the level answers with the sound,
 * the bulb and the win.
 */
import bird from 'noto:bird';
import inspired from 'noto:exploding-head';
import bulb from 'noto:light-bulb';
import book from 'noto:open-book';
import apple from 'noto:red-apple';
import bored from 'noto:thinking-face';
import { ball, lineLevel, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { clip, picture, playing } from '../../engine';
import { RigidBody } from '../../engine/physics';
import {
  basket,
  circle,
  colours,
  drawn,
  meadow,
  partOf,
  placed,
  rock,
  shade,
  shape,
  student,
} from '../../look';
import { ouch } from '../../sound';
import { Level_200 } from './level';
import words from './words';

/**
 * Top of the ground. Solids are placed by their centres: the plane at -460 is 60 high, so its top
 * is at -430.
 */
const GROUND = -430;

/**
 * Its x of -130 is almost the basket's -128, so without a line it drops straight in. The level
 * recognises it by its node, not by its tag.
 */
const fruit = ball(
  'apple',
  { x: -130, y: 120, width: 58 },
  { type: 'dynamic', tag: 2, restitution: 0.1, friction: 0.4 },
  [picture('look', apple, { width: 72 })],
);

const crown = (x: number, y: number, r: number, colour: string) => circle(x, y, r, colour);
/**
 * Later shapes cover earlier ones: trunk, shaded leaves, lit leaves, apples. These four apples
 * belong to the picture and have no bodies.
 */
const treePicture = drawn(
  'apple-tree',
  470,
  800,
  shape('M150 790Q176 600 168 230H236Q236 600 268 790Q210 812 150 790Z', colours.wood),
  shape('M214 230H236Q236 600 268 790Q240 800 226 800Q222 600 214 230Z', shade(colours.wood)),
  crown(90, 250, 100, shade(colours.green)) +
    crown(330, 250, 104, shade(colours.green)) +
    crown(208, 150, 130, colours.green) +
    crown(130, 230, 92, colours.green) +
    crown(288, 236, 92, colours.green),
  ...[
    [110, 190],
    [372, 262],
    [210, 90],
    [186, 260],
  ].map(([x, y]) => placed(apple, x, y, 50)),
);

const scholar = student(
  'scholar',
  {
    face: bored,
    legs: 'sit',
    arms: 'hold',
    shirt: '#8c6bb1',
    detail: 'jacket',
    detailColour: colours.paper,
    trousers: colours.brown,
    hair: 'long',
    hairColour: '#b4b3bd',
  },
  { scale: 0.86 },
  [picture('book', book, { y: -46, width: 104 })],
);
/**
 * The body covers x from 170 to 280 and y from -430 to -174. A slide that ends at (80, -130) lets
 * the apple go 44 above its top, with 90 still to cover sideways.
 */
const role = solid('role', { x: 225, y: GROUND + 128, width: 110, height: 256 }, { tag: 1 }, [scholar]);

const shine = clip('shine', 0.5, { '.': { scale: { 0: 0.2, 0.3: [1.25, 'backOut'], 0.5: 1 } } });
/**
 * Stays hidden until Level_200 activates it at the hit, above the student's head.
 */
const idea = picture('idea', bulb, {
  x: 225,
  y: 4,
  width: 104,
  active: false,
  with: [playing(shine)],
});

/**
 * The second entry under rules fills the fields of Level_200, so apple, sound and idea must keep
 * the names declared there. The basket is a picture without a body; it is the plane that stops the
 * apple.
 */
export default lineLevel({
  words,
  scene: [
    meadow({ horizon: -240, sky: '#fdeecb', grass: '#9dcf63', sun: 'none', trees: 'none' }),
    solid('plane', { y: GROUND - 30, width: 900, height: 60 }),
    picture('tree', treePicture, { x: -200, y: -56, width: 450 }),
    picture('seat', rock('#b7a58f', 170), { x: 225, y: GROUND + 44, width: 150 }),
    role,
    picture('bird', bird, { x: -330, y: GROUND + 36, width: 80 }),
    fruit,
    idea,
  ],
  front: [picture('basket', basket(), { x: -128, y: GROUND + 50, width: 140 })],
  watch: { x: 318, y: 270 },
  mark: { x: 40, y: 120 },
  rules: [
    Level_200,
    {
      bodyType: 'static',
      lineBreakObjs: [role.get(PhysicsContact)],
      dynamicObjs: [fruit.get(RigidBody)],
      apple: fruit,
      sound: ouch,
      idea,
      face: partOf(scholar),
      glad: inspired,
    },
  ],
});
