import palette from 'noto:artist-palette';
import crying from 'noto:crying-face';
import happy from 'noto:smiling-face-with-smiling-eyes';
import sneaky from 'noto:smirking-face';
import laughing from 'noto:squinting-face-with-tongue';
import mona from 'noto:sunflower';
import { EffectComponent } from '../../component/effect';
import { ball, drawLineLevel, solid, wrongFor } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { clip, type NodeData, picture, playing, prefab, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import {
  box,
  circle,
  colours,
  drawn,
  framedPicture,
  granny,
  hall,
  line,
  placed,
  row,
  shade,
  shape,
  splat,
  thief,
  tint,
} from '../../look';
import { splash } from '../../sound';
import { Level_401 } from './level';
import words from './words';

const FLOOR = -420;
const PAINT = colours.pink;

const blot = clip('blot', 0.3, { '.': { scale: { 0: 0.1, 0.2: [1.1, 'backOut'], 0.3: 1 } } });
/** What the paint leaves behind. */
const paint = (name: string, width: number, colour: string, look: readonly NodeData[] = []) =>
  prefab(picture(name, splat(colour), { width, zIndex: 50, with: [playing(blot)] }, look));
/** Whoever is hit looks out of it. */
const dazed = drawn(
  'dazed',
  96,
  72,
  row(2, (i) => circle(25 + i * 46, 25, 23, colours.white) + circle(29 + i * 38, 29, 10, colours.ink)),
  line('M36 62Q48 52 60 62', '#a3396b', 7),
);

const bombPicture = drawn(
  'paint-bomb',
  72,
  80,
  shape('M28 70L36 58L44 70Z', shade(PAINT)),
  circle(36, 34, 33, PAINT),
  line('M16 30Q20 14 36 12', tint(PAINT, 0.7), 7),
);
const bomb = ball(
  'bomb',
  { x: 205, y: -210, width: 58 },
  { type: 'dynamic', tag: 3, restitution: 0.6, density: 0.5 },
  [picture('look', bombPicture, { y: -4, width: 62 })],
);

const good = solid('good', { x: -312, y: FLOOR + 124, width: 92, height: 240 }, { tag: 1 }, [
  granny(
    'painter',
    { face: happy, holds: palette, arms: ['hang', 'carry'], shirt: colours.mint, skirt: colours.mint },
    { scale: 0.8 },
  ),
]);
const bad = solid('bad', { x: 312, y: FLOOR + 128, width: 92, height: 250 }, { tag: 2 }, [
  thief('thrower', { face: sneaky, arms: ['up', 'hang'] }, { scale: 0.8 }),
]);

const canvas = drawn('canvas', 180, 180, box(0, 0, 180, 180, '#cdeefc'), placed(mona, 90, 96, 140));
const abstract = drawn(
  'abstract',
  240,
  150,
  box(0, 0, 240, 150, '#ffe9b8'),
  circle(70, 80, 44, colours.red),
  box(120, 30, 70, 90, colours.blue),
  shape('M60 130L130 40L180 140Z', colours.yellow),
);

const edge = { tag: 9, friction: 0.6 };
const effects = use(EffectComponent, { effects: [paint('puddle', 230, PAINT)], audios: [splash] });
const studio = picture('frame0', framedPicture(canvas, colours.wood), {
  x: -130,
  y: 60,
  width: 190,
  with: [effects],
});

export default drawLineLevel({
  words,
  scene: [
    hall({ horizon: -330, light: false, wall: '#e9dff5', floor: '#c9a98f' }),
    studio,
    picture('frame1', framedPicture(abstract, colours.warm), { x: 130, y: 50, width: 220 }),
    solid('floor', { y: FLOOR - 30, width: 900, height: 60 }, edge),
    solid('left', { x: -395, y: 200, width: 40, height: 1600 }, edge),
    solid('right', { x: 395, y: 200, width: 40, height: 1600 }, edge),
    good,
    bad,
    bomb,
  ],
  watch: { x: -318, y: 262 },
  mark: { x: 0, y: -160 },
  rules: [Level_401, { effCom: studio.get(EffectComponent), bomb: bomb.get(RigidBody), roles: [good, bad] }],
  lines: { bodyType: 'static' },
  base: { wrongFrams: [wrongFor(crying), wrongFor(laughing)] },
  game: {
    lineBreakObjs: [bomb.get(PhysicsContact)],
    dynamicObjs: [bomb.get(RigidBody)],
    bombEff: paint('blot', 190, tint(PAINT, 0.2), [picture('dazed', dazed)]),
    bombSound: splash,
  },
});
