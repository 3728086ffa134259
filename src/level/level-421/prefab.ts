/*
 * Sets up the level in which a clown's make-up is wiped off before a mirror. The pieces from
 * clown.ts lie inside the mirror's frame, the baby photo serves as the tip, and three children
 * wearing the family nose and curls are the onlookers. DaubGame gets the Daub components, and the
 * rules get the nodes. At the win a clip fades the lipstick out.
 */
import delighted from 'noto:grinning-face-with-smiling-eyes';
import lipstick from 'noto:lipstick';
import { Daub } from '../../component/daub';
import { BELOW, DaubGame, onlookers, Sparing } from '../../component/daub-game';
import { level } from '../../component/level';
import { clip, node, picture, use } from '../../engine';
import { box, boy, baby as child, colours, drawn, girl, paper, tint } from '../../look';
import { sparkle } from '../../sound';
import { baby, clown, familyCurls, familyNose, mirrorWithLamps } from './clown';
import words from './words';

const { clean, daubs, scene, finalNode } = clown;
/**
 * The factor repeats the scale given to retouched in clown.ts. Change both together, or the mirror
 * no longer fits the clown.
 */
const SIZE = { width: clean.width * 1.6, height: clean.height * 1.6 };

/**
 * The frame comes first so that the clown's own nodes lie over its middle.
 */
const mirror = node('mirror', { y: -10 }, [
  picture('frame', mirrorWithLamps(SIZE.width, SIZE.height)),
  ...scene,
]);
/**
 * Here baby is the photo from clown.ts; the figure of the same name from look is imported as
 * child, to keep the two apart.
 */
const photo = picture('photo', baby, { x: -255, y: -330, angle: -8 });

const COUNTER = '#9c6f8e';
/**
 * Placed with anchorY 1, so its top edge stays at y -440 and the height of 700 runs downwards from
 * there.
 */
const counter = drawn(
  'counter',
  750,
  700,
  box(0, 0, 750, 700, COUNTER),
  box(0, 0, 750, 130, tint(COUNTER, 0.25)),
  box(0, 0, 750, 9, tint(COUNTER, 0.5)),
);

/** Worn over their own hair; the baby has next to none. */
const features = (curls: number) => [
  picture('curls', familyCurls, { y: curls, width: 110 }),
  picture('nose', familyNose, { y: 44, width: 34 }),
];
// Somebody has been waiting at the stage door.
const children = [
  girl('girl', { face: delighted, arms: 'up' }, { x: -190, y: BELOW, scale: 1.3 }, features(118)),
  boy(
    'boy',
    { face: delighted, arms: 'up', shirt: colours.mint },
    { x: 190, y: BELOW, scale: 1.3 },
    features(118),
  ),
  child('baby', { face: delighted, arms: 'up' }, { x: 0, y: BELOW, scale: 1.3 }, features(96)),
];
/**
 * Holds the children for the scene, which does not list them itself, and is the starNode of the
 * rules.
 */
const stars = onlookers(children, -490, [{ x: -265, y: 120 }]);

const ground = paper({ colour: '#f3b8a8', pattern: 'rays' });

/**
 * The winning clip finds the lipstick by its node name, so the name given to the picture and the
 * key in the clip must stay the same.
 */
export default level({
  words,
  scene: [
    ground,
    picture('counter', counter, { y: -440, anchorY: 1 }),
    mirror,
    picture('lipstick', lipstick, { x: 190, y: -475, width: 110 }),
    photo,
    stars,
  ],
  base: { needClickAudioNode: [mirror] },
  rules: [
    Sparing,
    { bgNode: [ground], roleNode: mirror, tipNode: photo, starNode: stars, starSound: sparkle, finalNode },
  ],
  with: [use(DaubGame, { daubs: daubs.map((each) => each.get(Daub)) })],
  // Nobody needs it any more, and the children stand before it.
  atTheWin: clip('tidied', 0.3, { lipstick: { opacity: { 0: 255, 0.3: 0 } } }),
  mark: { x: 250, y: 190 },
});
