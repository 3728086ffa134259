/*
 * Builds a level where a man on a skateboard sets off down a slope towards a girl, with a pit
 * between them. Two banks, the mud and the girl are solids, and their tags tell `Level_55` what he
 * has run into. The rules also receive the hearts and the girl's face, which `Level_55` changes
 * when the two meet. The pit edges `LEFT`, `RIGHT` and `PIT` position banks, mud and sign alike,
 * so they move together.
 */
import bouquet from 'noto:bouquet';
import waiting from 'noto:face-with-rolling-eyes';
import heart from 'noto:red-heart';
import board from 'noto:skateboard';
import inLove from 'noto:smiling-face-with-heart-eyes';
import shy from 'noto:smiling-face-with-hearts';
import hopeful from 'noto:smiling-face-with-open-mouth';
import { bang, lineLevel, solid, solidShape } from '../../component/line-game';
import { Man } from '../../component/protect-men';
import { CircleCollider, ClipPlayer, label, node, Particles, picture, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import {
  box,
  boy,
  colours,
  drawn,
  faded,
  girl,
  meadow,
  oval,
  partOf,
  row,
  shade,
  shape,
  sign,
} from '../../look';
import { splash } from '../../sound';
import { Level_55 } from './level';
import words from './words';

/** The edges of the pit, and its floor. */
const [LEFT, RIGHT, PIT] = [-125, 120, -450];
const LAWN = '#7fc98a';
const EARTH = '#b98d6a';

/**
 * Makes one polygon serve as both collision shape and picture. `shadeFrom` is the x in the drawing
 * where the dark spots begin, so it must fall inside this bank: 90 for the left one, 640 for the
 * right one.
 */
const bank = (name: string, points: readonly { x: number; y: number }[], shadeFrom: number) => {
  // Turns level points into drawing points, where y runs down: (-450, -30) becomes (0, 130).
  // `lift` lowers only points above -600, so the surface sinks by 26 or 38 to bare the layer
  // beneath, while the bottom stays at 1100.
  const d = (lift: number) =>
    `M${points.map(({ x, y }) => `${x + 450} ${100 - y + (y > -600 ? lift : 0)}`).join('L')}Z`;
  return solidShape(name, {}, points, { friction: 0.8 }, [
    picture(
      'look',
      drawn(
        name,
        900,
        1100,
        shape(d(0), LAWN),
        shape(d(26), shade(LAWN)),
        shape(d(38), EARTH),
        faded(
          0.3,
          row(6, (i) => oval(shadeFrom + (i % 3) * 90, 470 + i * 60, 20, 9, shade(EARTH))),
        ),
      ),
      { y: 100 - 550 },
    ),
  ]);
};
/**
 * The left bank ends at -212 and the right one begins at -256, so the far side is 44 units lower.
 * The points run round the outline in order, since `d` joins them as they come.
 */
const banks = [
  bank(
    'bank0',
    [
      { x: -450, y: -30 },
      { x: -290, y: -36 },
      { x: -246, y: -110 },
      { x: -205, y: -165 },
      { x: -165, y: -200 },
      { x: LEFT, y: -212 },
      { x: LEFT, y: -1000 },
      { x: -450, y: -1000 },
    ],
    90,
  ),
  bank(
    'bank1',
    [
      { x: RIGHT, y: -256 },
      { x: 450, y: -256 },
      { x: 450, y: -1000 },
      { x: RIGHT, y: -1000 },
    ],
    640,
  ),
];

/**
 * The body's top edge is at `PIT`. Tag 2 is not `Tag.Ground`, so `isHarmful` reports it as
 * harmful. The picture is 6 units wider than the pit, which tucks 3 under each bank, and its
 * slanting top joins the two unequal edges.
 */
const mud = solid(
  'pit',
  { x: (LEFT + RIGHT) / 2, y: PIT - 60, width: RIGHT - LEFT, height: 120 },
  { tag: 2 },
  [
    picture(
      'look',
      drawn(
        'mud',
        250,
        800,
        // From bank to bank.
        shape('M0 0L250 46V800H0Z', '#7d5a48'),
        box(0, 236, 250, 564, shade(EARTH)),
        box(0, 236, 250, 16, '#8a6a4f'),
      ),
      { y: -104, width: RIGHT - LEFT + 6 },
    ),
  ],
);
const friendZone = picture('sign', sign(190, colours.cool), { x: 0, y: PIT + 78, width: 186 }, [
  label('zone', words.zone.zh, { y: 50, size: 27, width: 150, height: 50 }),
]);

const admirer = boy(
  'admirer',
  { face: hopeful, arms: ['out', 'reach'], holds: bouquet, holdsWidth: 70 },
  { y: 72, scale: 0.8 },
);
/**
 * A round collider without friction glides down the slope, and `fixedRotation` keeps board and
 * rider from turning over with it. His speed comes from `Level_55`, once the first line is drawn.
 */
const man = node(
  'man',
  {
    x: -306,
    y: -4,
    width: 76,
    height: 76,
    with: [
      use(Man),
      use(RigidBody, { fixedRotation: true }),
      use(CircleCollider, { radius: 38, friction: 0, density: 0.5, restitution: 0.2 }),
    ],
  },
  [picture('board', board, { y: -20, width: 104 }), admirer],
);

const beloved = girl('beloved', { face: waiting, arms: 'crossed' }, { scale: 0.86 });
/**
 * Tag 1 is `Tag.Love`: touching her wins. Her centre is half her height above the right bank, so
 * she stands on it.
 */
const her = solid('girl', { x: 276, y: -256 + 98, width: 90, height: 196 }, { tag: 1 }, [beloved]);
/**
 * Stays inactive until `meet` switches it on. The positive y gravity draws the hearts upwards.
 */
const hearts = node('hearts', {
  x: 240,
  y: -40,
  active: false,
  with: [
    use(Particles, {
      frame: heart,
      count: 14,
      duration: 1,
      life: [0.8, 1.4],
      speed: [90, 200],
      spread: 120,
      gravity: { x: 0, y: 60 },
      size: [26, 46],
      endSize: 0.8,
      spin: [-40, 40],
    }),
  ],
});

const bombAnim = bang();

export default lineLevel({
  words,
  scene: [
    meadow({ horizon: -60, sky: '#ffd9e2', grass: '#a8d58f', sun: 'none', trees: 'round' }),
    mud,
    friendZone,
    ...banks,
    her,
    man,
    hearts,
    bombAnim,
  ],
  watch: { x: 318, y: 262 },
  mark: { x: 0, y: 90 },
  rules: [
    Level_55,
    {
      stone: man.get(RigidBody),
      man: man.get(Man),
      bombAnim: bombAnim.get(ClipPlayer),
      stoneSoundContact: splash,
      face: partOf(admirer),
      glad: shy,
      hearts,
      herFace: partOf(beloved),
      inLove,
    },
  ],
});
