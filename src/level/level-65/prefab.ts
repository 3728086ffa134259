/*
 * Puts together a farm scene in which three things pass for something else: a bulb among balloons,
 * a broccoli among trees and a comb in the fence. Pictures are made first, then the touchable
 * spots and the checklist, and at the end all are layered into one scene. Spots and checklist go
 * to the rule class, which is shared with other levels.
 */
import broccoli from 'noto:broccoli';
import cow from 'noto:cow';
import tree from 'noto:deciduous-tree';
import duck from 'noto:duck';
import ewe from 'noto:ewe';
import house from 'noto:house';
import bulb from 'noto:light-bulb';
import rooster from 'noto:rooster';
import tractor from 'noto:tractor';
import { checklist, hidden, Level_65 } from '../../component/hidden-things';
import { level } from '../../component/level';
import { type Picture, picture } from '../../engine';
import { colours, fence, meadow, puddle } from '../../look';
import { airBalloon, comb, FENCE } from './things';
import words from './words';

/**
 * `more` is spread last, so it can add an angle or an anchor and would also win over x, y and
 * width.
 */
const thing = (name: string, frame: Picture, x: number, y: number, width: number, more = {}) =>
  picture(name, frame, { x, y, width, ...more });

/**
 * The bulb hangs at x 164, between the balloons at 60 and 286, and its width of 104 is close to
 * theirs.
 */
const balloons = [
  thing('balloon0', airBalloon(colours.red, colours.paper), -282, 218, 112),
  thing('balloon1', airBalloon(colours.blue, colours.yellow), 286, 240, 96),
  thing('balloon2', airBalloon(colours.warm, colours.orange), 60, 262, 70),
  thing('balloon3', airBalloon(colours.purple, colours.pink), -78, 196, 82),
];

/** The wood, from its far side; the second number is the foot of each tree. */
const TREES = [
  [-330, -20, 150],
  [-232, -34, 130],
  [-130, -16, 140],
  [128, -24, 136],
  [236, -10, 150],
  [338, -30, 140],
] as const;
/**
 * With anchorY 0 the origin is the lower edge, which is what makes y the foot. Around a centred
 * origin the trunks would sink into the ground.
 */
const trees = TREES.map(([x, y, width], index) => thing(`tree${index}`, tree, x, y, width, { anchorY: 0 }));

/**
 * Numbered 0 to 2 in the order of the checklist. The size of a spot is a little more than half the
 * width of its picture: 58 for a bulb of 104.
 */
const spots = [
  hidden(0, { x: 164, y: 200 }, 58, [thing('bulb', bulb, 0, 0, 104)]),
  hidden(1, { x: 16, y: 42 }, 70, [thing('broccoli', broccoli, 0, 0, 132, { angle: 42 })]),
  hidden(2, { x: 104, y: -186 }, 76, [thing('comb', comb, 0, 2, 140)]),
];

/**
 * Keep the order of the spots: bulb 0, broccoli 1, comb 2.
 */
const list = checklist([bulb, broccoli, comb]);

/**
 * Later entries lie over earlier ones, so the bulb comes before the trees and the broccoli after
 * them. The fences reach from -386 to 34 and from 174 on; the comb, 140 wide around 104, fills
 * exactly that gap.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 30, sky: '#ffdccb', grass: '#a9c85f', sun: 'none', trees: 'none' }),
    ...balloons,
    spots[0],
    ...trees,
    spots[1],
    thing('house', house, -262, -110, 190),
    thing('cow', cow, 250, -112, 136),
    thing('fence', fence(420, FENCE), -176, -190, 420),
    thing('fence1', fence(420, FENCE), 384, -190, 420),
    spots[2],
    thing('tractor', tractor, 236, -312, 190),
    thing('ewe0', ewe, -292, -300, 104),
    thing('ewe1', ewe, -176, -338, 112, { scaleX: -1 }),
    thing('pond', puddle(), -20, -398, 190),
    thing('duck', duck, -18, -372, 84),
    thing('rooster', rooster, 84, -300, 80),
    ...list.scene,
  ],
  mark: { x: -110, y: -275 },
  rules: [Level_65, { checkTouchNodeArr: spots, ...list.parts }],
});
