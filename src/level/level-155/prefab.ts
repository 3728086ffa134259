/*
 * Builds the meadow with cupid, the couple, the dog and his sausage, and wires them to Level_155.
 * A tap on cupid runs shootArrowHandle, which swaps the two strings, sends the arrow to the
 * sausage and then shows the dog's delight step by step. What appears later is in the scene from
 * the start, inactive or at opacity 0. Several nodes share a position and replace or cover one
 * another there, so these have to be moved together.
 */
import dogPicture from 'noto:dog';
import heart from 'noto:heart-with-arrow';
import sausage from 'noto:hot-dog';
import love from 'noto:red-heart';
import angel from 'noto:smiling-face-with-halo';
import sulky from 'noto:unamused-face';
import { level } from '../../component/level';
import { button, node, picture, Sprite } from '../../engine';
import {
  at,
  baby,
  box,
  boy,
  circle,
  colours,
  drawn,
  girl,
  line,
  meadow,
  placed,
  shape,
  table,
} from '../../look';
import { bark, slap } from '../../sound';
import { Level_155 } from './level';
import words from './words';

/**
 * Bow, strings and arrow are placed from here, though they aren't children of cupid. Moving him
 * moves them as well.
 */
const CUPID = { x: -230, y: 175 };
const wing = shape('M0 0Q-70 -60 -110 -10Q-96 20 -70 22Q-84 44 -50 50Q-20 54 0 24Z', '#ffffff');
/**
 * The wing has its root at 0, 0 and points to the left. The second one is flipped, and both roots
 * sit 20 units from the middle of the canvas, which is 150.
 */
const wings = drawn('wings', 300, 130, at(130, 60, wing) + at(170, 60, wing, '-1 1'));
/** With his bow and his arrow. */
const cupid = node('cupid', { ...CUPID, width: 300, height: 230, with: [button()] }, [
  picture('wings', wings, { y: 10, width: 240 }),
  baby('putto', { face: angel, hair: undefined, arms: 'reach', shadow: false }, { scale: 0.9 }),
]);
const bow = drawn('bow', 90, 190, line('M20 10Q100 95 20 180', '#b0713c', 11));
/**
 * Both strings use the bow's canvas and its two ends, 20, 10 and 20, 180. A drawn one only has its
 * middle pulled back to x = 2.
 */
const strings = (name: string, isDrawn: boolean) =>
  drawn(name, 90, 190, line(isDrawn ? 'M20 10L2 95L20 180' : 'M20 10V180', '#ffffff', 4));
const BOW = { x: CUPID.x + 92, y: CUPID.y - 20, angle: -38 };
const bowNode = picture('bow', bow, BOW);
const obliqueLineNode = picture('drawnString', strings('drawn-string', true), BOW);
/**
 * Takes the place of the drawn string at the moment of the shot; the bow itself doesn't change.
 */
const straightLineNode = picture('string', strings('string', false), { ...BOW, active: false });
/**
 * The shot animates the position alone, from -146, 149 to the sausage at 20, -318, so the arrow
 * keeps this angle to the end.
 */
const arrowNode = picture(
  'arrow',
  drawn(
    'arrow',
    150,
    44,
    line('M10 22H120', '#b0713c', 7),
    shape('M112 22Q112 2 126 10Q140 2 142 18Q142 32 126 42Q112 34 112 22Z', colours.red),
    line('M6 10L20 22L6 34', '#ffffff', 5),
  ),
  { x: CUPID.x + 84, y: CUPID.y - 26, angle: -38 },
);

const [FLOOR, SCALE] = [-120, 1.1];
/**
 * Level_155 makes each child of this node a wrong tap. Whatever is added here becomes one, too.
 */
const screenNode = node('couple', {}, [
  boy('him', { face: sulky, arms: 'crossed' }, { x: -30, y: FLOOR, scale: SCALE }),
  girl('her', { face: sulky, arms: 'crossed' }, { x: 230, y: FLOOR, scale: SCALE }),
]);
/**
 * The dog and the face laid over him both use this point and a width of 190, which keeps tongue
 * and eyes where they belong.
 */
const DOG = { x: 190, y: -390 };
const dog = picture('dog', dogPicture, { ...DOG, width: 190 });
const surprisedNode = node('joy', { active: false, zIndex: 3 }, [
  picture('love', heart, { x: DOG.x - 105, y: DOG.y + 130, width: 90 }),
]);
/** What the arrow was really for: it lies on the table all the time. */
const SAUSAGE = { x: 20, y: -318 };
/**
 * Transparent and not inactive: its position is the arrow's goal, and half a second after the hit
 * its opacity goes to 255. The heart sits 62 above the sausage.
 */
const buttNode = node('pierced', { ...SAUSAGE, opacity: 0 }, [picture('heart', love, { y: 62, width: 56 })]);
/** Over his own face: the tongue, and then hearts for eyes. */
const tongue = shape('M47 62H61V72A7 7 0 0 1 47 72Z', '#e94b8c') + line('M54 64V72', '#b8326a', 2);
const licking = drawn('licking', 128, 128, tongue);
/**
 * Repeats the tongue, because this picture replaces the licking one on the same sprite and isn't
 * laid over it.
 */
const smitten = drawn('smitten', 128, 128, tongue, placed(love, 36, 41, 26), placed(love, 65, 39, 26));
const headNode = picture('licking', licking, { ...DOG, width: 190, active: false });
const legNode = node('crumbs', { active: false }, [
  picture(
    'dots',
    drawn(
      'crumbs',
      90,
      30,
      circle(14, 16, 6, '#b0713c') + circle(44, 22, 5, '#d9a066') + circle(72, 12, 7, '#b0713c'),
    ),
    { x: 150, y: -470 },
  ),
]);

/**
 * The keys under `clicks` and `rules` are members of Level_155 and have to be renamed with them.
 * No heartNode1 or heartNode2 is given; they stay null, and onLoad passes over them.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 10, trees: 'round' }),
    screenNode,
    picture('picnic', table(190), { x: 20, y: -420 }),
    picture('bun', drawn('plate', 130, 30, box(0, 8, 130, 20, '#ffffff', 10)), { x: 20, y: -345 }),
    picture('sausage', sausage, { ...SAUSAGE, width: 120 }),
    dog,
    headNode,
    legNode,
    cupid,
    bowNode,
    obliqueLineNode,
    straightLineNode,
    arrowNode,
    buttNode,
    surprisedNode,
  ],
  mark: { x: -190, y: -300 },
  clicks: { shootArrowHandle: cupid },
  rules: [
    Level_155,
    {
      screenNode,
      arrowNode,
      obliqueLineNode,
      straightLineNode,
      buttNode,
      headNode,
      legNode,
      head: headNode.get(Sprite),
      snickerSpriteFrame: smitten,
      surprisedNode,
      hitSound: slap,
      dogSound: bark,
    },
  ],
});
