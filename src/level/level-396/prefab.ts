/*
 * Sets a wrecking ball swinging on a chain towards a man who sits reading in a ruin. Ball and
 * chain are one rigid body with two colliders, joined to a fixed pivot under the crane, and
 * Level_396 tells the colliders apart: the round one knocks lines away, the long one can come to
 * rest on them. Crane, chain and ball share the constants below, so picture, collider and joint
 * have to change together. The man is the object whose contact with the ball loses the level.
 */
import brick from 'noto:brick';
import calm from 'noto:neutral-face';
import paper from 'noto:newspaper';
import relieved from 'noto:relieved-face';
import wood from 'noto:wood';
import { drawLineLevel, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { BoxCollider, CircleCollider, node, PolygonCollider, picture, use } from '../../engine';
import { RevoluteJoint, RigidBody } from '../../engine/physics';
import {
  box,
  circle,
  colours,
  drawn,
  grandpa,
  line,
  partOf,
  row,
  shade,
  shape,
  street,
  tint,
  toilet,
} from '../../look';
import { Level_396 } from './level';
import words from './words';

/** Where the chain hangs, how long it is, and how far it is pulled back at first, in degrees. */
const PIVOT = { x: 20, y: 296 };
const CHAIN = 430;
/**
 * Level_396 lets a line tie up the ball while its angle is below -47, so this start leaves three
 * degrees of swing for that.
 */
const BACK = -50;
const RADIUS = 62;
const GROUND = -420;

/**
 * The last of the 18 links starts at 3 + 17 * 23.4 = 400.8 and is 30 high, so the links just fill
 * the length of 430.
 */
const chainPicture = drawn(
  'chain',
  22,
  CHAIN,
  row(
    18,
    (i) =>
      `<rect x="${i % 2 ? 7 : 3}" y="${3 + i * 23.4}" width="${i % 2 ? 8 : 16}" height="30" rx="8" fill="none" stroke="${colours.steel}" stroke-width="5"/>`,
  ),
);
const ballPicture = drawn(
  'wrecking-ball',
  128,
  128,
  circle(64, 64, 62, colours.steel),
  circle(60, 58, 54, '#4d576b'),
  line('M28 46Q36 26 58 22', tint(colours.steel, 0.5), 9),
  box(52, 0, 24, 16, shade(colours.steel), 5),
);
const turn = (BACK * Math.PI) / 180;
/**
 * As a sensor it bumps into nothing; it is there to hold the upper end of the joint.
 */
const pivot = solid('pivot', { ...PIVOT, width: 10, height: 10 }, { sensor: true, tag: 9 });
/**
 * The ball's place follows from the angle: at -50 degrees it is about 329 left of the pivot and
 * 276 below it, near (-309, 20). The joint's anchor, one chain length up in the ball's own tilted
 * frame, then falls on the pivot, and nothing is wrenched at the start. The chain's box runs from
 * 70 to 420 above the ball's centre, clear of the ball's radius of 62 and short of the pivot. Its
 * low density leaves the weight in the ball.
 */
const wreckingBall = node(
  'ball',
  {
    x: PIVOT.x + CHAIN * Math.sin(turn),
    y: PIVOT.y - CHAIN * Math.cos(turn),
    angle: BACK,
    with: [
      use(PhysicsContact),
      use(RigidBody),
      use(CircleCollider, { radius: RADIUS, tag: 2, density: 4 }),
      use(BoxCollider, {
        size: { width: 26, height: CHAIN - 80 },
        offset: { x: 0, y: CHAIN / 2 + 30 },
        tag: 3,
        density: 0.1,
      }),
      use(RevoluteJoint, { connected: pivot.get(RigidBody), anchor: { x: 0, y: CHAIN } }),
    ],
  },
  [picture('chain', chainPicture, { y: CHAIN / 2 }), picture('look', ballPicture)],
);

const crane = drawn(
  'crane',
  750,
  70,
  box(0, 6, 420, 14, shade(colours.warm)),
  box(0, 50, 420, 14, colours.warm),
  row(9, (i) => line(`M${i * 48} 56L${i * 48 + 24} 14L${i * 48 + 48} 56`, colours.warm, 8)),
  circle(395, 50, 18, colours.steel),
  circle(395, 50, 7, colours.grey),
);

/** All that is left of the bathroom. */
const ruin = drawn(
  'ruin',
  380,
  390,
  shape(
    'M20 390V150L58 118L70 60L128 84L170 20L222 52L262 10L300 74L352 96L344 170L368 214L360 390Z',
    shade('#bfe6ea'),
  ),
  shape(
    'M34 390V160L70 126L82 80L130 102L172 42L222 72L258 34L288 88L338 108L330 176L352 218L346 390Z',
    '#d9f3f5',
  ),
  row(5, (i) => line(`M40 ${150 + i * 54}H340`, '#b4dde2', 5)),
  row(5, (i) => line(`M${70 + i * 56} ${130}V388`, '#b4dde2', 5)),
  box(296, 246, 44, 34, colours.white, 8),
  circle(318, 262, 17, '#f3e9da'),
  circle(318, 262, 6, shade('#d9a765')),
);

const reader = grandpa('reader', { face: calm, legs: 'sit', arms: 'hold' }, { y: 20, scale: 0.86 }, [
  picture('paper', paper, { y: -64, width: 130 }),
]);
const man = solid('man', { x: 130, y: GROUND + 140, width: 130, height: 240 }, { tag: 1 }, [reader]);
/**
 * These corners follow the drawn girder, not the whole picture: it is 420 long in a picture 750
 * wide, so from the middle it runs from -375 to 420 - 375 = 45.
 */
const BEAM = [
  { x: -375, y: -35 },
  { x: 45, y: -35 },
  { x: 45, y: 35 },
  { x: -375, y: 35 },
];
/** A strut that has broken off: there once was something that kept the chain from swinging. */
const strut = drawn(
  'strut',
  110,
  130,
  line('M96 13L40 84', shade(colours.warm), 22),
  line('M96 13L40 84', colours.warm, 12),
  shape('M20 84L60 110L52 92L44 100L40 82L30 88Z', shade(colours.warm)),
  circle(94, 16, 12, colours.steel),
);
/**
 * The beam serves twice: lines can't be drawn on it, and the rules measure from its box whether a
 * line is close enough to count as tied to the crane.
 */
const beam = picture('crane', crane, { y: PIVOT.y + 14, with: [use(PolygonCollider, { points: BEAM })] });

/**
 * Lines are static, so one that the chain meets stays put and holds it. A line hit by the ball is
 * turned dynamic by Level_396 and flies off.
 */
export default drawLineLevel({
  words,
  scene: [
    street({
      sky: '#ffe2bd',
      horizon: -270,
      storeys: 1,
      houses: ['#f5c98f', '#a9cdb8', '#f5b3a3', '#d3bfe6'],
    }),
    beam,
    picture('ruin', ruin, { x: 130, y: GROUND + 195 }),
    picture('toilet', toilet(), { x: 130, y: GROUND + 118, width: 176 }),
    man,
    picture('brick0', brick, { x: -90, y: GROUND - 6, width: 74, angle: 14 }),
    picture('brick1', brick, { x: -30, y: GROUND - 36, width: 60, angle: -20 }),
    picture('wood', wood, { x: 300, y: GROUND - 26, width: 90 }),
    picture('strut', strut, { x: 0, y: PIVOT.y - 55, angle: -10 }),
    pivot,
    wreckingBall,
  ],
  watch: { x: 300, y: 180 },
  rules: [
    Level_396,
    { ball: wreckingBall.get(PhysicsContact), crane: beam, man, face: partOf(reader), relieved },
  ],
  lines: { bodyType: 'static' },
  game: {
    lineBreakObjs: [man.get(PhysicsContact)],
    dynamicObjs: [wreckingBall.get(RigidBody)],
    polyNodes: [beam],
  },
});
