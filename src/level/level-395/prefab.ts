/*
 * Lays out a belt with a sleeper at its left end and a hammer hanging from a machine on the right.
 * What is seen and what collides are often separate nodes: the belt has a picture and an unseen
 * solid, and the hammer's solid covers its head but not its shaft. Heights are reckoned from BELT,
 * so surface, rollers, hammer and sleeper stay in step. Level_395 gets the contacts of belt and
 * hammer, the parts that turn and the picture of the sleeper.
 */
import zzz from 'noto:zzz';
import { FloatEffect } from '../../component/float-effect';
import { drawLineLevel, noDrawing, solid } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { picture, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import {
  asleep,
  box,
  builder,
  carton,
  circle,
  colours,
  drawn,
  gear,
  line,
  room,
  row,
  shade,
  shadow,
  tint,
} from '../../look';
import { Level_395 } from './level';
import words from './words';

/** The height of the belt's surface. */
const BELT = -290;
/**
 * Level_395 lets the hammer strike tags 0 and 1, so this one must be neither.
 */
const OTHER = 9;

const roller = drawn(
  'roller',
  56,
  56,
  circle(28, 28, 27, colours.grey),
  line('M28 8V48M8 28H48', shade(colours.grey), 8),
  circle(28, 28, 9, colours.steel),
);
const rollers = Array.from({ length: 9 }, (_, i) =>
  picture(`roller${i}`, roller, { x: -329 + i * 82, y: BELT - 46 }),
);
const beltPicture = drawn(
  'belt',
  750,
  230,
  row(3, (i) => box(90 + i * 270, 60, 30, 160, shade(colours.steel)) + shadow(105 + i * 270, 218, 60)),
  box(0, 0, 750, 88, colours.steel),
  box(0, 0, 750, 18, '#5d6880'),
  row(13, (i) => box(14 + i * 60, 0, 6, 18, colours.steel)),
  box(0, 78, 750, 12, colours.warm),
);
/**
 * Its centre lies half its height below BELT, so the top edge falls exactly on the surface: -340 +
 * 50 = -290.
 */
const belt = solid('itemBelt', { y: BELT - 50, width: 900, height: 100 }, { tag: OTHER, friction: 1 });

const hammerPicture = drawn(
  'hammer',
  190,
  470,
  box(70, 0, 50, 400, colours.grey),
  box(78, 0, 12, 400, tint(colours.grey, 0.5)),
  box(0, 370, 190, 90, shade(colours.red), 16),
  box(0, 370, 190, 76, colours.red, 16),
  box(0, 446, 190, 24, colours.steel, 8),
  line('M24 390H120', tint(colours.red, 0.5), 10),
);
/**
 * Without gravity it hangs still until the tween moves it. Its underside starts 170 above the belt
 * and a stroke of 80 brings it to 90, which is low enough to reach a sleeper 100 high. The picture
 * is raised by 185 so that its lowest 100 units, the head, cover the solid.
 */
const hammer = solid(
  'hammer',
  { x: 210, y: BELT + 220, width: 190, height: 100 },
  { type: 'dynamic', gravityScale: 0, fixedRotation: true, tag: OTHER, density: 1000 },
  [picture('look', hammerPicture, { y: 185 })],
);

/**
 * Tag 1 is what Level_395 takes for the man. The figure has to stay the first child, since
 * children[0] is handed over below to be turned round at the end.
 */
const sleeper = solid(
  'man',
  { x: -244, y: BELT + 50, width: 220, height: 100 },
  { type: 'dynamic', tag: 1, friction: 1, fixedRotation: true },
  [
    builder('sleeper', { face: asleep, shadow: false }, { angle: 90, scale: 0.7 }),
    picture('zzz', zzz, { x: -60, y: 84, width: 64, with: [use(FloatEffect)] }),
  ],
);

const wheels = [
  picture('gear0', gear(12, colours.warm), { x: 152, y: 196, width: 118 }),
  picture('gear1', gear(10, colours.cool), { x: 246, y: 170, width: 100 }),
];
const casing = drawn(
  'casing',
  290,
  200,
  box(0, 8, 290, 192, shade(colours.mint), 24),
  box(0, 0, 290, 190, colours.mint, 24),
  row(4, (i) => circle([22, 268, 22, 268][i], [22, 22, 168, 168][i], 7, shade(colours.mint))),
);

/**
 * No line may be drawn here. The area is a little smaller than the casing, reaching from x 82 to
 * 338 and from y 107 to 263.
 */
const poly = noDrawing('poly', { x: 210, y: 185, width: 256, height: 156 });

export default drawLineLevel({
  words,
  scene: [
    room({ wall: '#cfd9e6', pattern: 'panels', floor: '#8d97a8', window: 'none', horizon: -260 }),
    picture('belt', beltPicture, { y: BELT - 115 }),
    picture('box0', carton(), { x: -150, y: -500, width: 170 }),
    picture('box1', carton(true), { x: 170, y: -520, width: 190 }),
    hammer,
    picture('casing', casing, { x: 210, y: 180 }),
    poly,
    ...wheels,
    ...rollers,
    belt,
    sleeper,
  ],
  watch: { x: -290, y: 250 },
  rules: [
    Level_395,
    {
      itemBelt: belt.get(PhysicsContact),
      hammer: hammer.get(PhysicsContact),
      gears: [...wheels, ...rollers],
      sleeper: sleeper.children[0],
    },
  ],
  lines: { bodyType: 'static' },
  game: { dynamicObjs: [sleeper.get(RigidBody)], polyNodes: [poly] },
});
