/*
 * Builds the scene of a cat behind a mouse mask who courts a mouse. The nodes are made as
 * constants first, because the scene and Level_222 have to share the same ones: the scene places
 * them, and the rule drags, hides and moves them.
 */
import bouquet from 'noto:bouquet';
import cat from 'noto:cat-face';
import cheese from 'noto:cheese-wedge';
import mouse from 'noto:mouse';
import mask from 'noto:mouse-face';
import { spoken } from '../../component/detective';
import { level } from '../../component/level';
import { BaseLevel } from '../../component/level-base';
import { node, picture, use } from '../../engine';
import { at, box, circle, colours, drawn, line, oval, says, shade, shadow, shape, street } from '../../look';
import { Level_222 } from './level';
import words from './words';

/**
 * The head, the mask and the dress all hang on this point. The mask sits 16 lower, far inside the
 * distance of 100 within which Level_222 sends it back.
 */
const HEAD = { x: 165, y: 20 };

/** A fine dress, a paw for the flowers, and a tail that no mouse has. */
const dress = drawn(
  'dress',
  330,
  330,
  shadow(150, 316, 120),
  line('M214 250Q318 270 300 150Q290 112 262 126', '#f5a623', 24),
  line('M106 92L54 152', '#f5a623', 26),
  box(112, 0, 76, 34, '#f5a623'),
  shape('M98 20H202L262 304H38Z', colours.pink),
  at(
    0,
    0,
    circle(110, 120, 12, '#ffffff') + circle(180, 170, 12, '#ffffff') + circle(96, 230, 12, '#ffffff'),
  ),
  box(92, 60, 116, 18, shade(colours.pink), 6),
  oval(108, 306, 28, 12, '#f5a623') + oval(192, 306, 28, 12, '#f5a623'),
);

/**
 * Starts mirrored; Level_222 turns scaleX to 1 before he runs off to the left.
 */
const hero = picture('hero', mouse, { x: -235, y: -290, width: 190, scaleX: -1 });
const her = picture('0', cat, { ...HEAD, width: 190 });
/**
 * The order counts: Level_222 takes the first child as the wearer of the mask, measures the mask's
 * distance from it, and offers the others as goods.
 */
const goodsRootNode = node('goods', {}, [
  her,
  picture('1', bouquet, { x: 20, y: -150, width: 130 }),
  picture('2', cheese, { x: -60, y: -330, width: 150 }),
]);
// The tips of two ears look out above it.
const clothingNode = picture('mask', mask, { x: HEAD.x, y: HEAD.y - 16, width: 196 });
const bubble = spoken(
  'bubble',
  words.flirt.zh,
  { x: 60, y: 205 },
  { width: 400, height: 110, size: 36, tail: 'right' },
);
/**
 * Hidden at first, and second in dialogueNode: Level_222 shows it as a remark when he is dropped
 * after being carried off.
 */
const smitten = says(
  'smitten',
  words.smitten.zh,
  { x: -140, y: -125, active: false },
  { width: 290, height: 96, size: 36 },
);

/**
 * Kept in a constant because the scene and BaseLevel both need this node.
 */
const bgNode = street({ road: false });

/**
 * The mask comes after the goods, so it covers the cat's head, and after the bubbles, so it stays
 * on top of them while it is dragged.
 */
export default level({
  words,
  scene: [
    bgNode,
    picture('dress', dress, { x: HEAD.x + 12, y: -210 }),
    hero,
    goodsRootNode,
    bubble,
    smitten,
    clothingNode,
  ],
  mark: { x: -240, y: -290 },
  rules: [Level_222, { hero, dialogueNode: [bubble, smitten], clothingNode, goodsRootNode }],
  with: [use(BaseLevel, { bgNode })],
});
