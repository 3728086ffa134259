/*
 * Builds the selfie scene: the family, a girl whose arm holds the phone, and the prints that show
 * what was taken. The same figures stand in the scene and in one flattened group picture, from
 * which the final photo and two of the three close-ups are cut. The rule moves the phone,
 * stretches the arm to it and picks a print by the distance.
 */
import cat from 'noto:cat';
import grin from 'noto:grinning-face-with-smiling-eyes';
import nose from 'noto:nose';
import love from 'noto:smiling-face-with-hearts';
import wink from 'noto:winking-face-with-tongue';
import { level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import {
  beach,
  box,
  boy,
  card,
  circle,
  colours,
  drawn,
  flattened,
  girl,
  grandpa,
  granny,
  oval,
  partOf,
  phone,
  placed,
} from '../../look';
import { camera } from '../../sound';
import { Level_125 } from './level';
import words from './words';

const FLOOR = -190;
const family = [
  granny('granny', { face: love, arms: 'heart' }, { x: -300, y: FLOOR + 40, scale: 1.05 }),
  grandpa('grandpa', { face: wink, arms: 'up' }, { x: -170, y: FLOOR + 60, scale: 1.1 }),
  boy('brother', { face: grin, arms: 'up' }, { x: -40, y: FLOOR - 40 }),
];
const her = girl('her', { face: grin, arms: ['hips', 'back'] }, { x: -150, y: FLOOR - 70, scale: 1.15 });
/** Stretched out, the arm ends where a thumb has room. */
const STRETCH = { x: -36 };
/**
 * Relative to the `stretch` node, hence the subtraction: -60 here and -36 there put the shoulder
 * at -96 in the scene.
 */
const SHOULDER = { x: -96 - STRETCH.x, y: FLOOR - 40 };

const arm = drawn('arm', 120, 34, box(0, 2, 120, 30, '#fcd24b', 15));
/**
 * Anchored at its left end, so it grows away from the shoulder. The phone starts at x 40; at the
 * most, 370, the arm is 90 + 370 - 40 = 420 wide.
 */
const handNode = picture('arm', arm, { ...SHOULDER, anchorX: 0, width: 90, height: 30 });
const handsetNode = node('handset', { x: SHOULDER.x + 100, y: SHOULDER.y + 20, width: 130, height: 190 }, [
  picture('phone', phone('#bfe7fb'), { height: 150 }),
  picture('hand', drawn('hand', 60, 60, circle(30, 30, 26, '#fcd24b'), oval(20, 18, 8, 6, '#ffe58a')), {
    y: -40,
    width: 52,
  }),
]);
/**
 * Invisible until a picture is taken. Its zIndex keeps it below the prints, which have 4.
 */
const lightNode = picture('flash', drawn('flash', 750, 1700, box(0, 0, 750, 1700, '#ffffff')), {
  opacity: 0,
  zIndex: 3,
});

/**
 * Scale 0 hides a print until the rule enlarges it. The name 'shot' is needed by `partOf` below.
 */
const print = (name: string, content: Picture) =>
  picture(name, card(430, 360, colours.white, 12), { x: 0, y: 120, scale: 0, zIndex: 4, angle: -4 }, [
    picture('shot', content, { y: 10, width: 390 }),
  ]);
const group = flattened(
  'group',
  780,
  600,
  beach(),
  ...family,
  her,
  picture('cat', cat, { x: 200, y: -160, width: 200 }),
);
const photoNode = print('photo', group);
/** A part of the group, enlarged about a point. */
const detail = (name: string, x: number, y: number, scale: number) =>
  drawn(name, 390, 300, placed(group, 195 - x * scale, 150 + y * scale, group.width * scale));
/** Taken from too near: nothing but a nose, then her face, then half of the family. */
const shots = [
  drawn('close-up', 390, 300, box(0, 0, 390, 300, '#fcd24b'), placed(nose, 195, 150, 260)),
  detail('face', -150, -190, 2.2),
  detail('half', -90, -120, 0.9),
];
/**
 * Starts with the nose; the rule swaps the frame on letting go. From x 40 to 340 each of the three
 * shots covers 100: at 150 the share is 0.37, which gives index 1, her face.
 */
const closeUp = print('closeUp', shots[0]);

export default level({
  words,
  scene: [
    beach({ horizon: 60 }),
    ...family,
    her,
    picture('cat', cat, { x: 70, y: -400, width: 170 }),
    node('stretch', STRETCH, [handNode, handsetNode]),
    lightNode,
    photoNode,
    closeUp,
  ],
  mark: { x: 230, y: -470 },
  rules: [
    Level_125,
    {
      handsetNode,
      handNode,
      lightNode,
      photoNode,
      closeUp,
      shot: partOf(closeUp, 'shot'),
      shots,
      cameraSound: camera,
    },
  ],
});
