/*
 * Lays out an office with a water balloon on a tilted shelf at the upper left and a boss shut in a
 * glass room at the lower right. The balloon's way leads over the bracket, across a gap that a
 * drawn line must bridge, along the second shelf into one portal and out of the other inside the
 * room. Level_397 gives it the first push and, when it touches the boss, bursts it, shows the
 * water and opens the door.
 */
import soaked from 'noto:face-with-spiral-eyes';
import grumpy from 'noto:face-with-steam-from-nose';
import laughing from 'noto:face-with-tears-of-joy';
import laptop from 'noto:laptop';
import { ball, drawLineLevel, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { portal } from '../../component/portal';
import { node, Particles, picture, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import {
  bin,
  boss as bossOf,
  box,
  circle,
  colours,
  door as doorOf,
  drawn,
  line,
  office,
  partOf,
  shade,
  shape,
  table,
  tint,
  wallShelf,
} from '../../look';
import { Level_397 } from './level';
import words from './words';

const FLOOR = -430;
/** The boss's own room within the office. */
const ROOM = { left: 70, right: 356, top: -30 };

const balloonPicture = drawn(
  'water-balloon',
  64,
  74,
  shape('M26 72L32 60L38 72Z', shade(colours.cool)),
  circle(32, 32, 31, colours.cool),
  line('M14 26Q18 12 32 10', tint(colours.cool, 0.7), 6),
);
/**
 * The knot makes the picture taller than the round part, whose middle lies 5 above the picture's;
 * moving it down by 5 lays it over the ball.
 */
const balloon = ball(
  'balloon',
  { x: -312, y: 262, width: 66 },
  { type: 'dynamic', tag: 3, friction: 0.6, density: 0.6 },
  [picture('look', balloonPicture, { y: -5, width: 68 })],
);

const shelfMatter = { tag: 9, friction: 0.9 };
/**
 * The first shelf slopes down to the right, towards the bracket. From the bracket's right end at
 * -217 to the second shelf's left end at 40 there is a gap of 257, too wide for a balloon of 66.
 */
const shelves = [
  solid('shelf0', { x: -325, y: 210, width: 100, height: 20, angle: -15 }, shelfMatter, [
    picture('look', drawn('ramp', 100, 20, box(0, 0, 100, 20, colours.wood, 8))),
  ]),
  // A bracket on which a bridge can rest without a step.
  solid('bracket', { x: -262, y: 164, width: 90, height: 16 }, shelfMatter, [
    picture(
      'look',
      drawn(
        'bracket',
        70,
        40,
        box(0, 0, 70, 16, shade(colours.wood), 6),
        shape('M6 16H36V40Q8 34 6 16Z', shade(colours.wood)),
      ),
      { y: -12 },
    ),
  ]),
  solid('shelf1', { x: 130, y: 52, width: 180, height: 20 }, shelfMatter, [
    picture('look', wallShelf(180), { y: -23 }),
  ]),
];

/**
 * This one has to be made first, because the outer portal takes it as its other end. It lies 80
 * below the top of the room, so the balloon comes out above the boss.
 */
const inner = portal('Portal2', { x: 170, y: -110, size: 110 }, colours.purple);
const outer = portal('Portal1', { x: 160, y: 110, size: 120 }, colours.purple, inner);

const width = ROOM.right - ROOM.left;
const height = ROOM.top - FLOOR;
const roomPicture = drawn(
  'glass-room',
  width,
  height,
  box(0, 0, width, height, 'rgba(207,236,250,.75)'),
  line(
    `M30 ${height * 0.5}L${width * 0.5} 40M70 ${height * 0.55}L${width * 0.62} 40`,
    'rgba(255,255,255,.55)',
    14,
  ),
  box(0, 0, width, 18, colours.steel, 4),
  box(width - 14, 0, 14, height, colours.steel, 4),
);
/**
 * Roof, wall, doorway and floor close the room on every side, so the portal is the way in. The
 * doorway is a solid of its own and not part of the door, whose opening merely changes its
 * picture. The floor's centre lies 30 below FLOOR with a height of 60, which puts its top at
 * FLOOR.
 */
const walls = [
  solid('roof', { x: (ROOM.left + ROOM.right) / 2, y: ROOM.top - 9, width, height: 18 }, shelfMatter),
  solid('wall', { x: ROOM.right - 7, y: FLOOR + height / 2, width: 14, height }, shelfMatter),
  solid('doorway', { x: ROOM.left + 8, y: FLOOR + height / 2, width: 16, height }, shelfMatter),
  solid('floor', { y: FLOOR - 30, width: 900, height: 60 }, shelfMatter),
];

const chief = bossOf('chief', { face: grumpy, arms: 'crossed' }, { scale: 0.78 });
/**
 * The solid is what the balloon hits, while the figure inside it supplies the face that changes
 * when he gets wet.
 */
const boss = solid('boss', { x: 252, y: FLOOR + 124, width: 104, height: 230 }, { tag: 2 }, [chief]);

const door = picture('door', doorOf(colours.warm), { x: ROOM.left + 10, y: FLOOR + 130, width: 150 });
/**
 * Hidden until 0.4 seconds after the burst, when the rules swap the door's picture and show this
 * face beside it.
 */
const colleague = picture('colleague', laughing, {
  x: ROOM.left + 20,
  y: FLOOR + 170,
  width: 90,
  active: false,
});

/**
 * It has no place of its own: the rules move it to the balloon and then switch it on, in that
 * order, so the drops start where the balloon was.
 */
const water = node('water', {
  active: false,
  with: [
    use(Particles, {
      count: 34,
      startColor: colours.cool,
      endColor: tint(colours.cool, 0.5),
      endOpacity: 120,
    }),
  ],
});

/**
 * Static lines let a bridge hang in the gap without support, and their friction equals that of the
 * shelves. The open door goes to the rules as a picture, not as a node in the scene.
 */
export default drawLineLevel({
  words,
  scene: [
    office({ horizon: -330, wall: '#f6e7cf', carpet: '#7d9a8c' }),
    picture('bin', bin(colours.mint), { x: -90, y: FLOOR + 60, width: 130 }),
    picture('room', roomPicture, { x: (ROOM.left + ROOM.right) / 2, y: FLOOR + height / 2 }),
    inner,
    boss,
    picture('desk', table(190, 100, colours.wood), { x: 252, y: FLOOR + 34 }),
    picture('laptop', laptop, { x: 252, y: FLOOR + 108, width: 84 }),
    door,
    colleague,
    ...walls,
    ...shelves,
    outer,
    balloon,
    water,
  ],
  watch: { x: 318, y: 276 },
  mark: { x: -150, y: -160 },
  rules: [
    Level_397,
    {
      door,
      boss: boss.get(PhysicsContact),
      balloon,
      face: partOf(chief),
      soaked,
      openDoor: doorOf(colours.warm, true),
      water,
      colleague,
    },
  ],
  lines: { friction: 0.9, bodyType: 'static' },
  game: { dynamicObjs: [balloon.get(RigidBody)] },
});
