/*
 * Lays out a muddy boy, a broken shower and an elephant behind a wall, and gives them to
 * Level_461. The level moves the boy, the trunk and the water by code, while the clip on the
 * level's root moves the elephant, the trunk, the spray and the dog. The two run side by side once
 * the boy is under the trunk, so their times must agree.
 */
import poodle from 'noto:dog';
import glad from 'noto:grinning-face-with-smiling-eyes';
import pleading from 'noto:pleading-face';
import showerPicture from 'noto:shower';
import ball from 'noto:soccer-ball';
import { level } from '../../component/level';
import { ClipPlayer, clip, label, node, picture, use } from '../../engine';
import { boy, colours, note, puddle, thought, towel } from '../../look';
import { bark, splash } from '../../sound';
import { Level_461 } from './level';
import { elephant, GROUND, jet, mud, shower, sky, spray, TOP, trunk as trunkPicture, wall } from './pictures';
import words from './words';

const PLACE = { x: 190, y: -300 };
/** The elephant behind the wall. */
const [DUCKS, LOOKS] = [52, 172];

const dirt = mud('dirt', [
  [66, 44, 0.9],
  [136, 80, 0.7],
  [90, 140, 1],
  [118, 176, 0.8],
  [80, 206, 0.8],
]);
const boy0 = boy('boy', { face: pleading, arms: 'out' }, { x: -130, y: -420, scale: 1.15 }, [
  picture('dirt', dirt, { y: 0 }),
  picture('wish', thought(170, 130, 'right'), { x: -118, y: 120, width: 150 }, [
    picture('shower', showerPicture, { y: 14, width: 66 }),
  ]),
]);
const boy1 = boy(
  'clean',
  { face: glad, arms: 'wave', holds: towel(colours.pink), holdsWidth: 74 },
  { ...PLACE, scale: 1.15, active: false },
);
const dog = picture('dog', poodle, { x: -10, y: -390, width: 170, active: false }, [
  picture(
    'dirt',
    mud('dogDirt', [
      [92, 96, 0.9],
      [130, 150, 0.8],
      [70, 150, 0.6],
    ]),
    { width: 150 },
  ),
]);

/** Under the trunk, and up to its tip. */
const boyPos = node('place', { ...PLACE, width: 110, height: 400, anchorY: 0.3 });

const falling = { kind: 'filled', fill: 'vertical' } as const;
/**
 * With fillStart at 1 and a range going from 0 to -1, the water grows from the top downwards.
 */
const urine = picture('begins', jet, {
  x: PLACE.x - 8,
  y: -246,
  sprite: { ...falling, fillStart: 1, fillRange: 0 },
});
/**
 * Lies exactly where the first jet does, so the exchange in pour() isn't seen.
 */
const urine1 = picture('ends', jet, { x: PLACE.x - 8, y: -246, active: false, sprite: falling });

/**
 * Tied to the timeline in shower(): at 0.3 the water starts and the spray covers the boy, and at
 * 2.1 the spray goes as finish() shows the clean boy and the dog. Change a time here and there
 * together. Keys are node names in the scene.
 */
const washes = clip('washes', 2.6, {
  elephant: { y: { 0: DUCKS, 0.3: DUCKS, 0.6: [LOOKS, 'backOut'] } },
  trunk: { scaleX: { 0: 1, 0.3: 1.25, 0.45: 1, 1.2: 1.08, 1.6: 1 } },
  spray: {
    active: { 0: false, 0.3: true, 2.1: false },
    scale: { 0.3: 0.5, 0.5: [1, 'backOut'], 0.8: 0.94, 1.1: 1.04, 1.4: 0.96, 1.7: 1 },
  },
  dog: { scale: { 2.1: 0.4, 2.4: [1, 'backOut'] } },
});

/**
 * Comes before the wall in the scene, so the wall hides its lower part. The drawing is 250 high:
 * at DUCKS its top is at 52 + 125 = 177, only 57 above the wall.
 */
const behind = picture('elephant', elephant, { x: PLACE.x, y: DUCKS });
/**
 * The anchor at the upper end makes it swing and stretch from there when the level sets its angle
 * and scaleY.
 */
const trunk = picture('trunk', trunkPicture, { x: PLACE.x, y: TOP + 24, anchorY: 1 });
const broken = picture('shower', shower, { x: -215, y: GROUND + 180 });

/**
 * Hangs from TOP. The joints of its floor begin 330 down in the drawing, which is 120 - 330 =
 * -210, the value of GROUND.
 */
const ground = picture('wall', wall, { y: TOP, anchorY: 1 });

export default level({
  words,
  scene: [
    sky,
    behind,
    ground,
    broken,
    picture('note', note(150, 80, '#fffdf4', false), { x: -168, y: -84, angle: -5 }, [
      label('broken', words.broken.zh, { width: 130, height: 60, size: 32 }),
    ]),
    trunk,
    boyPos,
    picture('mud', puddle('#8a623f'), { x: -130, y: -530, width: 320 }),
    picture('ball', ball, { x: 90, y: -520, width: 84 }),
    picture('dirt', mud('ballDirt', [[90, 100, 1]]), { x: 90, y: -515, width: 90 }),
    urine,
    urine1,
    boy0,
    boy1,
    picture('spray', spray, { ...PLACE, active: false }),
    dog,
  ],
  mark: { x: -200, y: -250 },
  rules: [
    Level_461,
    { boy0, boy1, boyPos, trunk, elephant: behind, dog, urine, urine1, splashSound: splash, nextSound: bark },
  ],
  base: { bgNode: [sky, ground, broken] },
  with: [use(ClipPlayer, { clips: [washes] })],
});
