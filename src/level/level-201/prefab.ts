/*
 * Builds a stage on which two things threaten a singer: a lamp that falls from above and a sandbag
 * that swings in from the left on a joint. The singer's contact component reports hits to
 * Level_201, which loses the level when the other collider has tag 2. If time runs out without
 * such a hit, the level is won.
 */
import microphone from 'noto:microphone';
import singing from 'noto:smiling-face-with-open-mouth-and-smiling-eyes';
import glad from 'noto:star-struck';
import { lineLevel, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { CircleCollider, node, picture, use } from '../../engine';
import { RevoluteJoint, RigidBody } from '../../engine/physics';
import { box, colours, drawn, line, man, oval, partOf, row, shade, shape, stage, tint } from '../../look';
import { ouch } from '../../sound';
import { Level_201 } from './level';
import words from './words';

const GROUND = -430;
const PIVOT = { x: -140, y: 280 };
/**
 * From the pivot to the centre of the bag. At its lowest the bag is at y 280 - 560 = -280, within
 * the singer's body, which reaches from -427 to -205.
 */
const ROPE = 560;
/**
 * Degrees by which the rope leans at the start. Negative puts the bag to the left of the pivot, so
 * that it swings to the right, towards the singer.
 */
const BACK = -18;
const turn = (BACK * Math.PI) / 180;

const lampPicture = drawn(
  'spotlight',
  130,
  130,
  line('M65 4V30', colours.steel, 10),
  shape('M30 30H100L124 100Q65 124 6 100Z', colours.steel),
  shape('M30 30H58L38 110Q18 106 6 100Z', tint(colours.steel, 0.25)),
  oval(65, 102, 56, 15, '#ffe9a3'),
);
/**
 * It covers x from -28 to 68 and the singer -32 to 52, so a straight fall hits him. Tag 2 must
 * equal DANGER in the level.
 */
const lamp = solid(
  'stone',
  { x: 20, y: 222, width: 96, height: 96 },
  { type: 'dynamic', tag: 2, density: 0.7 },
  [picture('look', lampPicture, { width: 118 })],
);

const bag = drawn(
  'sandbag',
  120,
  150,
  shape('M50 22H70L74 42Q118 52 116 100Q112 148 60 148T4 100Q2 52 46 42Z', '#d9b37c'),
  shape('M70 22L74 42Q118 52 116 100Q112 148 74 148Q98 96 68 42Z', shade('#d9b37c')),
  line('M44 42H76', colours.brown, 10),
  box(30, 74, 40, 40, '#f0d9a8', 5) +
    line('M36 80L42 86M64 80L58 86M36 108L42 102M64 108L58 102', colours.brown, 4),
);
/**
 * The fixed end of the rope. As a sensor it pushes nothing away, and its tag 9 does not count as
 * danger.
 */
const pivot = solid('pivot', { ...PIVOT, width: 10, height: 10 }, { sensor: true, tag: 9 });
/**
 * The start follows from the rope: sin(-18°) is about -0.309 and cos 0.951, which gives x -313 and
 * y -253. The joint's anchor lies 560 above the bag in the bag's own turned frame, and so falls
 * exactly on the pivot at (-140, 280). Change the angle and position together or the two ends no
 * longer meet. The rope is a mere picture, from the edge of the circle at 50 up to 560; just the
 * bag can hit.
 */
const bullet = node(
  'bullet',
  {
    x: PIVOT.x + ROPE * Math.sin(turn),
    y: PIVOT.y - ROPE * Math.cos(turn),
    angle: BACK,
    with: [
      use(PhysicsContact),
      use(RigidBody),
      use(CircleCollider, { radius: 50, tag: 2, density: 0.12 }),
      use(RevoluteJoint, { connected: pivot.get(RigidBody), anchor: { x: 0, y: ROPE } }),
    ],
  },
  [
    picture(
      'rope',
      drawn(
        'rope',
        10,
        ROPE - 50,
        box(0, 0, 10, ROPE - 50, '#e8cf9a', 4),
        row(24, (i) => line(`M1 ${14 + i * 21}L9 ${4 + i * 21}`, '#b08d57', 4)),
      ),
      {
        y: ROPE / 2 + 25,
      },
    ),
    picture('look', bag, { width: 108, y: 4 }),
  ],
);

const star = man(
  'star',
  {
    face: singing,
    shirt: colours.yellow,
    trousers: '#f7f2ff',
    arms: ['out', 'carry'],
    holds: microphone,
    holdsWidth: 70,
    detail: 'heart',
    detailColour: colours.pink,
  },
  { scale: 0.72 },
);
/**
 * The bag's edge, 50 from its centre, reaches his left side at -32 when the bag is at x -82,
 * shortly after its lowest point.
 */
const role = solid('role', { x: 10, y: GROUND + 114, width: 84, height: 222 }, { tag: 1 }, [star]);

/**
 * Both dangers are listed as dynamicObjs, while the singer is the one whose contacts are watched.
 */
export default lineLevel({
  words,
  scene: [
    stage({ horizon: -330 }),
    picture(
      'beam',
      drawn(
        'beam',
        750,
        30,
        box(0, 0, 750, 22, colours.steel, 6),
        box(0, 0, 750, 7, tint(colours.steel, 0.3), 3),
      ),
      { y: 290 },
    ),
    solid('floor', { y: GROUND - 30, width: 900, height: 60 }, { friction: 1 }),
    role,
    lamp,
    pivot,
    bullet,
  ],
  ink: '#8fe3ff',
  watch: { x: 310, y: 200 },
  mark: { x: 10, y: 60 },
  rules: [
    Level_201,
    {
      friction: 1,
      lineBreakObjs: [role.get(PhysicsContact)],
      dynamicObjs: [lamp.get(RigidBody), bullet.get(RigidBody)],
      hitSound: ouch,
      face: partOf(star),
      glad,
    },
  ],
});
