/*
 * Builds a desert in which a fireball rolls down a dune and leaps over a pond towards a crate of
 * fireworks. Level_203 watches the fireball's contacts and goes by tags: 1 is the crate and loses,
 * 4 is the water and wins, and a drawn line burns away after a moment. Running out of time wins as
 * well.
 */
import cactus from 'noto:cactus';
import duck from 'noto:duck';
import firePicture from 'noto:fire';
import rocket from 'noto:firecracker';
import works from 'noto:fireworks';
import { FloatEffect } from '../../component/float-effect';
import { ball, lineLevel, solid, solidShape } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { clip, node, Particles, picture, playing, prefab, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { at, box, circle, colours, drawn, line, meadow, placed, row, shade, shape, tint } from '../../look';
import { Level_203 } from './level';
import words from './words';

/** The edges of the pond and the height of its water. */
const [LEFT, RIGHT, WATER] = [-100, 110, -350];
const DUNE = '#ecc27a';

/**
 * The same points serve as collider and picture, so the sand looks the way it rolls. Tag 9 is
 * neither crate nor water, so touching a dune decides nothing.
 */
const land = (name: string, points: readonly { x: number; y: number }[]) => {
  // Outline in drawing coordinates, with the surface lowered by lift. Points at or below -600 stay
  // put, so the bottom remains on the drawing's edge: with lift 18, (-100, -146) becomes (350,
  // 314), but (-100, -1000) stays (350, 1150).
  const d = (lift: number) =>
    `M${points.map(({ x, y }) => `${x + 450} ${150 - y + (y > -600 ? lift : 0)}`).join('L')}Z`;
  // Three outlines lie on one another: the light one shows as a crest 18 deep, the middle one down
  // to 120, the dark one below. The drawing's top is at y 150 and half its height is 575, hence
  // the offset.
  return solidShape(name, {}, points, { friction: 0.4, tag: 9 }, [
    picture(
      'look',
      drawn(name, 900, 1150, shape(d(0), tint(DUNE, 0.35)), shape(d(18), DUNE), shape(d(120), shade(DUNE))),
      { y: 150 - 575 },
    ),
  ]);
};
/**
 * The near shore ends at -146 and the far one lies at -262. That drop of 116 gives the fireball
 * room to clear the pond.
 */
const dunes = [
  land('dune0', [
    { x: -450, y: 60 },
    { x: -290, y: 44 },
    { x: -220, y: -60 },
    { x: -160, y: -130 },
    { x: LEFT, y: -146 },
    { x: LEFT, y: -1000 },
    { x: -450, y: -1000 },
  ]),
  land('dune1', [
    { x: RIGHT, y: -262 },
    { x: 450, y: -262 },
    { x: 450, y: -1000 },
    { x: RIGHT, y: -1000 },
  ]),
];
/**
 * The body's top is exactly WATER: centre -450 plus half of 200. It is wide enough to fill the gap
 * between the dunes.
 */
const pond = solid(
  'water',
  { x: (LEFT + RIGHT) / 2, y: WATER - 100, width: RIGHT - LEFT, height: 200 },
  { tag: 4 },
  [
    // Behind the water, which hides its feet.
    picture('duck', duck, { x: 44, y: 104, width: 84, with: [use(FloatEffect)] }),
    picture(
      'look',
      drawn(
        'pond',
        220,
        680,
        box(0, 0, 220, 680, shade(colours.water)),
        box(0, 0, 220, 60, colours.water),
        line('M20 22Q50 12 80 22M120 36Q150 26 190 36', '#ffffff', 6),
      ),
      { y: -240, width: RIGHT - LEFT + 6 },
    ),
  ],
);

/**
 * Rotation is fixed so that the flame stays upright while the ball slides without friction.
 */
const fire = ball(
  'fire',
  { x: -310, y: 96, width: 70 },
  { type: 'dynamic', tag: 2, fixedRotation: true, friction: 0, restitution: 0.25 },
  [
    picture('glow', drawn('heat', 150, 150, circle(75, 75, 74, 'rgba(255,170,60,.22)')), { width: 140 }),
    picture('look', firePicture, { y: 10, width: 100 }),
  ],
);

/**
 * The rockets come first so that the box hides their lower ends.
 */
const cratePicture = drawn(
  'firework-crate',
  150,
  170,
  placed(rocket, 44, 44, 76, -20) + placed(rocket, 80, 34, 80, 4) + placed(rocket, 112, 48, 76, 26),
  box(8, 66, 134, 100, colours.wood, 8),
  box(8, 66, 134, 20, shade(colours.wood), 6) + box(8, 146, 134, 20, shade(colours.wood), 6),
  placed(works, 75, 116, 52),
);
/**
 * Stands on the far shore: the centre is 68, half its height, above -262. Tag 1 must match
 * Tag.Bomb.
 */
const bomb = solid('bomb', { x: 275, y: -262 + 68, width: 120, height: 136 }, { tag: 1 }, [
  picture('look', cratePicture, { y: 8, width: 140 }),
]);
/**
 * Empty nodes that merely mark places around the crate; the level sets off one burst at each.
 */
const boomEff = [
  [200, -60],
  [300, 20],
  [290, -170],
].map(([x, y], i) => node(`boomEff${i}`, { x, y }));

const glare = clip('glare', 0.9, {
  '.': { scale: { 0: 0.2, 0.35: [1.3, 'backOut'], 0.9: 1.5 }, opacity: { 0: 255, 0.5: 255, 0.9: 0 } },
});
/**
 * One ray pointing right from the centre (110, 110), then turned by i times 30 degrees; twelve of
 * them close the circle. It reaches 105 out and so stays inside the drawing of 220.
 */
const spark = (i: number, colour: string) =>
  at(110, 110, line('M34 0H78', colour, 9) + circle(97, 0, 8, colour), 1, i * 30);
const firework = drawn(
  'firework',
  220,
  220,
  row(12, (i) => spark(i, [colours.red, colours.yellow, colours.pink][i % 3])),
  circle(110, 110, 18, colours.white),
);
/**
 * A template, not a part of the scene. The glare clip keeps it opaque for 0.5 seconds and has
 * faded it out by 0.9.
 */
const bombEff1 = prefab(
  picture('glare', firework, {
    width: 210,
    zIndex: 90,
    with: [playing(glare)],
  }),
);

/**
 * The level moves it to the fireball before activating it. Its gravity points up, so the steam
 * rises.
 */
const steam = node('steam', {
  active: false,
  with: [
    use(Particles, {
      count: 24,
      duration: 0.6,
      startColor: '#f4f8fa',
      life: [0.7, 1.2],
      speed: [60, 160],
      spread: 70,
      gravity: { x: 0, y: 80 },
      size: [30, 60],
      endSize: 1.4,
    }),
  ],
});

/**
 * The fireball is passed on three times, for its contacts, among the dynamic bodies and as the
 * body that gets the first push. The line is static, so it hangs where it was drawn until it
 * burns.
 */
export default lineLevel({
  words,
  scene: [
    meadow({ horizon: -60, sky: '#ffe3bf', grass: '#eecb8d', sun: 'left', trees: 'none', flowers: false }),
    pond,
    ...dunes,
    picture('cactus', cactus, { x: 345, y: -210, width: 90 }),
    bomb,
    ...boomEff,
    fire,
    steam,
  ],
  watch: { x: 318, y: 270 },
  mark: { x: 0, y: 120 },
  rules: [
    Level_203,
    {
      bodyType: 'static',
      lineBreakObjs: [fire.get(PhysicsContact)],
      dynamicObjs: [fire.get(RigidBody)],
      fire: fire.get(RigidBody),
      bombEff1,
      boomEff,
      steam,
    },
  ],
});
