/*
 * Puts the baby behind its cot with a spoon, a rattle and broccoli in front, and wires them to
 * Level743. Holding the rattle changes the zipped face to the laughing one, and the spoon counts
 * only during that time. This takes two fingers at once, hence severalFingers.
 */
import greens from 'noto:broccoli';
import zipped from 'noto:confounded-face';
import laughing from 'noto:grinning-face-with-big-eyes';
import rattlePicture from 'noto:maracas';
import spoonPicture from 'noto:spoon';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  baby,
  bedroom,
  box,
  drawn,
  oval,
  partNode,
  partOf,
  placed,
  row,
  says,
  shade,
  tint,
} from '../../look';
import { giggle } from '../../sound';
import { Level743 } from './level';
import words from './words';

const infant = baby('infant', { face: zipped, arms: 'crossed', shadow: false }, { x: 0, y: -75, scale: 1.9 });
const mouth = partNode(infant);
/**
 * Turns a height inside the infant into one in the scene: times its scale, plus its y, then 10
 * lower. A part at 20 would give -75 + 38 - 10 = -47. The -75 and 1.9 repeat the infant's own
 * values, so change them together.
 */
const target = node('baby', { x: 10, y: -75 + 1.9 * (mouth.values.y ?? 0) - 10, width: 360, height: 380 });

/** The front of a cot. */
const WOOD = '#f3e3c7';
const cot = drawn(
  'cot',
  560,
  250,
  row(9, (i) => box(36 + i * 57, 20, 26, 200, WOOD, 8) + box(54 + i * 57, 20, 8, 200, shade(WOOD), 4)),
  box(0, 0, 560, 38, WOOD, 18),
  box(0, 26, 560, 10, shade(WOOD), 5),
  box(0, 200, 560, 44, WOOD, 14),
  box(0, 232, 560, 12, shade(WOOD), 6),
);
const SYRUP = '#7fb03a';
const medicine = drawn(
  'medicine',
  170,
  170,
  placed(spoonPicture, 85, 85, 160),
  oval(44, 42, 30, 24, SYRUP),
  oval(38, 34, 11, 6, tint(SYRUP, 0.5)),
);

const spoon = picture('spoon', medicine, { x: -240, y: -430, width: 190 });
const rattle = picture('rattle', rattlePicture, { x: 235, y: -430, width: 170 });
const broccoli = picture('broccoli', greens, { x: 0, y: -435, width: 150 });
/**
 * Starts hidden. Level743 hands it to remark when something other than the rattle is refused, and
 * switches it off when the rattle is picked up.
 */
const refusal = says(
  'refusal',
  words.refusal.zh,
  { x: 205, y: 225, active: false },
  { width: 220, height: 100, tail: 'left', size: 46 },
);

/**
 * Level743 reads bagArray by position: 0 is the spoon, 1 the rattle, the last one the target. The
 * face at rest must be the one the infant starts with, or letting go of the rattle would leave it
 * with a different look.
 */
export default level({
  words,
  scene: [
    bedroom({ wall: '#cfe6f5', floor: '#d6b08a', window: false }),
    infant,
    picture('cot', cot, { y: -210 }),
    target,
    broccoli,
    rattle,
    spoon,
    refusal,
  ],
  mark: { x: -205, y: -417 },
  rules: [
    Level743,
    {
      bagArray: [spoon, rattle, broccoli, target],
      face: partOf(infant),
      face1Sp: zipped,
      face2Sp: laughing,
      refusal,
      laugh: giggle,
    },
  ],
  severalFingers: true,
});
