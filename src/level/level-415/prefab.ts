/*
 * Sets out the frogs, their tongues, the grasshopper and the line of bells, and hands them to
 * `Level_415` for the rules. The same node objects go into the scene list and into the rules'
 * record, so a change the rules make shows on screen. Both halves mirror about x = 0, and index 0
 * is the left side throughout.
 */
import cricket from 'noto:cricket';
import violin from 'noto:violin';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { Wenzi } from '../../component/wenzi';
import { BoxCollider, node, picture, Sprite, use, Widget } from '../../engine';
import { stretch } from '../../sound';
import { Level_415 } from './level';
import { bell, cord, knot, leaf, MOUTH, missis, mister, pond, tiedReed, tip, tongue } from './pictures';
import words from './words';

/** Where the frogs sit, to each side of the middle, and where the line hangs. */
const [SIDE, SEAT, LINE] = [238, 76, -216];
/** Far enough to meet in the middle, and a little further. */
const REACH = 430;
/**
 * The grasshopper starts here. The leaf, the musician and the violin take their places from this
 * point, so moving it moves them all.
 */
const HOME = { x: 0, y: -492 };

const boy = picture('mister', mister[0], { x: -SIDE, y: SEAT });
const girl = picture('missis', missis[0], { x: SIDE, y: SEAT });

/**
 * With height 0 and the anchor at the top edge, a tongue is invisible at first and grows downwards
 * from the mouth. The negative `bottom` ties tip and catch to the lower end, so they travel with
 * it as the height changes.
 */
const tongueOf = (index: number, x: number) =>
  picture(`tongue${index}`, tongue, { x, y: SEAT + MOUTH, width: 26, height: 0, anchorY: 1 }, [
    picture(`${index}`, tip, {
      width: 40,
      with: [use(Widget, { bottom: -38 }), use(Wenzi), use(BoxCollider, { tag: 0 })],
    }),
    picture('caught', cricket, { width: 110, active: false, with: [use(Widget, { bottom: -60 })] }),
  ]);
const tongues = [tongueOf(0, -SIDE), tongueOf(1, SIDE)];
/**
 * The goals of the tongues, straight below each mouth by `REACH`: with `SEAT` at 76 that is
 * `MOUTH` - 354.
 */
const points = [-SIDE, SIDE].map((x, index) => node(`point${index}`, { x, y: SEAT + MOUTH - REACH }));

/**
 * The collider is smaller than the 160 wide picture, so a touch counts near the body. Its tag 1
 * tells it from the tips, which carry tag 0.
 */
const grasshopper = picture(
  'grasshopper',
  cricket,
  { ...HOME, width: 160, with: [use(BoxCollider, { tag: 1, size: { width: 96, height: 90 } })] },
  [node('head', { y: 20, width: 60, height: 70 })],
);
const redLine = picture('line', cord, { y: LINE });
const knotted = picture('knot', knot, { width: 150, active: false });
/** The grasshopper has got away, and plays for the two. */
const love = node('love', { active: false }, [
  hearts('hearts', { width: 260, rise: 220 }, { y: 20 }),
  picture('musician', cricket, { ...HOME, width: 160 }),
  picture('violin', violin, { x: HOME.x - 52, y: HOME.y + 10, width: 78 }),
]);

/**
 * Kept in a constant because the scene and the rules' `bgNode` need the same node.
 */
const background = pond();

export default level({
  words,
  scene: [
    background,
    boy,
    girl,
    ...points,
    picture('leaf', leaf, { x: HOME.x, y: HOME.y - 52 }),
    ...[-340, 340].map((x) => picture('reed', tiedReed, { x, y: LINE })),
    redLine,
    ...[-290, -145, 0, 145, 290].map((x) => picture('bell', bell, { x, y: LINE - 24 })),
    grasshopper,
    ...tongues,
    knotted,
    love,
  ],
  mark: { x: 230, y: -440 },
  rules: [
    Level_415,
    {
      grasshopperNode: grasshopper,
      redLineNode: redLine,
      tongueNode0: tongues[0],
      tongueNode1: tongues[1],
      pointNode0: points[0],
      pointNode1: points[1],
      intersectingTongueNode: knotted,
      boySprite: boy.get(Sprite),
      girlSprite: girl.get(Sprite),
      boySpriteFrame: mister,
      girlSpriteFrame: missis,
      anxinNode: love,
      bgNode: [background],
      xiuSound: stretch,
    },
  ],
});
