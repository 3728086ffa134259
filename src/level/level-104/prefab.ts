/*
 * Sets up a meadow where a lump of gum joins the girl to the rival while the boy stands apart. Two
 * girls are prepared, one stuck and one free, and the level swaps them once enough gum is rubbed
 * off. The free girl and the hearts stay inactive until then.
 */
import pleading from 'noto:confounded-face';
import sad from 'noto:crying-face';
import sobbing from 'noto:loudly-crying-face';
import glad from 'noto:smiling-face-with-smiling-eyes';
import smug from 'noto:smirking-face';
import hearts from 'noto:two-hearts';
import { Daub, wiped } from '../../component/daub';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import {
  box,
  boy,
  circle,
  colours,
  drawn,
  girl,
  line,
  meadow,
  oval,
  partOf,
  row,
  shade,
  tint,
} from '../../look';
import { squeak } from '../../sound';
import { Level_104 } from './level';
import words from './words';

const FLOOR = -110;
const SCALE = 1.35;
const GUM = '#62d6a4';

/** It still has the shape of the bubble that it was. */
const gum = drawn(
  'gum',
  190,
  150,
  box(8, 34, 174, 92, shade(GUM), 44) + box(8, 28, 174, 90, GUM, 44),
  row(4, (i) => circle(34 + i * 42, 40 + (i % 2) * 66, 28, GUM)),
  row(3, (i) => line(`M${50 + i * 42} 118v${16 + (i % 2) * 12}`, GUM, 13)),
  oval(60, 52, 22, 10, tint(GUM, 0.6)),
);
/**
 * At scale 1.25 the picture's 190 units become 237.5, which matches the width of 238 that the
 * level uses for stretching the gum. Change both together.
 */
const layer = wiped('gum', gum, { scale: 1.25 });

const boyNode = boy('boy', { face: sad }, { x: -265, y: FLOOR, scale: SCALE });
const opponent = boy(
  'rival',
  { face: smug, hair: 'spiky', shirt: colours.purple, arms: 'hips' },
  { x: 245, y: FLOOR, scale: SCALE },
);
const girlNode0 = girl('stuck', { face: pleading }, { x: 60, y: FLOOR, scale: SCALE });
/**
 * She waits beside the boy, so that the swap puts her where she wants to be.
 */
const girlNode1 = girl(
  'free',
  { face: glad, arms: 'heart' },
  { x: -95, y: FLOOR, scale: SCALE, active: false },
);

/**
 * The beat starts and ends at size 1, so that repeats join without a jump.
 */
const beat = clip(
  'beat',
  0.8,
  { hearts: { scale: { 0: 1, 0.4: [1.25, 'sineInOut'], 0.8: [1, 'sineInOut'] } } },
  0,
);
/**
 * Halfway between the boy at -265 and the free girl at -95.
 */
const heart = node('love', { x: -180, y: 190, active: false, with: [use(Figure, { clips: [beat] })] }, [
  picture('hearts', hearts, { width: 130 }),
]);

/**
 * A node of its own lets the level shift and stretch the gum without touching the layer being
 * rubbed. If the girl is pulled 50 to the left, it moves by -25 and widens to about 1.21.
 */
const stain = node('stain', { x: 150, y: FLOOR - 20 }, [layer]);

export default level({
  words,
  scene: [meadow({ horizon: -60 }), boyNode, opponent, girlNode0, girlNode1, stain, heart],
  rules: [
    Level_104,
    {
      daubCom: layer.get(Daub),
      rubSound: squeak,
      stain,
      girlNode0,
      girlNode1,
      opponentNode: opponent,
      boySprite: partOf(boyNode),
      opponentSprite: partOf(opponent),
      boySmileSpriteFrame: glad,
      opponentCrySpriteFrame: sobbing,
      heartDragonBones: heart.get(Figure),
    },
  ],
  mark: { x: 60, y: -430 },
});
