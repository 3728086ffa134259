/*
 * Builds the scene of level 84: a thirsty camel, a bar and four covered glasses. Level_84 gets the
 * glasses, their clear pictures in the order of their names, the sound of the paper and the
 * camel's Figure, on which it plays the drink clip when the right glass is chosen.
 */
import cactus from 'noto:cactus';
import drop from 'noto:droplet';
import hearts from 'noto:two-hearts';
import camelPicture from 'noto:two-hump-camel';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { groundShadow, meadow, thought } from '../../look';
import { paper as rustle } from '../../sound';
import { Level_84 } from './level';
import { bar, glasses, misted, paper } from './pictures';
import words from './words';

/**
 * The height of the plank. The bar's upper edge comes to TOP + 6 and the foot of a glass to TOP +
 * 1, so the glasses stand on it; moving TOP moves both.
 */
const TOP = -340;

/** From the left: the glasses' names. */
const ORDER = [2, 0, 3, 1];
/**
 * A glass is named from ORDER but placed and papered by index: glass 0 stands second, at -276 +
 * 184 = -92. The paper has to be the first child, because Level_84 lifts children[0].
 */
const goodsRootNode = node(
  'glasses',
  {},
  ORDER.map((name, index) =>
    picture(`${name}`, misted, { x: -276 + index * 184, y: TOP + 118 }, [
      picture('paper', paper(index), { y: 8 }),
    ]),
  ),
);

/**
 * Both tracks end where they begin, so the breath has no jump from its end to its start.
 */
const pant = clip(
  'pant',
  1.4,
  {
    body: { scaleY: { 0: 1, 0.7: [1.025, 'sineInOut'], 1.4: [1, 'sineInOut'] } },
    dream: { scale: { 0: 1, 0.7: [1.06, 'sineInOut'], 1.4: [1, 'sineInOut'] } },
  },
  0,
);
/**
 * The hops start from -130, the height at which the body is placed below; the two must agree. The
 * wished-for drop turns into hearts at once.
 */
const drink = clip('drink', 0.9, {
  body: { y: hops(-130) },
  'dream/wish': { frame: { 0: hearts } },
});
/**
 * The body is anchored at its lower edge, so breathing stretches it upwards and the feet stay on
 * the ground. The clips find the parts by the names given here.
 */
const camel = node('camel', { x: 90, y: 130, with: [use(Figure, { clips: [pant, drink] })] }, [
  picture('shadow', groundShadow(300), { y: -126 }),
  picture('body', camelPicture, { y: -130, anchorY: 0, width: 300 }),
  picture('dream', thought(200, 140, 'right'), { x: -240, y: 92 }, [
    picture('wish', drop, { y: 22, width: 84 }),
  ]),
]);

/**
 * The glasses come after the bar so that they are painted in front of the plank.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 60, sky: '#ffd9a0', grass: '#f0bf72', sun: 'right', trees: 'none', flowers: false }),
    picture('cactus', cactus, { x: 320, y: 60, width: 110 }),
    camel,
    picture('bar', bar, { y: TOP - 109 }),
    goodsRootNode,
  ],
  mark: { x: 0, y: -500 },
  rules: [Level_84, { goodsRootNode, cupSpriteFrame: glasses, rustle, drinker: camel.get(Figure) }],
});
