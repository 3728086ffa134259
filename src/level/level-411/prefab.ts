/*
 * Builds the stall, the bird and the sling, and passes the nodes and sounds to the rules. Clips
 * move things within a shot, while the rules' tweens carry the bird sideways, bring new pebbles
 * and swap the two states of the rubber. Several heights and durations here must therefore match
 * numbers in the rules.
 */
import star from 'noto:dizzy';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { hit, whoosh } from '../../sound';
import { Level_411 } from './level';
import {
  boulder,
  dent,
  fork,
  heap,
  pebble,
  rail,
  slack,
  stall,
  target,
  taut,
  tinBird,
  trail,
} from './pictures';
import words from './words';

/** The pouch of the drawn sling, and the height of the bird. */
const [POUCH, BIRD] = [-408, 40];

// ---- The bird ----------------------------------------------------------------------------------------------

/** Off its perch, head over heels, into the grass. */
const fall = clip('fall', 0.9, {
  bird: {
    y: {
      0: 0,
      0.2: [70, 'quadOut'],
      0.62: [-310, 'quadIn'],
      0.74: [-280, 'quadOut'],
      0.86: [-310, 'quadIn'],
    },
    angle: { 0: 0, 0.62: -540 },
  },
  target: { angle: { 0: 0, 0.1: 16, 0.3: -10, 0.5: 6, 0.7: 0 } },
  stars: { active: { 0: false, 0.7: true }, angle: { 0.7: -30, 0.9: 10 } },
});
/**
 * The rules slide this outer node along x, while `fall` moves the children inside it. So a bird
 * hit halfway through its dodge falls from where it is.
 */
const birlNode = node(
  'bird',
  { y: BIRD, width: 170, height: 170, with: [use(ClipPlayer, { clips: [fall] })] },
  [
    picture('target', target, { y: -48 }),
    picture('bird', tinBird),
    picture('stars', star, { y: -176, width: 84, active: false }),
  ],
);

// ---- The sling ---------------------------------------------------------------------------------------------

const shot = clip('shot', 0.4, {
  '.': { y: { 0: POUCH, 0.3: 60 }, scale: { 0: 1, 0.3: 0.5 }, opacity: { 0.3: 255, 0.34: 0 } },
});
/**
 * The clip leaves the pebble transparent and at half size, and the rules restore both before the
 * next shot. They bring it in at about -408, the height of POUCH, so only x has to slide.
 */
const stonesNode = picture('pebble', pebble, { y: POUCH, with: [use(ClipPlayer, { clips: [shot] })] });

/**
 * Its 0.25 s equal FLIGHT in the rules, which time the blow by that constant and not by the end of
 * this clip.
 */
const thrown = clip('thrown', 0.25, { '.': { y: { 0: POUCH, 0.25: BIRD }, angle: { 0: 0, 0.25: 90 } } });
/**
 * This position is read at the start as the boulder's home, to which it glides after a miss.
 */
const largeStonesNode = picture('boulder', boulder, {
  x: -252,
  y: -440,
  with: [use(ClipPlayer, { clips: [thrown] })],
});

/**
 * Shares the boulder's x, since it is the mark beneath it; it disappears once the boulder is
 * moved.
 */
const shadow = picture('dent', dent, { x: -252, y: -512 });
/**
 * Has no picture: it is the area in which the boulder is accepted, and its position is where the
 * boulder settles.
 */
const largeStonesPosNode = node('pouch', { y: POUCH, width: 110, height: 90 });
/**
 * Reaches from x -120 to 120, while the boulder at home, 214 wide, ends at -145, so the two don't
 * overlap.
 */
const touchNode = node('sling', { y: -420, width: 240, height: 340 });
/**
 * The heights of both rubbers keep their upper ends in place when they are swapped: -336 + 110 -
 * 26 is -252 here, and -282 + 60 - 26 is -248 for the slack one.
 */
const rope0 = picture('taut', taut, { y: -336 });
const rope1 = picture('slack', slack, { y: -282, active: false });
/**
 * At 470 high it spans -405 to 65, about the pebble's path from -408 to 60.
 */
const trajectoryNode = picture('trail', trail, { y: -170, active: false });

export default level({
  words,
  scene: [
    stall(),
    picture('rail', rail, { y: -130 }),
    birlNode,
    shadow,
    picture('heap', heap, { x: 254, y: -430 }),
    picture('fork', fork, { y: -420 }),
    rope0,
    rope1,
    trajectoryNode,
    stonesNode,
    largeStonesPosNode,
    largeStonesNode,
    touchNode,
  ],
  mark: { x: 0, y: -480 },
  rules: [
    Level_411,
    {
      birlNode,
      stonesNode,
      touchNode,
      largeStonesNode,
      largeStonesPosNode,
      dent: shadow,
      rope0,
      rope1,
      trajectoryNode,
      xiuSound: whoosh,
      hitSound: hit,
    },
  ],
});
