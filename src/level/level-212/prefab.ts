/*
 * Builds level 212 as two whole scenes, one for the fighter gathering his strength and one for him
 * laughing. They lie in the same place, and at first the old one is active and the new one is not;
 * Level_212 swaps them when he is beaten. Fighter and chick keep their places across the swap, and
 * the ball starts where the power was, so it seems to be one scene that changes.
 */
import steaming from 'noto:face-with-steam-from-nose';
import joy from 'noto:face-with-tears-of-joy';
import chick from 'noto:front-facing-baby-chick';
import titters from 'noto:grinning-squinting-face';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { colours, type Looks, partOf, person, thought } from '../../look';
import { giggle, laugh } from '../../sound';
import { Level_212 } from './level';
import * as art from './pictures';
import words from './words';

/**
 * Shared by both scenes; the laughing one sits 30 lower.
 */
const HIM = { x: 30, y: -215, scale: 1.45 };
const looks: Looks = {
  hair: 'bun',
  hairColour: '#3b2a3a',
  shirt: '#f7f3ea',
  detail: 'belt',
  detailColour: '#37304a',
  trousers: '#e9e2d3',
  shoes: colours.skin,
};
const headband = (y: number) => picture('headband', art.headband, { x: 10, y, width: 160 });

// ---- He gathers his strength ---------------------------------------------------------------------------

const trembles = clip('trembles', 0.2, { him: { x: { 0: -3, 0.1: 3, 0.2: -3 } } }, 0);
/**
 * The clip shakes this figure inside the fighter node, while a tickle turns the node itself, so
 * the two motions don't disturb each other. The level borrows the face through partOf and puts it
 * back after a second.
 */
const him = person('him', { ...looks, face: steaming, arms: 'up' }, {}, [headband(122)]);
/** He is ticklish a little beyond his soles, too. */
const touchNode = node(
  'fighter',
  { ...HIM, width: 230, height: 390, anchorY: 0.57, with: [playing(trembles)] },
  [him],
);

/**
 * Scales the glow inside the power node. The level shrinks the node to 0.6 when he is tickled, and
 * the two scales multiply instead of overwriting each other.
 */
const swells = clip(
  'swells',
  0.9,
  {
    glow: { scale: { 0: 0.9, 0.45: [1.04, 'sineInOut'], 0.9: [0.9, 'sineInOut'] }, angle: { 0: 0, 0.9: 30 } },
  },
  0,
);
/**
 * Close to the centre of the storm's whirl, which is 1000 - 830 = 170 above the middle.
 */
const power = node('power', { x: 30, y: 178, width: 240, height: 240, with: [playing(swells)] }, [
  picture('glow', art.power),
]);

/** Stones rise round him. */
const pebbles = [-190, -120, 170, 235].map((x, index) => {
  // Each stone takes longer than the one before, 1.4, 1.63, 1.86 and 2.09, so they don't rise in
  // step. The last keys must fall on the clip's length. Opacity is 0 at both ends, which hides the
  // jump back down.
  const rises = clip(
    'rises',
    1.4 + index * 0.23,
    {
      stone: {
        y: { 0: 0, [1.4 + index * 0.23]: 260 },
        opacity: { 0: 0, 0.2: 255, 1: 255, [1.4 + index * 0.23]: 0 },
      },
    },
    0,
  );
  return node(`pebbles${index}`, { x, y: -430 + (index % 2) * 40, with: [playing(rises)] }, [
    picture('stone', art.pebble, { width: 34 + index * 5 }),
  ]);
});

const shivers = clip('shivers', 0.24, { chick: { x: { 0: -2, 0.12: 2, 0.24: -2 } } }, 0);
/**
 * The thought bubble shows a laughing face, which is a clue to what beats him.
 */
const rival = node('rival', { x: -262, y: -455, width: 150, height: 150, with: [playing(shivers)] }, [
  picture('shadow', art.shadow, { y: -66, width: 130 }),
  picture('chick', chick, { width: 140 }),
  picture('idea', thought(160, 130, 'left'), { x: 18, y: 150 }, [
    picture('laughing', joy, { y: 22, width: 76 }),
  ]),
]);

/**
 * Has a name of its own because it goes to the rule as well: a touch on it counts as wrong.
 */
const sky = picture('storm', art.storm);
const oldNode = node('old', {}, [sky, ...pebbles, power, touchNode, rival]);

// ---- He can't any more ---------------------------------------------------------------------------------

const laughs = clip(
  'laughs',
  0.3,
  { him: { y: { 0: 0, 0.15: [12, 'sineOut'], 0.3: [0, 'sineIn'] }, angle: { 0: -3, 0.15: 3, 0.3: -3 } } },
  0,
);
const laughing = node('laughing', { ...HIM, y: HIM.y - 30, with: [playing(laughs)] }, [
  person('him', { ...looks, face: joy, arms: 'hold', legs: 'sit' }),
]);

/**
 * Starts at 30, 178, the place of the power, and bounces to rest at -400. The shadow waits unseen
 * at x 215, is fully there when the ball lands at 1, and then rolls along with it to 262.
 */
const falls = clip('falls', 1.6, {
  ball: {
    y: {
      0: 178,
      0.25: [60, 'quadIn'],
      0.6: [150, 'quadOut'],
      1: [-400, 'quadIn'],
      1.25: [-310, 'quadOut'],
      1.5: [-400, 'quadIn'],
    },
    x: { 0: 30, 0.25: 40, 1: 215, 1.6: 262 },
    angle: { 0: 0, 1.6: -300 },
  },
  shadow: { opacity: { 0: 0, 0.7: 0, 1: 255 }, x: { 0: 215, 1: 215, 1.6: 262 } },
});
/**
 * At this width the ball's radius is 88 / 190 * 170, about 79, so at rest it touches the ground
 * near -479, where the shadow lies.
 */
const ball = node('toy', { with: [playing(falls)] }, [
  picture('shadow', art.shadow, { y: -480, width: 130 }),
  picture('ball', art.beachBall, { width: 170 }),
]);

const hops = clip(
  'hops',
  0.5,
  {
    chick: { y: { 0: 0, 0.25: [44, 'quadOut'], 0.5: [0, 'quadIn'] } },
  },
  0,
);
/**
 * Same place as the rival in the old scene.
 */
const winner = node('winner', { x: -262, y: -455, with: [playing(hops)] }, [
  picture('shadow', art.shadow, { y: -66, width: 130 }),
  picture('chick', chick, { width: 140 }),
]);
const newNode = node('new', { active: false }, [picture('calm', art.calm), laughing, winner, ball]);

export default level({
  words,
  scene: [oldNode, newNode],
  prompt: { color: colours.paper },
  mark: { x: 30, y: 190 },
  rules: [
    Level_212,
    {
      touchNode,
      oldNode,
      newNode,
      bgNode: [sky, power, rival],
      power,
      face: partOf(him),
      titters,
      giggleSound: giggle,
      laughSound: laugh,
    },
  ],
});
