/*
 * Sets four eggs in coloured cups on a kitchen worktop, with a hen in her nest above. Eggs and
 * cups take their x from the same list, and the cups come later in the scene, so each egg sits
 * behind the front of its cup.
 */
import chicken from 'noto:chicken';
import { breath } from '../../component/breath';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { colours, kitchen, WORKTOP } from '../../look';
import { crack, knocking } from '../../sound';
import { Level_634 } from './level';
import { boiledEgg, crackedEgg, eggCup, nest, rawEgg, shutEgg } from './pictures';
import words from './words';

const HORIZON = -400;
/** Where the cups stand, near the edge of the worktop. */
const TOP = HORIZON + WORKTOP - 8;
const PLACES = [-270, -90, 90, 270];

/**
 * Each name is the egg's index as text. Level_634 turns it back into a number to find the egg's
 * entry in its arrays of four, so a fifth place would need a fifth entry there and a fifth cup
 * colour here.
 */
const egg = node(
  'eggs',
  {},
  PLACES.map((x, index) => picture(`${index}`, shutEgg, { x, y: TOP + 66, anchorY: 0.06 })),
);
const cups = [colours.red, colours.cool, colours.yellow, colours.purple].map((colour, index) =>
  picture('cup', eggCup(colour), { x: PLACES[index], y: TOP, anchorY: 0.06 }),
);

/**
 * The order in eggState counts: Level_634 takes cracked, boiled and raw by position.
 */
export default level({
  words,
  scene: [
    kitchen({ horizon: HORIZON, wall: '#fbe3dc', cupboards: '#e58f7b', floor: '#f3e3c8' }),
    picture('hen', chicken, { x: -256, y: 208, width: 150, with: [breath(2.4)] }),
    picture('nest', nest, { x: -256, y: 138, width: 200 }),
    egg,
    ...cups,
  ],
  mark: { x: 0, y: -400 },
  rules: [
    Level_634,
    { egg, eggState: [crackedEgg, boiledEgg, rawEgg], knockSound: knocking, crackSound: crack },
  ],
});
