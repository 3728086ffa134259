/*
 * Builds the scene and the clips that Level_464 switches between. Whatever changes its look exists
 * twice, as boy0 and boy1 or leopard and leopard2, and one of the two waits inactive at its place.
 * Places are worked out from HIM and CAT, so figures and clips move together. Clips find their
 * parts by node name, so a renamed picture needs its clip key renamed too.
 */
import bone from 'noto:bone';
import savoring from 'noto:face-savoring-food';
import leopard from 'noto:leopard';
import meatPicture from 'noto:meat-on-bone';
import pleading from 'noto:pleading-face';
import { level } from '../../component/level';
import { ClipPlayer, clip, label, node, picture, use } from '../../engine';
import { caveman, rock, thought } from '../../look';
import { eat, hit, roar } from '../../sound';
import { Level_464 } from './level';
import { bigLeaf, landscape, peeping, scuffle } from './pictures';
import words from './words';

/**
 * The leaf's target, the bone, the thought and the smoke follow this point. CAUGHT in level.ts is
 * a number of its own and doesn't.
 */
const HIM = { x: -226, y: -70 };
/**
 * The leap starts here and ends at HIM plus 70 and 40, which is -156, -30.
 */
const CAT = { x: 214, y: 40 };

const boy0 = caveman('caveman', { face: pleading, arms: 'reach' }, HIM);
/**
 * He already holds his meat, which is why getCaught hides the loose piece as it shows him.
 */
const boy1 = caveman(
  'fed',
  { face: savoring, arms: ['hang', 'reach'], holds: meatPicture, holdsWidth: 120 },
  { ...HIM, active: false },
);

// The cat crouches, leaps, and is there.
const pounces = clip('pounces', 1.42, {
  leopard: { active: { 0: true, 0.5: false }, scaleY: { 0: 1, 0.45: [0.78, 'quadOut'] } },
  leopard2: {
    active: { 0: false, 0.5: true },
    x: { 0.5: CAT.x, 1.42: [HIM.x + 70, 'sineIn'] },
    y: { 0.5: CAT.y, 0.95: [CAT.y + 150, 'quadOut'], 1.42: [HIM.y + 40, 'quadIn'] },
    angle: { 0.5: -20, 1.42: 24 },
  },
});
// A leaf that chews. The cat has never seen that.
const wonders = clip('-464-2', 1.3, {
  bone: {
    active: { 0: false, 0.7: true },
    x: { 0.7: HIM.x, 1.1: HIM.x + 190 },
    y: { 0.7: HIM.y, 0.88: [HIM.y + 130, 'quadOut'], 1.1: [-250, 'quadIn'] },
    angle: { 0.7: 0, 1.1: 300 },
  },
  wonder: { active: { 0: false, 0.3: true }, scale: { 0.3: 0, 0.5: [1, 'backOut'] } },
  leopard: { angle: { 0: 0, 0.3: [9, 'sineInOut'], 0.7: [-7, 'sineInOut'], 1.1: [7, 'sineInOut'] } },
});
/**
 * Level_464 asks for '-464-2' by name when he dines and gives no name when he is caught, so the
 * names and order of the clips matter. It also looks up leopard2 as a child of this node. The bone
 * belongs here so that the clip can reach it; it starts behind the leaf, which comes later in the
 * scene.
 */
const game = node('game', { with: [use(ClipPlayer, { clips: [pounces, wonders] })] }, [
  picture('rock', rock('#b98d78', 330), { x: CAT.x + 10, y: CAT.y - 130 }),
  picture('leopard', leopard, { ...CAT, width: 250 }),
  picture('leopard2', leopard, { ...CAT, width: 270, active: false }),
  picture(
    'wonder',
    thought(130, 110, 'right'),
    { x: CAT.x - 116, y: CAT.y + 140, width: 110, active: false },
    [label('mark', '?', { y: 14, size: 70, style: { plain: true } })],
  ),
  picture('bone', bone, { ...HIM, width: 90, active: false }),
]);

/**
 * The small meat is only part of his thought; the one that can be dragged is a separate node.
 */
const doubt = picture('doubt', thought(160, 130, 'left'), { x: HIM.x + 130, y: HIM.y + 176, width: 130 }, [
  picture('meat', meatPicture, { y: 24, width: 62 }),
]);

/**
 * The eyes open within 0.15 seconds, stay open until 1, nearly shut at 1.08 and are open again at
 * 1.16.
 */
const blinks = clip('blinks', 2, { '.': { scaleY: { 0: 0, 0.15: 1, 1: 1, 1.08: 0.1, 1.16: 1 } } }, 0);
/**
 * A child of the leaf, so the eyes go where it goes. They stay inactive until hide() shows them
 * and starts the blinking.
 */
const eyes = picture('eyes', peeping, {
  y: 62,
  active: false,
  with: [use(ClipPlayer, { clips: [blinks] })],
});
/**
 * Has no picture. It is where the leaf glides to, and the area that the meat must touch once he is
 * hidden.
 */
const leafPos = node('behind', { x: HIM.x, y: HIM.y, width: 200, height: 300 });
const leaf = picture('leaf', bigLeaf, { x: 70, y: -440 }, [eyes]);
const meat = picture('meat', meatPicture, { x: 268, y: -300, width: 160 });
const smoke = picture('smoke', scuffle, { x: HIM.x + 20, y: HIM.y + 10, active: false });

/**
 * The leaf comes after the caveman so that it covers him, and the meat after the leaf so that it
 * can be seen in front of it.
 */
export default level({
  words,
  scene: [landscape, leafPos, game, boy0, boy1, doubt, leaf, meat, smoke],
  mark: { x: 120, y: -410 },
  rules: [
    Level_464,
    {
      game,
      meat,
      doubt,
      eyes,
      leaf,
      leafPos,
      boy0,
      boy1,
      smoke,
      roarSound: roar,
      scuffleSound: hit,
      eatSound: eat,
    },
  ],
  base: { bgNode: [landscape] },
});
