/*
 * Builds two tables that slope towards a gap, with a glass on each. Level_202 gives the glasses a
 * push to the middle once the line is drawn; a bridge across the gap lets them meet, and their
 * contact brings the sparkle, the sound and the win. Both glasses are watched for contacts, since
 * either can report the clink.
 */
import cheering from 'noto:partying-face';
import thirsty from 'noto:smiling-face-with-open-mouth';
import sparkle from 'noto:sparkles';
import { ball, lineLevel, solid, solidShape } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { clip, picture, playing } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { box, colours, drawn, glass, man, partOf, restaurant, shade, shape, woman } from '../../look';
import { star as clink } from '../../sound';
import { Level_202 } from './level';
import words from './words';

const GROUND = -430;
/** The height of the table tops in the middle, from where they rise to both sides. */
const TOP = -205;

/**
 * Without friction or rotation the ball slides upright like a glass. The picture, 96 high and
 * raised by 12, has its foot at -36, the bottom of the ball.
 */
const glassOf = (name: string, x: number, drink: string) =>
  ball(
    name,
    { x, y: TOP + 112, width: 72 },
    { type: 'dynamic', tag: 3, friction: 0, fixedRotation: true, density: 0.4, restitution: 0.1 },
    [picture('look', glass(0.65, drink), { y: 12, width: 72, height: 96 })],
  );
/**
 * They need x values of opposite sign, because the level derives the direction of the push from
 * the sign of x.
 */
const glasses = [glassOf('glass0', -262, colours.yellow), glassOf('glass1', 262, colours.pink)];

/** A table whose top slopes to the middle. */
const counter = (name: string, side: 1 | -1) => {
  // Written for the right table; side -1 mirrors x for the left one. The inner ends at 135 and
  // -135 leave a gap of 270, and the notch lies 16 below the slope's lower end.
  const points = [
    // A bridge lies in a notch, so that there is no step.
    { x: 135, y: TOP - 16 },
    { x: 200, y: TOP - 16 },
    { x: 200, y: TOP },
    { x: 400, y: TOP + 88 },
    { x: 400, y: TOP + 44 },
    { x: 200, y: TOP - 46 },
    { x: 135, y: TOP - 46 },
  ].map(({ x, y }) => ({ x: x * side, y }));
  // Turns scene points into drawing points, where y runs down and (400, 200) is the scene's
  // origin: (200, -205) becomes (600, 405).
  const d = points.map(({ x, y }) => `${x + 400} ${200 - y}`).join('L');
  // A leg stands x away from the middle and reaches down to GROUND. Its top ends inside the table
  // top, which is drawn over it.
  const leg = (x: number, top: number) =>
    box(400 + side * x - 15, 200 - top, 30, top - GROUND, shade(colours.wood), 5);
  // Mirroring turns the winding of the outline round, and reversing the left table's points
  // restores it, so both run the same way.
  return solidShape(name, {}, side > 0 ? points : points.reverse(), { friction: 0.6, tag: 9 }, [
    picture(
      'look',
      drawn(name, 800, 640, leg(190, TOP - 20) + leg(330, TOP + 50), shape(`M${d}Z`, colours.wood)),
      {
        y: 200 - 320,
      },
    ),
  ]);
};

const host = woman(
  'host',
  { face: thirsty, arms: 'hold', shirt: colours.purple, skirt: colours.purple },
  { x: -285, y: TOP + 130, scale: 0.72 },
);
/**
 * The cheers clip finds his face by a path that contains this name, so the two must change
 * together.
 */
const guest = man(
  'guest',
  { face: thirsty, arms: 'hold', shirt: colours.green },
  { x: 285, y: TOP + 130, scale: 0.72 },
);

const ring = clip('ring', 0.5, {
  '.': { scale: { 0: 0.3, 0.2: [1.3, 'backOut'], 0.5: 1 }, angle: { 0: -20, 0.5: 10 } },
});
/** He is as happy as she is. */
const cheers = clip('cheers', 0.1, { 'game/element/guest/face': { frame: { 0: cheering } } });
/**
 * Needs no position here: the level moves it to 40 above the midpoint of the glasses before
 * showing it.
 */
const eff = picture('eff', sparkle, {
  width: 130,
  active: false,
  with: [playing(ring)],
});

/**
 * The rules take a single face, the host's; the guest's changes through the clip in atTheWin.
 */
export default lineLevel({
  words,
  scene: [
    restaurant({ horizon: -330, wall: '#cdeadb', lamps: colours.red }),
    host,
    guest,
    counter('table0', -1),
    counter('table1', 1),
    solid('plane', { y: GROUND - 30, width: 900, height: 60 }, { tag: 9 }),
    ...glasses,
    eff,
  ],
  watch: { x: 0, y: 270 },
  mark: { x: 0, y: 60 },
  rules: [
    Level_202,
    {
      friction: 0.8,
      lineBreakObjs: glasses.map((one) => one.get(PhysicsContact)),
      dynamicObjs: glasses.map((one) => one.get(RigidBody)),
      eff,
      cheersSound: clink,
      face: partOf(host),
      glad: cheering,
    },
  ],
  atTheWin: cheers,
});
