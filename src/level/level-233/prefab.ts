/*
 * Draws a firefighter with a leaking hose in front of a burning bin, and defines the water clips
 * that the `Level_233` rules play by name. Spouts, stream, fire and steam are children of one
 * `water` node, whose figure animates them together. Clip tracks find these children by name, so a
 * renamed picture or clip needs the same change wherever it is used.
 */
import anxious from 'noto:anxious-face-with-sweat';
import firePicture from 'noto:fire';
import glad from 'noto:grinning-face-with-smiling-eyes';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import {
  bin,
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  firefighter,
  line,
  oval,
  puff,
  shade,
  shape,
  street,
  tint,
} from '../../look';
import { splash } from '../../sound';
import { Level_233 } from './level';
import words from './words';

const HOSE = '#d9574f';
/**
 * The x of each leak. Spouts and touch areas are both made from this list, so equal indices belong
 * together: `spout0` rises from `leak0` at -60.
 */
const LEAKS = [-60, 150];
/**
 * The height of the hose's flat stretch, where the leaks lie.
 */
const GROUND = -420;

/** From the hydrant along the pavement into her hand. */
const way = 'M275 140C350 150 320 320 262 390S210 520 300 520H560Q640 520 643 420';
/**
 * The centre of these bounds, (432.5, 322.5), is placed at (57.5, -222.5) in the scene. A drawn x
 * therefore loses 375, and a drawn y becomes 100 - y: the stretch at 520 lands on -420, which is
 * `GROUND`.
 */
const hose = drawnRound(
  'hose',
  { left: 195, top: 100, right: 670, bottom: 545 },
  line(way, shade(HOSE), 40),
  line(way, HOSE, 30),
  line('M300 512H560', tint(HOSE, 0.35), 6),
  shape('M262 118L338 112V160L262 154Z', colours.steel),
  box(330, 104, 20, 64, colours.yellow, 6),
);
const hydrant = drawn(
  'hydrant',
  130,
  190,
  box(22, 166, 86, 24, shade(colours.red), 8),
  box(32, 46, 66, 130, colours.red, 10),
  shape('M28 54Q28 8 65 8T102 54Z', colours.red),
  box(22, 48, 86, 16, shade(colours.red), 6),
  circle(65, 104, 24, colours.yellow),
  circle(65, 104, 11, shade(colours.yellow)),
);
const hole = drawn('hole', 70, 40, oval(35, 20, 32, 17, '#4a1c22'), oval(35, 22, 20, 9, '#2a0f14'));
const spoutPicture = drawn(
  'spout',
  150,
  230,
  shape(
    'M62 230Q58 120 10 70Q0 40 30 46Q54 54 66 92Q58 26 75 0Q92 26 84 92Q96 54 120 46Q150 40 140 70Q92 120 88 230Z',
    '#6cc4ec',
  ),
  line('M75 210V60', '#d9f4ff', 8),
);
const streamPicture = drawn(
  'stream',
  310,
  220,
  line('M16 170Q150 -70 292 96', '#6cc4ec', 44),
  line('M24 156Q150 -54 280 88', '#d9f4ff', 9),
);

/**
 * Anchored at the foot, so that a change of `scaleY` makes the water rise or sink while it stays
 * on its leak.
 */
const spouts = LEAKS.map((x, index) =>
  picture(`spout${index}`, spoutPicture, { x, y: GROUND + 6, anchorY: 0 }),
);
/**
 * The anchor lies about 16 from the left and 169 from the top, where the drawn curve begins, so
 * the jet grows out of the nozzle. Scale 0 hides it until clip `d`.
 */
const stream = picture('stream', streamPicture, { x: -35, y: -36, anchorX: 0.05, anchorY: 0.23, scale: 0 });
/**
 * Starts and ends at `size`, so it loops without a jump; for 1.6 it dips to 1.408 and peaks at
 * 1.696.
 */
const wobble = (size: number) => ({ scaleY: { 0: size, 0.2: size * 0.88, 0.4: size * 1.06, 0.6: size } });
/**
 * Ends on the value from which the following loop starts: `goes(1, 1.6)` leads into `wobble(1.6)`.
 */
const goes = (from: number, into: number) => ({ scaleY: { 0: from, 0.25: into } });
const burns = { scaleY: { 0: 1, 0.3: [1.1, 'sineInOut'] as const, 0.6: [1, 'sineInOut'] as const } };
/**
 * In the `b` clips `spout0` is shut and `spout1` shoots up to 1.6; the `c` clips mirror this. In
 * `d` the jet opens within 0.3 seconds, the fire is down at 1.5, and the jet closes from 1.6 to
 * 1.8. Then `e` lets the steam drift up and fade.
 */
const water = node(
  'water',
  {
    with: [
      use(Figure, {
        defaultClip: 'a',
        clips: [
          clip('a', 0.6, { spout0: wobble(1), spout1: wobble(1), fire: burns }, 0),
          clip('b01', 0.25, { spout0: goes(1, 0), spout1: goes(1, 1.6) }),
          clip('b02', 0.6, { spout0: { scaleY: { 0: 0 } }, spout1: wobble(1.6), fire: burns }, 0),
          clip('c01', 0.25, { spout0: goes(1, 1.6), spout1: goes(1, 0) }),
          clip('c02', 0.6, { spout0: wobble(1.6), spout1: { scaleY: { 0: 0 } }, fire: burns }, 0),
          clip('d', 1.8, {
            spout0: { scaleY: { 0: 0 } },
            spout1: { scaleY: { 0: 0 } },
            stream: { scale: { 0: 0, 0.3: [1, 'quadOut'], 1.6: 1, 1.8: 0 } },
            fire: { scaleY: { 0: 1, 0.3: 1, 1.5: [0, 'quadIn'] }, scaleX: { 0: 1, 0.3: 1, 1.5: 0.6 } },
            steam: { opacity: { 0: 0, 0.4: 0, 0.8: 220 }, scale: { 0: 0.3, 1.8: 1.2 } },
          }),
          clip('e', 1.2, { steam: { y: { 0: 190, 1.2: 230 }, opacity: { 0: 200, 1.2: 0 } } }, 0),
        ],
      }),
    ],
  },
  [
    picture('fire', firePicture, { x: 235, y: 60, anchorY: 0.06, width: 210 }),
    picture('steam', puff(), { x: 235, y: 190, width: 200, opacity: 0 }),
    stream,
    ...spouts,
  ],
);
/**
 * The touch area is far larger than the 70 by 40 hole. The centres are 210 apart and the areas 170
 * wide, which leaves a gap of 40 between them.
 */
const leaks = LEAKS.map((x, index) =>
  node(`leak${index}`, { x, y: GROUND, width: 170, height: 150 }, [picture('hole', hole, { y: 0 })]),
);
const woman = firefighter(
  'woman',
  { face: anxious, hair: 'long', hairColour: '#7a4a2e', arms: 'point' },
  { x: -190, y: -40, scale: 1.05 },
);
/**
 * She keeps the anxious face for two seconds before she smiles.
 */
const cheers = clip('cheers', 2.6, { 'woman/face': { frame: { 0: anxious, 2: glad } } });

/**
 * `severalFingers` is needed because the solution holds both leaks at once.
 */
export default level({
  words,
  scene: [
    street({
      horizon: -130,
      storeys: 1,
      sky: '#ffe2c9',
      houses: ['#f2b8a0', '#a9c9e8', '#f3d58a', '#b7d9b0'],
      road: false,
    }),
    picture('bin', bin(colours.steel), { x: 235, y: -20, width: 160 }),
    woman,
    picture('hose', hose, { x: 57.5, y: -222.5 }),
    picture('hydrant', hydrant, { x: 268, y: -300 }),
    ...leaks,
    water,
  ],
  mark: { x: 0, y: -250 },
  severalFingers: true,
  rules: [Level_233, { waterSpine: water.get(Figure), touchNodes: leaks, endSound: splash }],
  atTheWin: cheers,
});
