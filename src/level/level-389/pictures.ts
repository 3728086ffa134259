/*
 * Draws the snowman, his faces and his outfits as layers, and the goods that lie about for
 * dragging. Each worn layer has the same frame, so body, outfit and face fit when they are stacked
 * at one place and size. The outfits are known by their position in the list, which the scores,
 * the faces and the places in the scene follow as well.
 */
import hibiscus from 'noto:hibiscus';
import palm from 'noto:palm-tree';
import scarf from 'noto:scarf';
import iceCream from 'noto:soft-ice-cream';
import sunglasses from 'noto:sunglasses';
import shirt from 'noto:t-shirt';
import umbrella from 'noto:umbrella-on-ground';
import {
  box,
  circle,
  colours,
  drawn,
  drawnRound,
  fridge,
  line,
  oval,
  placed,
  shade,
  shape,
} from '../../look';

// Everything that he wears is drawn over the whole of him.
const [WIDTH, HEIGHT] = [360, 480];
/** Room over his head, for what he wears there. */
export const ABOVE = 100;
/**
 * The frame is 360 wide and 580 high, from -100 to 480. The parasol, 230 across round y 26,
 * reaches up to -89, so a smaller ABOVE would soon cut it off.
 */
const worn = (name: string, ...shapes: string[]) =>
  drawnRound(name, { left: 0, top: -ABOVE, right: WIDTH, bottom: HEIGHT }, ...shapes);

const SNOW = '#fbfdff';
/**
 * Each ball is painted twice, first in grey and then in white 6 higher, which leaves a sickle of
 * shade below. He has no face here; that is a layer of its own.
 */
export const snowman = worn(
  'snowman',
  oval(180, 462, 150, 16, 'rgba(0,0,0,.14)'),
  shape('M40 470Q20 440 70 446H290Q344 440 322 470Z', colours.water),
  line('M82 256L20 196M40 214L14 220M278 256L340 196M320 214L346 220', '#8a5a33', 11),
  circle(180, 352, 112, '#d5e4ef'),
  circle(180, 346, 112, SNOW),
  circle(180, 190, 82, '#d5e4ef'),
  circle(180, 184, 82, SNOW),
  circle(180, 320, 9, colours.steel) + circle(180, 362, 9, colours.steel),
);
/**
 * The nose comes after the eyes, so it also lies over the sunglasses.
 */
const features = (eyes: string, mouth: string) =>
  eyes + shape('M178 176L246 196L178 204Z', colours.orange) + mouth;
const openEyes = circle(150, 160, 10, colours.steel) + circle(210, 160, 10, colours.steel);
export const sweating = worn(
  'sweating',
  features(openEyes, line('M150 234Q180 214 210 234', colours.steel, 8)),
  shape('M112 150Q126 172 118 180Q108 186 100 178Q98 168 112 150Z', '#4fb9ef'),
  shape('M258 128Q272 150 264 158Q254 164 246 156Q244 146 258 128Z', '#4fb9ef'),
);
/**
 * Arched lines stand for closed eyes, and the mouth's control point is below its ends, which makes
 * a smile.
 */
export const chilled = worn(
  'chilled',
  features(
    line('M138 164Q150 148 162 164M198 164Q210 148 222 164', colours.steel, 8),
    line('M146 222Q180 252 214 222', colours.steel, 8),
  ),
);
/** Behind sunglasses. */
export const dashing = worn(
  'dashing',
  features(placed(sunglasses, 180, 160, 150), line('M150 234Q180 222 210 234', colours.steel, 8)),
);
/**
 * Draws nothing but keeps the full frame, so it can stand in the outfit's place without shifting
 * anything.
 */
export const bare = worn('bare');

/**
 * The order must match offered below, SCORES and BEST in level.ts, and the faces and PLACES in
 * prefab.ts; the fridge has to stay at 4. The ice cream is turned by 180 degrees to sit on his
 * head as a hat.
 */
export const outfits = [
  worn(
    'beach-shirt',
    placed(shirt, 180, 346, 250),
    placed(hibiscus, 130, 350, 50),
    placed(palm, 226, 346, 56),
  ),
  worn(
    'winter-things',
    placed(scarf, 180, 290, 190),
    shape('M100 150Q104 74 180 70Q256 74 260 150Z', colours.red),
    box(92, 128, 176, 32, shade(colours.red), 16),
    circle(180, 64, 22, colours.white),
  ),
  worn('parasol', placed(umbrella, 184, 26, 230)),
  worn('ice-hat', placed(iceCream, 180, 62, 150, 180)),
  worn('fridge', placed(fridge('#8fd3c9'), 180, 276, 206)),
];
/** The same things as they lie there. */
export const offered = [
  drawn(
    'offered-shirt',
    200,
    180,
    placed(shirt, 100, 90, 180),
    placed(hibiscus, 66, 96, 38),
    placed(palm, 132, 92, 42),
  ),
  scarf,
  umbrella,
  iceCream,
  fridge('#8fd3c9'),
];
