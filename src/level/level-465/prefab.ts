/*
 * Builds the arm-wrestling match and the clip that turns it round. Each place is an offset from
 * TABLE, ROBOT or BOY, and the forearms are computed from elbow and fist so that they meet the
 * clasped hands. Level_465 moves the lid and the battery itself; a second after the battery is out
 * it plays the collapse, which moves or swaps the rest. All moving parts are in one game node,
 * where its ClipPlayer finds them by name.
 */
import batteryPicture from 'noto:battery';
import glad from 'noto:beaming-face-with-smiling-eyes';
import straining from 'noto:persevering-face';
import trophy from 'noto:trophy';
import { level } from '../../component/level';
import { ClipPlayer, clip, label, type NodeData, node, type PartMotion, picture, use } from '../../engine';
import { boy, colours, hall, pushButton } from '../../look';
import { Level_465 } from './level';
import {
  arm,
  CELL,
  chest,
  fists,
  headOff,
  headOn,
  lid as lidPicture,
  ring,
  scoreboard,
  smoke,
  steelArm,
  steelUpperArm,
  upperArm,
} from './pictures';
import words from './words';

/**
 * The table picture is 356 high with its middle at TABLE - 174, so its upper edge is at -176. The
 * elbows, at -184, rest just below that edge.
 */
const TABLE = -180;
const ROBOT = { x: 206, y: -20 };
const HEAD = { x: ROBOT.x, y: ROBOT.y + 232 };
/**
 * The straining boy and the winner both stand here at the same scale, so the swap doesn't shift
 * him.
 */
const BOY = { x: -214, y: -34 };

// ---- The arms ------------------------------------------------------------------------------------------------

/** Their elbows, and where the fists are: nearly lost, trembling, and won. */
const ELBOWS = [
  { x: -118, y: TABLE - 4 },
  { x: 42, y: TABLE - 4 },
];
/**
 * The match rests at LOSING. The clip begins at TREMBLING, 8 to the right and 4 up, and passes
 * MIDDLE on its way to WON.
 */
const [LOSING, TREMBLING, MIDDLE, WON] = [
  { x: -112, y: -58 },
  { x: -104, y: -54 },
  { x: -38, y: -24 },
  { x: 58, y: -112 },
];

/** How a forearm stands when its fist is at a point. */
function reach(elbow: { x: number; y: number }, fist: { x: number; y: number }) {
  // The way from elbow to fist. For the boy at LOSING it is 6 across and 126 up.
  const [x, y] = [fist.x - elbow.x, fist.y - elbow.y];
  // The arm is drawn upright, so 90 is taken off the direction: 6 and 126 give about -3 degrees.
  // The length is the distance, 126, plus 22 that reach into the fist, so about 148.
  return { angle: (Math.atan2(y, x) * 180) / Math.PI - 90, height: Math.hypot(x, y) + 22 };
}
/**
 * Only the height follows the distance; the width stays at 58. The anchor near the lower end makes
 * the arm turn about its elbow.
 */
const forearm = (name: string, frame: typeof arm, index: number): NodeData =>
  picture(name, frame, { ...ELBOWS[index], ...reach(ELBOWS[index], LOSING), width: 58, anchorY: 0.06 });
/**
 * Uses the key times of the fists in the collapse clip, 0, 0.25 and 0.45. If one side is retimed
 * alone, the arms come away from the hands.
 */
const turn = (index: number): PartMotion => {
  // The boy's arm tips from about -6 over -27 to -68 degrees.
  const [from, over, into] = [TREMBLING, MIDDLE, WON].map((fist) => reach(ELBOWS[index], fist));
  return {
    angle: { 0: from.angle, 0.25: over.angle, 0.45: [into.angle, 'quadIn'] },
    height: { 0: from.height, 0.25: over.height, 0.45: [into.height, 'quadIn'] },
  };
};

// ---- The robot -------------------------------------------------------------------------------------------------

const cell = { x: ROBOT.x + CELL.x, y: ROBOT.y + CELL.y };
/**
 * Stays put while the battery is dragged, so that Level_465 can measure the distance from it.
 */
const batteryPos = node('cell', cell);
const battery = picture('battery', batteryPicture, { ...cell, width: 118 });
/**
 * Shares the battery's middle and comes after it in the game node, so it hides the battery until
 * it slides away.
 */
const lid = picture('lid', lidPicture, cell);
/**
 * The left edge is at 252 and the lid's right edge at 240, so the lid doesn't cover it.
 */
const button = picture('button', pushButton(), { x: ROBOT.x + 88, y: ROBOT.y + 62, width: 84 });

// ---- The match ---------------------------------------------------------------------------------------------------

const digits = (name: string, text: string, active: boolean) =>
  label(name, text, { size: 62, y: 2, color: '#ffcf5a', active, style: { plain: true } });

/**
 * The head is exchanged at once, and the rest turns on 0.45, when the fists reach WON: boy, winner
 * and score change in that instant, and the trophy starts to grow. Move these times together.
 */
const collapse = clip('collapse', 1, {
  arm: turn(0),
  steelArm: turn(1),
  fists: {
    x: { 0: TREMBLING.x, 0.25: MIDDLE.x, 0.45: [WON.x, 'quadIn'] },
    y: { 0: TREMBLING.y, 0.25: MIDDLE.y, 0.45: [WON.y, 'quadIn'] },
  },
  head: {
    frame: { 0: headOff },
    angle: { 0: 0, 0.4: [-24, 'bounceOut'] },
    y: { 0: HEAD.y, 0.4: [HEAD.y - 34, 'bounceOut'] },
  },
  smoke: {
    scale: { 0: 0, 0.5: [1, 'quadOut'] },
    y: { 0: HEAD.y + 60, 1: HEAD.y + 110 },
    opacity: { 0: 230, 0.5: 230, 1: 0 },
  },
  boy: { active: { 0: true, 0.45: false } },
  winner: { active: { 0: false, 0.45: true } },
  trophy: { scale: { 0.45: 0, 0.75: [1, 'backOut'] } },
  'score/before': { active: { 0: true, 0.45: false } },
  'score/after': { active: { 0: false, 0.45: true } },
});

/**
 * Keeps the boy and the winner in the same clothes. `as const` holds 'plain' to its literal type.
 */
const looks = { shirt: colours.go, detail: 'plain' } as const;
/**
 * The order is the layering: smoke behind chest and head, battery under lid, the table over the
 * chest's lower part, and the fists last, over the ends of both forearms.
 */
const game = node('game', { with: [use(ClipPlayer, { clips: [collapse] })] }, [
  picture('score', scoreboard, { x: -40, y: 268 }, [
    digits('before', '0 : 99', true),
    digits('after', '1 : 99', false),
  ]),
  boy('boy', { ...looks, face: straining, arms: ['hang', 'back'] }, { ...BOY, scale: 1.3 }),
  boy('winner', { ...looks, face: glad, arms: ['up', 'back'] }, { ...BOY, scale: 1.3, active: false }),
  picture('trophy', trophy, { x: BOY.x - 86, y: BOY.y + 214, width: 120, scale: 0 }),
  picture('upperArm', upperArm, { x: -148, y: -110 }),
  picture('smoke', smoke, { x: HEAD.x, y: HEAD.y, scale: 0 }),
  picture('chest', chest, ROBOT),
  picture('head', headOn, HEAD),
  batteryPos,
  battery,
  lid,
  button,
  picture('table', ring, { y: TABLE - 174 }),
  picture('steelUpperArm', steelUpperArm, { x: 56, y: -72 }),
  forearm('steelArm', steelArm, 1),
  forearm('arm', arm, 0),
  picture('fists', fists, { ...LOSING, width: 96 }),
]);

export default level({
  words,
  scene: [hall({ horizon: -230, wall: '#ffdf9e', floor: '#d98a5c' }), game],
  mark: { x: 0, y: -420 },
  rules: [Level_465, { game, button, battery, batteryPos, lid }],
});
