/*
 * Puts the crocodile together as two complete mouths, one open and one shut, of which one is
 * active at a time. The teeth and a hidden, wedged copy of the block belong to the open mouth; the
 * loose block lies outside with the toys. The rules get these nodes and swap them as the game goes
 * on.
 */
import ball from 'noto:soccer-ball';
import teddy from 'noto:teddy-bear';
import { level } from '../../component/level';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import { room } from '../../look';
import { crack } from '../../sound';
import { Level_558 } from './level';
import { bitten, brick, gap, lower, throat, tooth as toothPicture, upper } from './pictures';
import words from './words';

/** The middle of the sheets on which the head is drawn. */
const HEAD = { x: 0, y: -62 };
/**
 * The parts of the head share one sheet size and one position, so they fit together without
 * offsets of their own.
 */
const part = (name: string, frame: Picture, options = {}) => picture(name, frame, { ...HEAD, ...options });

/** They stand in a shallow bow, like the jaw. */
const teeth = [0, 1, 2, 3, 4, 5].map((index) => {
  // The x values run from -230 to 230 in steps of 92, and y rises with the square of x: the outer
  // teeth stand at about -164, the two in the middle at about -189.
  const x = (index - 2.5) * 92;
  return node(`${index}`, { x, y: -190 + (x / 100) ** 2 * 5, width: 90, height: 170 }, [
    picture('tooth', toothPicture),
  ]);
});
const tooth = node('teeth', {}, teeth);

/**
 * The upper jaw drops 200 units in 0.1 seconds, bounces up by 14 and settles at 0.3 exactly where
 * the other parts are.
 */
const snaps = clip('snaps', 0.3, {
  '.': {
    y: { 0: HEAD.y + 200, 0.1: [HEAD.y, 'quadIn'], 0.18: [HEAD.y + 14, 'quadOut'], 0.3: [HEAD.y, 'quadIn'] },
  },
});
/**
 * Upright, unlike the loose block. It is also the target of the drop, so moving it moves the spot
 * that the player has to hit.
 */
const bigBlockPos = picture('wedged', brick, { x: 0, y: -54, active: false });
/**
 * Drawn from back to front: the block stands behind the teeth, and the lower jaw covers their
 * roots, so a pressed tooth sinks out of sight behind it.
 */
const face0 = node('open', {}, [
  part('throat', throat),
  bigBlockPos,
  tooth,
  part('lower', lower),
  part('upper', upper),
]);
const face1 = node('shut', { active: false }, [
  part('gap', gap),
  part('upper', bitten, { with: [use(Figure, { clips: [snaps] })] }),
  part('lower', lower),
]);

/**
 * The brick is drawn 112 by 250 and turned by 90 degrees, so the node that takes the touches has
 * the two sizes swapped.
 */
const bigBlock = node('block', { x: 214, y: -520, width: 250, height: 112 }, [
  picture('brick', brick, { angle: 90 }),
]);
const toys = [
  picture('0', teddy, { x: -262, y: -514, width: 140 }),
  picture('1', ball, { x: -70, y: -524, width: 116 }),
];
/**
 * Goes to the base settings of the level rather than to `Level_558`, which knows nothing of the
 * toys.
 */
const moveResetNode = node('toys', {}, toys);

export default level({
  words,
  scene: [
    room({
      horizon: -120,
      wall: '#ffe39a',
      pattern: 'dots',
      floor: '#d99a72',
      window: 'none',
      rug: '#7fb7e8',
    }),
    face0,
    face1,
    moveResetNode,
    bigBlock,
  ],
  mark: { x: 0, y: -330 },
  base: { moveResetNode },
  rules: [Level_558, { tooth, face0, face1, bigBlock, bigBlockPos, biheSound: crack }],
});
