/*
 * Sets up the lion's den with its gate, the sign, four friends outside and three gifts that are of
 * no use. Gate and sign are separate nodes that Level_184 moves together, and the lion holds both
 * his moods as children. The lists of friends and gifts are handed over by index, so their order
 * decides which role each one plays.
 */
import crown from 'noto:crown';
import steak from 'noto:cut-of-meat';
import elephant from 'noto:elephant';
import giraffe from 'noto:giraffe';
import monkey from 'noto:monkey';
import hearts from 'noto:two-hearts';
import yarn from 'noto:yarn';
import zebra from 'noto:zebra';
import { level } from '../../component/level';
import { label, node, type Picture, picture } from '../../engine';
import { card, colours, drawn, meadow, shadow } from '../../look';
import { love, slideUp } from '../../sound';
import { Level_184 } from './level';
import { den, gate, lion, rail } from './pictures';
import words from './words';

const DOOR = { x: 0, y: 46 };

/**
 * The sad picture must stay first: free() hides child 0 and shows all the others, so whatever is
 * added here appears when the gate is gone.
 */
const m2 = node('lion', { x: 0, y: -6, width: 240, height: 300 }, [
  picture('sad', lion(false), { width: 250 }),
  picture('glad', lion(true), { width: 272, active: false }),
  picture('heart0', hearts, { x: -142, y: 118, width: 84, active: false }),
  picture('heart1', hearts, { x: 142, y: 130, width: 66, active: false }),
]);

const m1 = picture('gate', gate, { ...DOOR, y: DOOR.y + 10 });
/**
 * Sign and gate have to share their x, because open() sends both to the same absolute place; with
 * different ones they would drift apart on the way out.
 */
const m11 = picture('sign', card(226, 66, colours.paper, 16), { x: DOOR.x, y: -92 }, [
  label('words', words.sign.zh, { y: 4, width: 206, height: 56, size: 40, color: colours.red }),
]);
/**
 * It has no picture and only takes touches, so a swipe can also begin beside the gate once that
 * has been pushed aside.
 */
const m6 = node('doorway', { ...DOOR, width: 430, height: 360 });

/**
 * A scaleX of -1 turns only the body round. The shadow's place follows from the width: for the
 * giraffe, 190 * 0.47 puts it about 89 below the middle.
 */
const friend = (name: string, frame: Picture, x: number, y: number, width: number, scaleX = 1) =>
  node(name, { x, y }, [
    picture('shadow', drawn('shadow', 150, 26, shadow(75, 13, 66)), { y: -width * 0.47, width }),
    picture('body', frame, { width, scaleX }),
  ]);
/**
 * The first two hop at once when the lion is free, the other two 0.1 seconds later.
 */
const friends = [
  friend('giraffe', giraffe, -312, -176, 190, -1),
  friend('monkey', monkey, 176, -282, 112),
  friend('zebra', zebra, -196, -274, 140, -1),
  friend('elephant', elephant, 296, -190, 168),
];

const gift = (name: string, frame: Picture, x: number) => picture(name, frame, { x, y: -484, width: 132 });
const decoys = [gift('meat', steak, -220), gift('yarn', yarn, 0), gift('crown', crown, 220)];

/**
 * The rail comes after the gate so that its bar covers the upper part of the wheels.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 70, sky: '#ffe3b0', grass: '#e3bd5c', sun: 'none', trees: 'none' }),
    picture('den', den, { x: DOOR.x, y: DOOR.y }),
    m6,
    m2,
    m1,
    m11,
    picture('rail', rail, { y: DOOR.y + 229, anchorY: 1 }),
    ...friends,
    ...decoys,
  ],
  mark: { x: 0, y: -400 },
  rules: [
    Level_184,
    {
      m1,
      m2,
      m3: decoys[0],
      m4: decoys[1],
      m5: decoys[2],
      m6,
      m7: friends[0],
      m8: friends[1],
      m9: friends[2],
      m10: friends[3],
      m11,
      star: love,
      slide: slideUp,
    },
  ],
  clicks: { onBtnSound: friends },
});
