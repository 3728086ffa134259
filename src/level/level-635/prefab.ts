/*
 * Sets up a row of five ice creams behind a counter, a vendor, and a sun to be dragged over the
 * row. Level_635 finds several parts by their position among the children, so the order inside the
 * sun and inside each ice cream must stay. At the win the vendor's face changes.
 */
import bell from 'noto:bellhop-bell';
import caught from 'noto:grimacing-face';
import whistling from 'noto:kissing-face';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { clip, node, picture, use } from '../../engine';
import { man, meadow, sunRays } from '../../look';
import { Level_635 } from './level';
import { counter, fresh, melted, sunBody, unmoved } from './pictures';
import words from './words';

const COUNTER = -240;
const FLAVOURS = ['#f59bb5', '#9fdcc0', '#fff0c9', '#a5714d', '#c7b2ee'];
/** The one that nobody should lick. */
const PLASTIC = 3;

/**
 * The first x of -140 and the step of 113 match the holes in the counter, where 225 on a 730 wide
 * sheet lies 140 left of the middle; change both together. The picture for after the heat must
 * come first and the fresh one second, since Level_635 fades them by that order.
 */
const iceCream = node(
  'ice-creams',
  {},
  FLAVOURS.map((flavour, index) =>
    node(
      `ice${index}`,
      { x: -140 + index * 113, y: COUNTER + 110, width: 140, height: 250, with: [use(StaysPut)] },
      [
        picture('after', index === PLASTIC ? unmoved(flavour) : melted(flavour), { opacity: 0 }),
        picture('before', fresh(flavour)),
      ],
    ),
  ),
);

const light = picture('light', sunRays(), { active: false, width: 340 });
/**
 * The body must stay the second child, as its overlap with the noon area is what counts. At rest
 * it ends at x -213 and the area begins at -139, so they don't touch before a drag.
 */
const sunRoot = node('sun', { x: -288, y: 232, width: 170, height: 170 }, [
  light,
  picture('body', sunBody, { width: 150 }),
]);
// Over the row, or right on any of them.
const sunPos = node('noon', { x: 20, y: 190, width: 530, height: 470, anchorX: 0.3, anchorY: 0.9 });

const park = meadow({ horizon: -40, sky: '#c6eef0', grass: '#a9d67a', sun: 'none', flowers: false });
const vendor = man(
  'vendor',
  {
    face: whistling,
    hat: 'cap',
    hatColour: '#ff8fa3',
    shirt: '#fffaf0',
    detail: 'apron',
    detailColour: '#ff8fa3',
    arms: 'back',
  },
  { x: 256, y: -78, scaleX: -1.16, scaleY: 1.16 },
);
const exposed = clip('exposed', 0.5, { 'vendor/face': { frame: { 0: whistling, 0.4: caught } } });

/**
 * The counter follows the ice creams and hides the tips of their cones; the sun comes last, so it
 * passes in front of everything when dragged.
 */
export default level({
  words,
  scene: [
    park,
    vendor,
    iceCream,
    picture('counter', counter, { y: COUNTER + 20, anchorY: 1 }),
    picture('bell', bell, { x: -282, y: COUNTER + 44, width: 92, with: [use(StaysPut)] }),
    sunPos,
    sunRoot,
  ],
  mark: { x: -40, y: -420 },
  base: { bgNode: [park], needClickAudioNode: iceCream.children },
  rules: [Level_635, { sunRoot, sunPos, light, iceCream }],
  atTheWin: exposed,
});
