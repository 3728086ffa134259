/*
 * Builds the scene in the rain and hands its nodes to Level_691. Puddle, cloud and tulips can be
 * rubbed out; the couple exists twice, apart and together, and show() swaps one group for the
 * other once the puddle is gone. The cloud stays a mere temptation, since isEnough() looks at the
 * puddle and the flowers.
 */
import longing from 'noto:pleading-face';
import happy from 'noto:smiling-face-with-hearts';
import umbrellaPicture from 'noto:umbrella';
import { level } from '../../component/level';
import { drops, erasable, rain, Tessivo3_Daub } from '../../component/tessivo3';
import { node, picture, Sprite } from '../../engine';
import { boy, colours, girl } from '../../look';
import { Level_691 } from './level';
import { cloud, park, puddle, tulips } from './weather';
import words from './words';

/**
 * The outline is in the picture's own units, 320 by 130 with y running down, and hugs the oval
 * from x 8 to 312. A new puddle drawing needs new points.
 */
const water = erasable('puddle', puddle, { x: 0, y: -320 }, [
  [8, 65],
  [50, 24],
  [160, 8],
  [270, 24],
  [312, 65],
  [270, 106],
  [160, 122],
  [50, 106],
]);
const above = erasable('cloud', cloud, { x: 0, y: 225 });
/**
 * The top of the tulips lies at -480 + 58 = -422 and the bottom of the puddle at -320 - 65 = -385,
 * which leaves 37 units between them for a careful finger.
 */
const flowers = erasable('tulips', tulips, { x: 0, y: -480 });

/**
 * Shared by both girls, so that she wears the same clothes before and after.
 */
const coat = { shirt: colours.yellow, skirt: colours.yellow };
const undone = node('undone', {}, [
  boy('boy', { face: longing, arms: ['hang', 'up'] }, { x: -255, y: -170, scale: 1.25 }),
  picture('umbrella', umbrellaPicture, { x: -160, y: 5, width: 230 }),
  girl('girl', { face: longing, ...coat }, { x: 226, y: -170, scale: 1.25 }),
]);
/**
 * Starts hidden. The two stand at x -95 and 95, where the puddle was, so this group must not show
 * while the puddle is there.
 */
const done = node('done', { active: false }, [
  picture('shelter', umbrellaPicture, { x: 5, y: -5, width: 340 }),
  boy('lad', { face: happy, arms: ['hang', 'up'] }, { x: -95, y: -190, scale: 1.25 }),
  girl('lass', { face: happy, ...coat }, { x: 95, y: -190, scale: 1.25 }),
]);

const inAir = picture('rain', rain[0], { y: -60 });
const onGround = picture('drops', drops[0], { y: -360 });

/**
 * d1 and m1 come from the same node, and so do the other pairs: isEnough() measures the daub while
 * show() and reset() switch the node. The rain sprites start with picture 0 of the lists that are
 * passed along with them.
 */
export default level({
  words,
  scene: [park, water, onGround, undone, done, flowers, inAir, above],
  rules: [
    Level_691,
    {
      d1: water.get(Tessivo3_Daub),
      d2: above.get(Tessivo3_Daub),
      d3: flowers.get(Tessivo3_Daub),
      m1: water,
      m2: above,
      m3: flowers,
      undone,
      done,
      uRainSp: onGround.get(Sprite),
      rainSp: inAir.get(Sprite),
      uRainSfs: drops,
      rainSfs: rain,
    },
  ],
  mark: { x: 270, y: -515 },
});
