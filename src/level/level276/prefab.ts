/*
 * Sets six sheep on a meadow, one of them a wolf in disguise, with four things to drag in front of
 * them. The wolf is a stack of pictures on one node: open mouth, shut face, drool and the unmasked
 * wolf. Level276 shows and hides these layers as the meat comes near, and tests the meat against
 * an invisible box for the mouth.
 */
import meat from 'noto:cut-of-meat';
import ewe from 'noto:ewe';
import clover from 'noto:four-leaf-clover';
import herb from 'noto:herb';
import wolfFace from 'noto:wolf';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import {
  circle,
  colours,
  drawn,
  drawnRound,
  line,
  meadow,
  placed,
  rock as rockPicture,
  shape,
} from '../../look';
import { Level276 } from './level';
import words from './words';

const SIZE = 200;

/** A tail like that doesn't grow on sheep. */
const tail =
  shape('M110 62Q140 52 146 78Q144 104 118 108Q128 92 108 84Z', '#8d8d8d') +
  shape('M134 84Q142 96 118 108Q126 98 122 92Z', '#efefef');
/** All that tells it from the others is that its mouth waters. */
const disguised = (name: string, ...more: string[]) =>
  drawn(name, 150, 128, placed(ewe, 64, 64, 128), ...more);
/**
 * As wide as `hungry`, so that it covers the open mouth until the level hides it.
 */
const shut = disguised('sheep');
const hungry = disguised(
  'hungry',
  shape('M18 60Q32 52 48 60Q50 84 32 86Q16 84 18 60Z', '#5a2330'),
  shape('M20 61L25 72L30 60ZM36 60L41 72L46 61Z', '#ffffff'),
);
const unmasked = drawnRound(
  'wolf',
  { left: -14, top: 0, right: 164, bottom: 128 },
  tail,
  placed(ewe, 64, 64, 128),
  placed(wolfFace, 34, 54, 92),
);
const water = drawn(
  'water',
  30,
  44,
  shape('M15 0Q28 24 24 34Q15 46 6 34Q2 24 15 0Z', colours.cool),
  circle(11, 30, 3, '#ffffff'),
  line('M15 6V10', '#ffffff', 2),
);

const places = [
  [-240, 165],
  [0, 205],
  [240, 165],
  [-235, -65],
  [5, -25],
  [240, -70],
] as const;
/** Which of them is none. */
const WOLF = 3;

// The pictures of the wolf are a little wider, as its tail looks out.
const fullWidth = (SIZE * 150) / 128;
/**
 * The sheep fills the left 128 of a picture 150 wide, so its middle is at 64 and not at 75. Those
 * 11 units, at 200 / 128, make the 17.19 that this shift comes to. Without it the disguised sheep
 * would stand left of its place and give itself away.
 */
const aside = (fullWidth - SIZE) / 2;
const targetSheep = picture('closed', shut, { x: aside, width: fullWidth });
const waterSheep = picture('drool', water, { x: -48, y: -22, width: 20 });
/**
 * Its frame runs from -14 to 164, so the middle is again 75 and the same shift fits. 178 units at
 * the same scale keep the sheep's body as big as before.
 */
const wolf = picture('wolf', unmasked, { x: aside, width: (SIZE * 178) / 128 });
/** It snaps at whatever meat comes near it. */
const targetNode1 = node('mouth', { x: -10, width: 160, height: 150 });

/**
 * The number in the name is the index in `places`. Even ones are mirrored and odd ones are not, so
 * the wolf at 3 faces the same way as 1 and 5.
 */
const flock = places.map(([x, y], index) =>
  index === WOLF
    ? node(`sheep${index}`, { x, y, width: SIZE, height: SIZE }, [
        picture('open', hungry, { x: aside, width: fullWidth }),
        targetSheep,
        waterSheep,
        wolf,
        targetNode1,
      ])
    : picture(`sheep${index}`, ewe, { x, y, width: SIZE, scaleX: index % 2 ? 1 : -1 }),
);
/**
 * Level276 makes every child of this node answer a tap with a wrong mark, so nothing but the flock
 * belongs in it.
 */
const sheepRoot = node('flock', {}, flock);

const grass1 = picture('grass1', herb, { x: -270, y: -430, width: 130 });
const rock = picture('rock', rockPicture(), { x: -95, y: -440 });
const pork = picture('pork', meat, { x: 95, y: -430, width: 140 });
const grass2 = picture('grass2', clover, { x: 270, y: -430, width: 130 });

export default level({
  words,
  scene: [meadow({ horizon: 130 }), sheepRoot, grass1, rock, pork, grass2],
  rules: [Level276, { sheepRoot, targetNode1, targetSheep, waterSheep, wolf, grass1, grass2, rock, pork }],
  mark: { x: 40, y: -250 },
});
