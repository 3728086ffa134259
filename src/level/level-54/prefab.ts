/*
 * Builds a line-drawing level in which a man under three balloons floats up between two houses
 * while a policeman stands beside him. Houses, floor and both figures are solids measured from the
 * same ground and roof heights, and `lineLevel` gathers them into one scene. The rules get the
 * floating man's rigid body as `stone`, the policeman's `Man` component, and the face of each
 * figure together with the frames `proud` and `caught`.
 */
import balloon from 'noto:balloon';
import caught from 'noto:crying-face';
import angry from 'noto:enraged-face';
import proud from 'noto:grinning-face-with-smiling-eyes';
import loot from 'noto:money-bag';
import cheeky from 'noto:winking-face-with-tongue';
import { lineLevel, solid } from '../../component/line-game';
import { Man } from '../../component/protect-men';
import { picture } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { box, circle, colours, drawn, line, meadow, officer, partOf, shade, thief } from '../../look';
import { Level_54 } from './level';
import words from './words';

/**
 * The floor is centred 30 below this and is 60 high, so its top edge lies exactly here.
 */
const GROUND = -430;
const ROOF = 40;

const pane = (x: number, y: number, lit: boolean) =>
  box(x, y, 46, 60, '#fff7e6', 6) +
  box(x + 6, y + 6, 34, 48, lit ? '#ffd97a' : '#5b6b9c', 3) +
  line(`M${x + 23} ${y + 6}V${y + 54}`, '#fff7e6', 4);
/**
 * Drawn from the top down: window rows start at 66, 182 and 298. The middle row lights its right
 * window, the other two their left one.
 */
const house = (name: string, colour: string) =>
  drawn(
    name,
    216,
    500,
    box(8, 24, 200, 476, colour),
    box(180, 24, 28, 476, shade(colour)),
    box(0, 0, 216, 30, shade(shade(colour)), 8),
    ...[0, 1, 2].map((i) => pane(30, 66 + i * 116, i !== 1) + pane(112, 66 + i * 116, i === 1)),
    box(60, 416, 60, 84, shade(shade(colour)), 8),
    circle(108, 460, 5, colours.yellow),
  );
/**
 * Each body is centred at -195 and 470 high, so it spans -430 to 40. The inner walls at -185 and
 * 185 leave a gap of 370 units.
 */
const houses = [
  solid('house0', { x: -285, y: (ROOF + GROUND) / 2, width: 200, height: ROOF - GROUND }, { friction: 0.8 }, [
    picture('look', house('house-left', '#c98a6b'), { width: 208, height: 476 }),
  ]),
  solid('house1', { x: 285, y: (ROOF + GROUND) / 2, width: 200, height: ROOF - GROUND }, { friction: 0.8 }, [
    picture('look', house('house-right', '#7fa3a8'), { width: 208, height: 476 }),
  ]),
];

const rascal = thief(
  'rascal',
  { face: cheeky, arms: ['hang', 'up'], holds: undefined, shadow: false },
  { y: -70, scale: 0.72 },
  [picture('loot', loot, { x: -88, y: -50, width: 92 })],
);
const strings = drawn('strings', 120, 120, line('M84 118L20 20M84 118L62 12M84 118L104 20', '#fff7e6', 4));
/**
 * The negative `gravityScale` makes him rise instead of fall, and `fixedRotation` keeps him
 * upright when he bumps into something. At 150 wide he fits the gap. The balloons at x -44, 0 and
 * 44 get the angles 11, 0 and -11.
 */
const flyer = solid(
  'thief',
  { x: 20, y: GROUND + 190, width: 150, height: 360 },
  { type: 'dynamic', tag: 1, gravityScale: -0.35, fixedRotation: true, density: 0.25, friction: 0.1 },
  [
    picture('strings', strings, { x: 8, y: 70, width: 120 }),
    ...[-44, 0, 44].map((x, i) =>
      picture(`balloon${i}`, balloon, { x, y: 132 + (i === 1 ? 18 : 0), width: 92, angle: -x / 4 }),
    ),
    rascal,
  ],
);

const constable = officer('constable', { face: angry, arms: ['hips', 'up'] }, { scale: 0.72 });
const policeman = solid('man', { x: -122, y: GROUND + 114, width: 70, height: 220 }, {}, [constable], Man);

export default lineLevel({
  words,
  scene: [
    meadow({
      horizon: -390,
      sky: '#ffc7a1',
      grass: '#a58fa6',
      sun: 'none',
      trees: 'none',
      flowers: false,
    }),
    solid('floor', { y: GROUND - 30, width: 900, height: 60 }),
    ...houses,
    policeman,
    flyer,
  ],
  ink: '#7b3f61',
  watch: { x: -318, y: 262 },
  mark: { x: 0, y: 180 },
  rules: [
    Level_54,
    {
      stone: flyer.get(RigidBody),
      man: policeman.get(Man),
      face: partOf(constable),
      glad: proud,
      thiefFace: partOf(rascal),
      caught,
    },
  ],
});
