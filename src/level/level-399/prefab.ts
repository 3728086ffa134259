/*
 * Builds a snowy slope with a monster at its foot and a penguin on a ledge straight above it, and
 * binds them to Level_399. A round drawing set down at the top rolls along the slope, under the
 * ledge and into the monster; one dropped from above meets the penguin first and loses. Contacts
 * of these two bodies go to the rules, which hide whatever was hit and, for the monster, show the
 * rest in its place.
 */
import crying from 'noto:crying-face';
import fish from 'noto:fish';
import mammoth from 'noto:mammoth';
import penguinPicture from 'noto:penguin';
import shavedIce from 'noto:shaved-ice';
import { drawLineLevel, noDrawing, solid, solidShape, wrongFor } from '../../component/line-game';
import { PhysicsContact } from '../../component/physics-contact';
import { clip, picture, playing } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  fir,
  line,
  mirrored,
  oval,
  shape,
  silhouette,
  snow,
  wrongMark,
} from '../../look';
import { Level_399 } from './level';
import words from './words';

/**
 * Height of the level stretch of the hill. Monster, kerb and remains are placed from it, so they
 * move along when it changes.
 */
const GROUND = -340;
const ICE = '#a9d8ee';

/** The slope, from the scene's middle: down from the left, then level. */
const HILL = [
  { x: -440, y: 60 },
  { x: -330, y: 60 },
  { x: -200, y: -70 },
  { x: -60, y: -215 },
  { x: 70, y: GROUND },
  { x: 440, y: GROUND },
  { x: 440, y: -1000 },
  { x: -440, y: -1000 },
];
/**
 * Turns scene points into picture points: x shifts by 440 and y is flipped from the top at 60.
 * With lift 0, (70, -340) becomes (510, 400). A larger lift moves the outline down, which leaves
 * bands of lighter snow above.
 */
const outline = (lift: number) => `M${HILL.map(({ x, y }) => `${x + 440} ${60 - y + lift}`).join('L')}Z`;
const hillPicture = drawn(
  'hill',
  880,
  1070,
  shape(outline(0), '#ffffff'),
  shape(outline(34), '#e3f2fb'),
  shape(outline(90), '#d3e8f5'),
);
/**
 * The body and the picture share HILL. The picture is 1070 high, so a centre 535 below 60 puts its
 * top edge on the hill's highest points.
 */
const hill = solidShape('hill', {}, HILL, { tag: 9, friction: 0.6 }, [
  picture('look', hillPicture, { y: 60 - 535 }),
]);

const arm =
  line('M60 170Q14 150 20 96', '#f3fbff', 40) + line('M20 96L4 70M20 96L24 62M20 96L42 74', '#8a5a33', 8);
const monsterPicture = drawn(
  'snow-monster',
  270,
  300,
  oval(135, 286, 104, 14, 'rgba(0,0,0,.1)'),
  arm + mirrored(135, arm),
  circle(135, 200, 92, '#dcedf7') + circle(128, 192, 84, '#f7fcff'),
  line('M98 44Q84 22 92 4M172 44Q186 22 178 4', colours.brown, 12),
  circle(135, 96, 66, '#dcedf7') + circle(130, 90, 60, '#ffffff'),
  circle(108, 86, 13, colours.steel) + circle(158, 86, 13, colours.steel),
  circle(112, 82, 4, '#ffffff') + circle(162, 82, 4, '#ffffff'),
  line('M86 58L122 72M180 58L146 72', colours.steel, 10),
  shape('M94 112Q134 100 176 112Q168 146 135 146Q102 146 94 112Z', colours.plum),
  shape('M104 109L112 128L120 107ZM150 107L158 128L166 109Z', '#ffffff'),
  circle(132, 186, 8, colours.steel) + circle(132, 222, 8, colours.steel),
);
/**
 * Moves the look alone, so the body that gets hit keeps its size. With anchorY 0 the stretch of
 * 1.04 goes upward and the feet stay put.
 */
const growl = clip(
  'growl',
  1.6,
  { '.': { scaleY: { 0: 1, 0.8: [1.04, 'sineInOut'], 1.6: [1, 'sineInOut'] } } },
  0,
);
const monster = solid('monster', { x: 240, y: GROUND + 125, width: 170, height: 250 }, { tag: 2 }, [
  picture('look', monsterPicture, {
    y: -118,
    anchorY: 0,
    width: 236,
    with: [playing(growl)],
  }),
]);

const ledgePicture = drawn(
  'ledge',
  270,
  90,
  shape(
    'M8 18Q10 4 40 4H270V62L246 40L226 78L204 40L180 62L160 38L132 70L112 36L86 52L60 34L30 44Q8 36 8 18Z',
    ICE,
  ),
  box(8, 0, 262, 22, '#ffffff', 11),
);
/**
 * The body is a plain bar from y 15 to 45. The icicles hang below it as picture only, and the
 * monster's body ends at -90, which leaves 105 for the snowball to come in.
 */
const ledge = solid('ledge', { x: 250, y: 30, width: 250, height: 30 }, { tag: 9 }, [
  picture('look', ledgePicture, { y: -26 }),
]);
/**
 * Stands exactly on the ledge: 97 less half of 104 is 45, the top of the bar.
 */
const penguin = solid('penguin', { x: 225, y: 97, width: 80, height: 104 }, { tag: 1 }, [
  picture('look', penguinPicture, { width: 112 }),
]);

// Small stuff stays lying before it.
const kerb = solid('kerb', { x: 106, y: GROUND + 9, width: 26, height: 26 }, { tag: 9 }, [
  picture(
    'look',
    drawn(
      'lump',
      46,
      36,
      shape('M2 34L6 14L18 2L34 6L44 34Z', '#7fbfe0'),
      shape('M18 2L34 6L26 18L10 16L6 14Z', '#b9e0f2'),
      shape('M6 14L10 16L26 18L22 34H2Z', '#98cde8'),
    ),
    { y: 3 },
  ),
]);

/** What is left of the monster. */
const rest = picture('rest', shavedIce, { x: 240, y: GROUND + 80, width: 170, active: false });
/** From the ledge down into the ground: what is drawn in the snow would jump out of it. */
const poly = noDrawing('poly', { x: 228, y: -280, width: 286, height: 640 });

export default drawLineLevel({
  words,
  scene: [
    snow({ horizon: -150, sky: '#b9d3f2' }),
    picture('fir', fir(), { x: -335, y: 142, width: 116 }),
    hill,
    picture('mammoth', silhouette(mammoth, '#b4d4e8'), { x: -190, y: -470, width: 210 }),
    picture('fish', silhouette(fish, '#b4d4e8'), { x: 190, y: -490, width: 90, angle: 20 }),
    poly,
    kerb,
    monster,
    ledge,
    penguin,
  ],
  // The snowball ends behind it.
  front: [rest],
  ink: '#4f93d2',
  watch: { x: 318, y: 276 },
  mark: { x: -120, y: 60 },
  rules: [Level_399, { rest }],
  base: { wrongFrams: [wrongMark, wrongFor(crying)] },
  game: {
    lineBreakObjs: [monster.get(PhysicsContact), penguin.get(PhysicsContact)],
    polyNodes: [poly],
  },
});
