/*
 * Builds the bus stop in the rain, with the girl and the boy each present twice: a first figure to
 * drag and a second, inactive one for the ending. `Level_556` moves the first to the place of the
 * second and then swaps them, so those places must match. The ending is laid out from `SPOT` and
 * `STANDS`.
 */
import wet from 'noto:face-with-rolling-eyes';
import heart from 'noto:red-heart';
import dreamy from 'noto:relieved-face';
import smile from 'noto:slightly-smiling-face';
import glad from 'noto:smiling-face-with-heart-eyes';
import shy from 'noto:smiling-face-with-smiling-eyes';
import umbrellaPicture from 'noto:umbrella';
import { level } from '../../component/level';
import { node, Particles, type Picture, picture, use } from '../../engine';
import { boy, colours, girl, puddle, says, street, thought } from '../../look';
import { Level_556 } from './level';
import { busStop as busStopPicture, drop, splashes } from './pictures';
import words from './words';

const SIZE = 1.2;
const STANDS = -310;
/** In the rain, and how far from there he stops. */
const SPOT = { x: 60, y: STANDS };
/**
 * He stops at 60 + 150 = 210. His umbrella, 350 wide and 78 to his left, then covers x -43 to 307,
 * which takes in the girl at 60.
 */
const BESIDE = 150;

const her = (name: string, face: Picture, options = {}) =>
  girl(
    name,
    { face, shirt: '#f28b82', skirt: '#f28b82', arms: 'hang', hair: 'bob' },
    { scale: SIZE, ...options },
  );
/** He holds it over one side more than over the other. */
const him = (name: string, face: Picture, options = {}) =>
  node(name, options, [
    picture('umbrella', umbrellaPicture, { x: -78, y: 156, width: 350 }),
    boy(
      'holder',
      { face, arms: ['carry', 'hang'], shirt: colours.fresh, detailColour: '#d9f5c8' },
      { scale: SIZE },
    ),
  ]);

const busStop = picture('stop', busStopPicture, { x: -226, y: -230 });
/**
 * She starts outside the box of `girl1`, which begins at x 60 - 0.24 * 420 = -40.8; an overlap
 * with that box is what `Level_556` tests.
 */
const girl0 = her('girl', smile, { x: -262, y: STANDS + 20 });
const face0 = her('wet', wet);
const face1 = her('glad', glad, { active: false });
// Beside the boy, or right in front of him: she stands in the rain.
const girl1 = node('rained-on', { ...SPOT, width: 420, height: 320, anchorX: 0.24, active: false }, [
  face0,
  face1,
]);
const water = picture('water', splashes, { x: SPOT.x, y: STANDS + 20, active: false });
/** What he dreams of until he is there. */
const wish = picture('wish', thought(200, 150, 'right'), { x: -202, y: 430 }, [
  picture('together', umbrellaPicture, { x: -26, y: 24, width: 84 }),
  picture('heart', heart, { x: 44, y: 24, width: 54 }),
]);
const boy0 = node('boy', { width: 160, height: 320 }, [him('dreamer', shy), wish]);
/**
 * The boy is a child of this node, so moving the umbrella carries him and his wish along.
 */
const umbrella = node('umbrella', { x: 276, y: STANDS }, [boy0]);
/**
 * An empty marker with the same parent as `umbrella`, so its position serves as the tween's goal
 * unchanged. `boy1` copies its values and appears just where `boy0` arrives.
 */
const umbrella1 = node('beside', { x: SPOT.x + BESIDE, y: STANDS });
const boy1 = him('near', dreamy, { ...umbrella1.values, active: false });

const dry = says(
  'dry',
  words.dry.zh,
  { x: -190, y: 110, active: false },
  { width: 340, height: 100, size: 42 },
);

/**
 * Drops start at y 640 and fall straight down for at least 1000 * 1.1 = 1100, to -460 or lower.
 * The node comes before the bus stop in the scene, so roof and panel hide the rain behind them.
 */
const rain = node('rain', {
  y: 640,
  with: [
    use(Particles, {
      frame: drop,
      count: 130,
      duration: Number.POSITIVE_INFINITY,
      life: [1.1, 1.3],
      speed: [1000, 1150],
      direction: -90,
      spread: 0,
      gravity: { x: 0, y: 0 },
      area: { width: 800, height: 40 },
      size: [34, 52],
      endSize: 1,
      spin: [0, 0],
      endOpacity: 180,
    }),
  ],
});

export default level({
  words,
  scene: [
    street({
      horizon: -190,
      road: false,
      sky: '#a9bccd',
      houses: ['#b9a79a', '#8fa9ad', '#a893a3', '#9a9cbd'],
    }),
    rain,
    busStop,
    picture('puddle', puddle('#8fb9d6'), { x: SPOT.x, y: STANDS - 164, width: 240 }),
    umbrella,
    umbrella1,
    boy1,
    girl0,
    girl1,
    water,
    dry,
  ],
  mark: { x: 240, y: 140 },
  rules: [Level_556, { girl0, girl1, water, umbrella, umbrella1, boy0, boy1, face0, face1, dry }],
});
