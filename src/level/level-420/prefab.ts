/*
 * Sets up the washing level: the dog in a tub on a meadow, his passport as the thing to compare
 * with, and three puppies to come at the end. All the dogs are drawn from the one in dog.ts, clean
 * for the passport photo and messy for the puppies. The Daub components go to DaubGame, and the
 * nodes go to the rules.
 */
import { Daub } from '../../component/daub';
import { BELOW, DaubGame, onlookers, Sparing } from '../../component/daub-game';
import { level } from '../../component/level';
import { node, picture, use } from '../../engine';
import {
  box,
  circle,
  colours,
  drawn,
  line,
  meadow,
  oval,
  placed,
  row,
  scattered,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';
import { sparkle } from '../../sound';
import { dog } from './dog';
import words from './words';

const { clean, messy, daubs, scene, finalNode } = dog;

/**
 * Wraps the dog's scene nodes in one node, so that the rules can take him as roleNode and he can
 * be placed as a whole.
 */
const bather = node('bather', { x: 0, y: -20 }, scene);

/** His papers, with a photo. */
const passport = drawn(
  'passport',
  240,
  170,
  box(0, 8, 240, 162, shade(colours.blue), 14),
  box(0, 0, 240, 162, colours.blue, 14),
  box(14, 14, 212, 134, '#fffdf2', 8),
  box(24, 24, 92, 112, '#bfe6fb', 6),
  placed(clean, 70, 82, 92),
  row(4, (i) => line(`M134 ${42 + i * 22}h${[72, 56, 66, 40][i]}`, '#cfc6b4', 7)),
  oval(196, 126, 9, 7, colours.red),
  row(3, (i) => circle(187 + i * 9, 114 - (i === 1 ? 3 : 0), 3.5, colours.red)),
);
/**
 * Passed on as tipNode. Its photo is the clean picture, own spots included, so it shows which
 * marks have to stay.
 */
const papers = picture('passport', passport, { x: -225, y: -500, angle: 7 });

/**
 * Everything lies in one picture that comes before the bather in the scene, so the dog is in front
 * of the water and the suds, not behind them.
 */
const tub = drawn(
  'tub',
  640,
  250,
  shadow(320, 236, 250),
  shape('M10 70H630L570 226Q320 256 70 226Z', shade(colours.cool)),
  shape('M10 70H630L576 204Q320 234 64 204Z', colours.cool),
  line('M78 120L96 186', tint(colours.cool, 0.5), 12),
  oval(320, 70, 314, 66, tint(colours.cool, 0.35)),
  oval(320, 74, 294, 54, shade(colours.water)),
  oval(320, 82, 284, 45, colours.water),
  // The suds drift together at both ends.
  row(18, (i) => {
    // Even bubbles go left and odd ones right. With scattered between 0 and 1 they lie 150 to 270
    // from the middle, so even the largest, of radius 31, leaves the water clear for 119 on either
    // side of it.
    const [side, x, y] = [i % 2 ? 1 : -1, 150 + scattered(i) * 120, 76 + (scattered(i, 5) - 0.5) * 44];
    // The radius runs through 16, 21, 26 and 31, and one bubble in three is bluish. Bubble 5 has
    // radius 21 and is white; bubble 6 has radius 26 and is bluish.
    return circle(320 + side * x, y, 16 + (i % 4) * 5, i % 3 ? '#ffffff' : '#e6f7fd');
  }),
);

// Word has got around that there is warm water.
const family = [0, 1, 2].map((index) =>
  picture(`puppy${index}`, messy, { x: (index - 1) * 230, y: BELOW, width: 190 - (index % 2) * 30 }),
);
/**
 * The puppies are in the scene only by way of this node. Their number is also told in the winning
 * line.
 */
const stars = onlookers(family, -480, [
  { x: -215, y: 120 },
  { x: 215, y: -60 },
]);

const ground = meadow({ horizon: -60, sky: '#d9f4ef', grass: '#a9d66b', sun: 'none' });

export default level({
  words,
  scene: [ground, picture('tub', tub, { y: -325 }), bather, papers, stars],
  base: { needClickAudioNode: [bather] },
  rules: [
    Sparing,
    { bgNode: [ground], roleNode: bather, tipNode: papers, starNode: stars, starSound: sparkle, finalNode },
  ],
  with: [use(DaubGame, { daubs: daubs.map((each) => each.get(Daub)) })],
  mark: { x: 225, y: 205 },
});
