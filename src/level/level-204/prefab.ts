/*
 * Builds a house on a post, an office below on the right and a pair of linked portals. The bed
 * rolls off the bedroom floor to the right, while the portal it needs stands at the lower left, so
 * the line must turn it round. When that portal passes the bed on, Level_204 stops it, starts the
 * particles and wins. Running out of time loses.
 */
import alarm from 'noto:alarm-clock';
import awake from 'noto:grinning-face-with-sweat';
import asleep from 'noto:sleeping-face';
import cross from 'noto:unamused-face';
import { lineLevel, solid, solidShape } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { Portal, portal } from '../../component/portal';
import { CircleCollider, label, node, Particles, picture, Sprite, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { boss, box, circle, colours, drawn, line, meadow, oval, shade, shape } from '../../look';
import { magic } from '../../sound';
import { Level_204 } from './level';
import words from './words';

const GROUND = -440;
/** His bedroom floor, and the room of his office. */
const FLOOR = 0;
/**
 * Left and top place the wall and roof: the wall runs from GROUND at -440 up to -60, which makes
 * it 380 high with its centre at -250.
 */
const OFFICE = { left: 130, right: 365, floor: GROUND + 10, top: -60 };

const bedPicture = drawn(
  'bed-on-wheels',
  230,
  130,
  box(4, 14, 20, 96, colours.wood, 6) + box(206, 44, 18, 66, colours.wood, 6),
  box(10, 72, 210, 26, colours.wood, 6),
  box(24, 50, 190, 30, '#ffffff', 12),
  box(82, 38, 132, 46, colours.cool, 14),
  circle(46, 110, 17, colours.steel) +
    circle(46, 110, 7, colours.grey) +
    circle(184, 110, 17, colours.steel) +
    circle(184, 110, 7, colours.grey),
);
/**
 * Kept apart from the bed because the rules need its Sprite, to go with the awake face given as
 * glad.
 */
const face = picture('face', asleep, { x: -30, y: 12, width: 54 });
/**
 * The collider is a circle without friction, so the bed glides. Physics may not turn it, because
 * the level's update sets the angle from the velocity. At x -262 the sloping floor is at about 1,
 * so a centre at 43 puts the circle of 42 right on it.
 */
const bed = node(
  'role1',
  {
    x: -262,
    y: FLOOR + 43,
    with: [
      use(PhysicsContact),
      use(RigidBody, { fixedRotation: true }),
      use(CircleCollider, { radius: 42, friction: 0, tag: 1, density: 0.6 }),
    ],
  },
  [face, picture('bed', bedPicture, { y: -10, width: 130 })],
);

const homePicture = drawn(
  'home',
  330,
  330,
  shape('M0 108L150 6L330 108Z', colours.red),
  box(14, 108, 290, 180, '#ffe3c2'),
  box(206, 130, 70, 70, '#a9dcff', 6),
  line('M241 130V200M206 165H276', '#ffffff', 7),
  box(0, 284, 330, 26, colours.wood, 5),
);
/** What carries his home: an old tree, seen from the side. */
const post = drawn(
  'post',
  150,
  470,
  oval(46, 456, 46, 9, 'rgba(0,0,0,.12)'),
  box(30, 0, 32, 458, colours.wood),
  box(50, 0, 12, 458, shade(colours.wood)),
  line('M54 110L140 14', shade(colours.wood), 18),
);
/**
 * Drawn at 250 by 400 and centred 200 above GROUND, it fills y from -440 to -40, behind the wall
 * and roof that keep the bed out.
 */
const companyPicture = drawn(
  'company',
  250,
  400,
  box(0, 0, 250, 400, '#8ea4c4', 8),
  box(14, 70, 222, 316, '#e9f1f9', 6),
  ...[0, 1].map((i) => box(34 + i * 108, 92, 74, 60, '#bfe0f5', 5)),
  box(0, 386, 250, 14, colours.steel),
);

/**
 * One set of collider options for the ground, storey, left side, roof and wall; a change here
 * affects all five.
 */
const door = { friction: 0.6, tag: 9 };
/**
 * Must exist before the gate, which takes it as its destination.
 */
const target = portal('Portal2', { x: 222, y: -230, size: 104 }, colours.cool);
/**
 * Its centre is half its size above GROUND, so it stands on the ground. The level listens to this
 * portal, not to the one in the office.
 */
const gate = portal('Portal1', { x: -270, y: GROUND + 62, size: 124 }, colours.cool, target);

const chief = boss('chief', { face: cross, arms: 'crossed' }, { x: 328, y: GROUND + 96, scale: 0.54 });
/**
 * Has the same position as the office portal, written out a second time; move both together.
 */
const transferEff = node('transfer', {
  x: 222,
  y: -230,
  active: false,
  with: [
    use(Particles, {
      count: 30,
      startColor: colours.cool,
      endColor: '#ffffff',
      life: [0.5, 1],
      speed: [120, 280],
    }),
  ],
});

/**
 * The storey falls from 6 to -6 towards its open end at x -70, where the bed drops off. The solid
 * on the left has its inner face at -375, beyond the gate, and holds back a bed that overshoots.
 * The key mainProtal must be spelled as in Level_204.
 */
export default lineLevel({
  words,
  scene: [
    meadow({ horizon: -240, sky: '#e9defa', grass: '#a6cf8a', sun: 'right', trees: 'none' }),
    picture('post', post, { x: -306, y: FLOOR - 242 }),
    picture('home', homePicture, { x: -230, y: FLOOR + 126 }),
    label('zoneHome', words.home.zh, { x: -250, y: 212, size: 32, color: '#ffffff', width: 150, height: 50 }),
    picture('alarm', alarm, { x: -318, y: 142, width: 56 }),
    picture('company', companyPicture, { x: 247, y: GROUND + 200 }),
    label('zoneOffice', words.office.zh, {
      x: 247,
      y: -75,
      size: 36,
      width: 200,
      height: 54,
      color: '#ffffff',
    }),
    solid('ground', { y: GROUND - 30, width: 900, height: 60 }, door),
    solidShape(
      'storey',
      {},
      [
        { x: -400, y: FLOOR + 6 },
        { x: -70, y: FLOOR - 6 },
        { x: -70, y: FLOOR - 24 },
        { x: -400, y: FLOOR - 24 },
      ],
      door,
    ),
    solid('left', { x: -395, y: 0, width: 40, height: 1200 }, door),
    solid('roof', { x: 247, y: OFFICE.top + 10, width: 250, height: 24 }, door),
    solid(
      'wall',
      { x: OFFICE.left, y: (OFFICE.top + GROUND) / 2, width: 16, height: OFFICE.top - GROUND },
      door,
    ),
    target,
    gate,
    chief,
    bed,
    transferEff,
  ],
  watch: { x: 60, y: 270 },
  mark: { x: 0, y: 100 },
  rules: [
    Level_204,
    {
      bodyType: 'static',
      dynamicObjs: [bed.get(RigidBody)],
      bed: bed.get(RigidBody),
      mainProtal: gate.get(Portal),
      transferSound: magic,
      transferEff,
      face: face.get(Sprite),
      glad: awake,
    },
  ],
});
