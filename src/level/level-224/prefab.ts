/*
 * Builds the scene for the hug and hands its nodes to Level_224, which moves them. Whatever
 * appears later is already here but inactive: the open arms replace the hanging ones once both
 * children are in place, and the hearts come when both arms are round. The children's faces change
 * through clips that the rules play by name, so clip names and node names must match what the
 * rules ask for.
 */
import happy from 'noto:grinning-face-with-smiling-eyes';
import openHand from 'noto:hand-with-fingers-splayed';
import hug from 'noto:people-hugging';
import wishing from 'noto:pleading-face';
import glad from 'noto:smiling-face-with-hearts';
import content from 'noto:smiling-face-with-smiling-eyes';
import bored from 'noto:unamused-face';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { BaseLevel } from '../../component/level-base';
import { clip, Figure, node, picture, use } from '../../engine';
import { boy, circle, drawn, girl, grandpa, line, meadow, partOf, placed, thought } from '../../look';
import { Level_224 } from './level';
import words from './words';

const FLOOR = -210;
/**
 * Measured from the middle and from FLOOR; x is mirrored for the other side, so the shoulders lie
 * at -66 and 66, both at y -198.
 */
const SHOULDER = { x: 66, y: 12 };
const SLEEVE = '#5d9c8a';

const ground = meadow({ horizon: -40 });
const wang = grandpa('wang', { face: wishing, arms: 'back' }, { y: FLOOR, scale: 1.3 });

/** An arm hangs from its shoulder; a finger takes all of it. */
const armPicture = drawn('arm', 70, 170, line('M35 20V120', SLEEVE, 34), circle(35, 138, 19, '#fcd24b'));
/** They are held out with open hands. */
const openArm = drawn(
  'open-arm',
  70,
  190,
  line('M35 20V120', SLEEVE, 34),
  placed(openHand, 35, 146, 74, 180),
);
/**
 * The anchor lies 24 below the top edge (12% of 200), so a change of angle turns the arm about its
 * shoulder. Both pictures have their top at 19 (-66 + 85 and -76 + 95), so the sleeves start at
 * the same point and the swap shows no jump. The open hand's middle falls at 19 - 146 = -127,
 * which fits the LENGTH of 126 in the rules.
 */
const arm = (name: string, side: -1 | 1, isShown: boolean) =>
  node(
    name,
    { x: side * SHOULDER.x, y: FLOOR + SHOULDER.y, width: 120, height: 200, anchorY: 0.88, active: isShown },
    [isShown ? picture('sleeve', armPicture, { y: -66 }) : picture('sleeve', openArm, { y: -76 })],
  );
const leftHand_temp = arm('leftHanging', -1, true);
const rightHand_temp = arm('rightHanging', 1, true);
const leftHand = arm('leftHand', -1, false);
const rightHand = arm('rightHand', 1, false);

/**
 * The names are numbers because the rules turn them into an index for the places and for the
 * "hope" clips.
 */
const first = girl('0', { face: bored, arms: 'crossed' }, { x: -270, y: FLOOR - 96, scale: 0.86 });
const second = boy('1', { face: bored, arms: 'crossed' }, { x: 280, y: FLOOR - 96, scale: 0.86 });
/**
 * Exactly the two children belong in here, as the rules listen to each child of this node. "face1"
 * belongs to child 0 and "face0" to child 1, the other way round than with "hope".
 */
const goodsRootNode = node(
  'children',
  {
    with: [
      use(Figure, {
        clips: [
          clip('idle', 0.1, {}),
          clip('hope0', 0.1, { '0/face': { frame: { 0: wishing } } }),
          clip('hope1', 0.1, { '1/face': { frame: { 0: wishing } } }),
          clip('face1', 0.1, { '0/face': { frame: { 0: glad } } }),
          clip('face0', 0.1, { '1/face': { frame: { 0: happy } } }),
        ],
      }),
    ],
  },
  [first, second],
);
const love = hearts('love', { width: 360 }, { y: -60, active: false });
/** Their places reach from there towards him, so that the two have a way to go. */
const containerRootNode = node('places', {}, [
  node('0', { x: -205, y: FLOOR - 96, width: 60, height: 220, anchorX: -1.4 }),
  node('1', { x: 205, y: FLOOR - 96, width: 60, height: 220, anchorX: 2.4 }),
]);

export default level({
  words,
  scene: [
    ground,
    picture('dream', thought(280, 180), { x: 176, y: 82 }, [picture('hug', hug, { y: 30, width: 124 })]),
    containerRootNode,
    wang,
    leftHand_temp,
    rightHand_temp,
    goodsRootNode,
    leftHand,
    rightHand,
    love,
  ],
  mark: { x: 0, y: -480 },
  rules: [
    Level_224,
    {
      goodsRootNode,
      containerRootNode,
      leftHand,
      rightHand,
      leftHand_temp,
      rightHand_temp,
      faces: goodsRootNode.get(Figure),
      face: partOf(wang),
      content,
      love,
    },
  ],
  with: [use(BaseLevel, { bgNode: ground })],
});
