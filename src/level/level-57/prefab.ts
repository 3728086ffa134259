/*
 * Sets a mouse on a table, from which a sloping board leads down to the floor and a frightened man
 * on a chair. The player's line has to stop the mouse before it touches him. Solid bodies carry
 * the physics and the pictures hang on them as children, so what is seen and what collides are
 * measured separately.
 */
import cheese from 'noto:cheese-wedge';
import screaming from 'noto:face-screaming-in-fear';
import mousePicture from 'noto:mouse';
import relieved from 'noto:smiling-face-with-open-mouth-and-cold-sweat';
import { ball, bang, lineLevel, solid, solidShape } from '../../component/line-game';
import { Man } from '../../component/protect-men';
import { ClipPlayer, picture } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { chair, colours, drawn, kitchen, line, man, partOf, table, tint } from '../../look';
import { scream } from '../../sound';
import { Level_57 } from './level';
import words from './words';

/**
 * Top of the floor. The floor body is centred 30 below it and the man 150 above, each by half its
 * height, so he stands exactly on it.
 */
const FLOOR = -430;

/**
 * Tag 1 is what the rules treat as harmful. Without friction or rotation the mouse slides upright
 * instead of rolling. Its body is 62 wide, smaller than the picture of 92.
 */
const mouse = ball(
  'mouse',
  { x: 292, y: -142, width: 62 },
  { type: 'dynamic', tag: 1, friction: 0, fixedRotation: true, density: 6 },
  [picture('look', mousePicture, { width: 92, y: 6 })],
);

const victim = man('victim', { face: screaming, arms: 'up', shirt: colours.go }, { y: 76, scale: 0.92 });
const frightened = solid(
  'man',
  { x: -255, y: FLOOR + 150, width: 120, height: 300 },
  {},
  [picture('chair', chair(colours.warm), { y: -66, width: 128 }), victim],
  Man,
);

/**
 * Shared by table and board, so that the mouse keeps its speed on the way down.
 */
const smooth = { friction: 0 };
/** Leans on the table. */
const boardShape = [
  { x: -130, y: -125 },
  { x: -106, y: -125 },
  { x: 110, y: 96 },
  { x: 110, y: 122 },
];
/**
 * The shape is relative to this place: its foot at -125 lands on -430, the floor, and its top at
 * 122 on -183, just under the table top at -175. The mouse thus passes from one to the other
 * without a step up.
 */
const board = solidShape('board', { x: 120, y: FLOOR + 125 }, boardShape, smooth, [
  picture(
    'look',
    drawn(
      'board',
      250,
      250,
      line('M14 240L230 20', colours.warm, 20),
      line('M14 234L226 18', tint(colours.warm, 0.4), 5),
    ),
  ),
]);

const bombAnim = bang();

/**
 * The mouse is the stone of the shared rules, so its body goes in under that name. The man's face
 * is passed along with the relieved picture, and the bang stands last in the scene, after the
 * figures it has to cover.
 */
export default lineLevel({
  words,
  scene: [
    kitchen({ horizon: -300, wall: '#fde3e0', cupboards: '#f2a7a0', floor: '#f7efe4' }),
    // So rough that the mouse doesn't push a doorstep along.
    solid('floor', { y: FLOOR - 30, width: 900, height: 60 }, { friction: 4 }),
    solid('table', { x: 300, y: -190, width: 170, height: 30 }, smooth, [
      picture('look', table(230, 250, colours.wood), { x: 20, y: -102 }),
    ]),
    board,
    picture('cheese', cheese, { x: 332, y: -140, width: 80 }),
    frightened,
    mouse,
    bombAnim,
  ],
  watch: { x: -318, y: 262 },
  rules: [
    Level_57,
    {
      stone: mouse.get(RigidBody),
      man: frightened.get(Man),
      bombAnim: bombAnim.get(ClipPlayer),
      stoneSoundContact: scream,
      face: partOf(victim),
      glad: relieved,
    },
  ],
});
