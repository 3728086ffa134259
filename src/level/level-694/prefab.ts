/*
 * Lays out the floe with penguin and bear and hands the parts to Level_694. The halves exist
 * twice: as one resting node, and as two hidden ones that can move apart. When the crack is rubbed
 * out, show() swaps the first for the second and sends each animal off with its own half.
 */
import { level } from '../../component/level';
import { erasable, Tessivo3_Daub } from '../../component/tessivo3';
import { node, picture, Sprite } from '../../engine';
import { arctic, bears, halves, middle, penguins } from './arctic';
import { Level_694 } from './level';
import words from './words';

const FLOE = -330;
/**
 * The halves are 270 wide, so they end at x -20 and 20. The crack, 84 wide, bridges that gap of 40
 * and overlaps each side by 22.
 */
const [LEFT, RIGHT] = [
  { x: -155, y: FLOE },
  { x: 155, y: FLOE },
];

const ice = node('ice', {}, [
  picture('leftHalf', halves.left, LEFT),
  picture('rightHalf', halves.right, RIGHT),
]);
/**
 * In the same spot as its twin in the resting floe, so the swap can't be seen before the drift
 * begins.
 */
const leftIce = picture('leftIce', halves.left, { ...LEFT, active: false });
const rightIce = picture('rightIce', halves.right, { ...RIGHT, active: false });
const brokenIce = erasable('crack', middle, { x: 0, y: FLOE });
const penguin = picture('penguin', penguins.worried, { x: -165, y: -205 });
const bear = picture('bear', bears.hungry, { x: 160, y: -165 });

/**
 * After a drift of 180 the left half reaches to -155 - 135 - 180 = -470 within the floe; times
 * 0.78 that is about -367, still inside the backdrop, which ends at -375. On the stage the crack
 * spans about y -355 to -199, so a cut from -150 to -420 goes right through.
 */
export default level({
  words,
  // Small enough for both to be seen when they have drifted apart.
  scene: [arctic, node('floe', { y: -20, scale: 0.78 }, [ice, leftIce, rightIce, brokenIce, penguin, bear])],
  rules: [
    Level_694,
    {
      iceCom: brokenIce.get(Tessivo3_Daub),
      brokenIce,
      ice,
      leftIce,
      rightIce,
      m1: penguin.get(Sprite),
      m2: bear.get(Sprite),
      sfs1: [penguins.safe],
      sfs2: [bears.sad],
    },
  ],
  mark: { x: 0, y: 130 },
});
