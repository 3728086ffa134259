/*
 * Sets up an arena with a bull on the left and a bullfighter on the right, both on one long floor.
 * Both hand their contacts to Level_199, which tells them apart by node: the bull meeting the man
 * loses, and a line that lifts the bull too little breaks. The bull stands still until the first
 * line is drawn and the rules give it its speed.
 */
import scared from 'noto:grimacing-face';
import bull from 'noto:ox';
import proud from 'noto:smiling-face-with-sunglasses';
import { ball, lineLevel, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { picture } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { backdrop, box, circle, colours, man, oval, partOf, row, shade, shape, towel } from '../../look';
import { Level_199 } from './level';
import words from './words';

/**
 * The upper edge of the floor's body, from which bull and man are placed.
 */
const GROUND = -430;
const SAND = '#f2cf94';

/** A round arena with its crowd. */
const arena = backdrop(
  'arena',
  box(0, 0, 750, 2000, '#bfe6fb'),
  shape('M0 760Q375 640 750 760V1300H0Z', '#d98b5f'),
  shape('M0 800Q375 684 750 800V1300H0Z', '#e8a577'),
  row(3, (j) =>
    row(15, (i) =>
      // Nobody sits behind the pencil.
      j === 0 && i < 3
        ? ''
        : circle(
            14 + i * 52 + (j % 2) * 24,
            850 + j * 62 - 90 * Math.sin((Math.PI * (14 + i * 52)) / 750),
            20,
            [colours.red, colours.yellow, colours.cool, colours.pink, colours.fresh][(i * 2 + j) % 5],
          ),
    ),
  ),
  shape('M0 1040Q375 960 750 1040V1300H0Z', colours.red),
  shape('M0 1040Q375 960 750 1040V1062Q375 982 0 1062Z', '#fff3df'),
  shape('M0 1210Q375 1140 750 1210V2000H0Z', SAND),
  row(22, (i) => oval(30 + ((i * 173) % 700), 1460 + ((i * 97) % 480), 9, 4, shade(SAND))),
);

/**
 * Its lower edge is -430 + 56 - 54 = -428, just over the sand. The picture is mirrored because the
 * bull runs to the right.
 */
const niu = ball(
  'niu',
  { x: -275, y: GROUND + 56, width: 108 },
  { type: 'dynamic', tag: 2, fixedRotation: true, friction: 0, density: 2 },
  [picture('look', bull, { y: 12, width: 190, scaleX: -1 })],
);

const torero = man(
  'torero',
  {
    face: scared,
    shirt: colours.plum,
    trousers: '#f0b93d',
    detail: 'jacket',
    detailColour: colours.yellow,
    arms: ['hang', 'out'],
    holds: towel(colours.red),
    holdsWidth: 110,
  },
  { y: 16, scale: 0.58 },
);
/**
 * The body's lower edge is -430 + 74 - 70 = -426. Level_199 reads the height of the sand from this
 * node's box, so moving him also moves the foot it adds to a ramp.
 */
const role = solid('role', { x: 215, y: GROUND + 74, width: 46, height: 140 }, { tag: 1 }, [torero]);

/**
 * Neither floor nor bull has friction, so the sand does not slow the charge. The floor reaches to
 * 1200 on either side, well past the arena's picture, so the bull still has ground there.
 */
export default lineLevel({
  words,
  scene: [arena, solid('floor', { y: GROUND - 30, width: 2400, height: 60 }, { friction: 0 }), role, niu],
  watch: { x: -318, y: 270 },
  mark: { x: 0, y: 60 },
  rules: [
    Level_199,
    {
      bodyType: 'static',
      lineBreakObjs: [role.get(PhysicsContact), niu.get(PhysicsContact)],
      dynamicObjs: [niu.get(RigidBody)],
      niu: niu.get(RigidBody),
      role,
      face: partOf(torero),
      glad: proud,
    },
  ],
});
