/*
 * Sets up the mountain scene, with the cloud as the layer to be rubbed away, and works out the win
 * animation from the stairs' own measures. After the win he hops down step by step, vanishes at
 * the hut, and the hut's frame changes to the taken one.
 */
import note from 'noto:musical-notes';
import anxious from 'noto:persevering-face';
import { Daub, wiped } from '../../component/daub';
import { DaubGame } from '../../component/daub-game';
import { level } from '../../component/level';
import { clip, picture, use } from '../../engine';
import { boy, colours } from '../../look';
import { Level_408, STEP_TIME } from './level';
import { CLOUD, cloud, huts, LEDGE, mountain, RISER, STEPS, TREAD } from './mountain';
import words from './words';

/** From his soles to his middle. */
const SIZE = 1.2;
/**
 * 132 * 1.2 = 158.4, which puts his middle at y 138.4 when his soles are on the ledge.
 */
const HALF = 132 * SIZE;
const START = { x: -255, y: LEDGE.y + HALF };
/**
 * The foot of the stairs lies at -20 - 396 = -416, and the hut's middle 160 above it.
 */
const DOOR = { x: 262, y: LEDGE.y - STEPS * RISER + 160 };

const layer = wiped('cloud', cloud, { x: 6, y: -230 }, CLOUD);

/** Where he stands after so many steps. */
const down = (step: number) => ({
  x: LEDGE.x + (step - 0.5) * TREAD,
  y: START.y - step * RISER,
});
const hops = Array.from({ length: STEPS }, (_, index) => index + 1);
/**
 * 6 * 0.2 + 0.3 = 1.5. The hut's shaking and the notes start at a fixed 1.6, so they need a look
 * when the steps or their time change.
 */
const ARRIVES = STEPS * STEP_TIME + 0.3;
/**
 * Halfway through each hop he is 26 above the step he leaves, then drops to the next. The rules
 * time their step sounds by the same STEP_TIME.
 */
const descent = clip('descent', 2, {
  boy: {
    x: Object.fromEntries([
      [0, START.x],
      ...hops.map((hop) => [hop * STEP_TIME, down(hop).x]),
      [ARRIVES, DOOR.x],
    ]),
    y: Object.fromEntries([
      [0, START.y],
      ...hops.flatMap((hop) => [
        [(hop - 0.5) * STEP_TIME, [down(hop - 1).y + 26, 'quadOut']],
        [hop * STEP_TIME, [down(hop).y, 'quadIn']],
      ]),
    ]),
    active: { 0: true, [ARRIVES]: false },
  },
  hut: {
    frame: { 0: huts.open, [ARRIVES]: huts.taken },
    angle: { [ARRIVES]: 0, 1.6: 4, 1.7: -4, 1.8: 3, 1.9: 0 },
  },
  notes: { scale: { 0: 0, 1.6: 0, 1.9: [1, 'backOut'] } },
});

/**
 * The cloud layer comes last, so it covers him and the stairs.
 */
export default level({
  words,
  scene: [
    mountain,
    picture('hut', huts.open, { ...DOOR, width: 220 }),
    picture('notes', note, { x: DOOR.x, y: DOOR.y + 215, width: 90, scale: 0 }),
    boy('boy', { face: anxious, arms: 'hold', shirt: colours.red }, { ...START, scale: SIZE }),
    layer,
  ],
  rules: [Level_408, { bgNode: [mountain] }],
  atTheWin: descent,
  with: [use(DaubGame, { daubs: [layer.get(Daub)] })],
  mark: { x: 20, y: 150 },
});
