/*
 * Lays out a lake where an old man sits fishing on a jetty, and hands the movable parts to the
 * `Level_232` rules. He is built twice at the same spot, once for each face, and the amazed one
 * starts inactive. Thread, rod and hook are placed from two shared points, and `fishPos` from the
 * hook, so shifting a point shifts what depends on it. The fish starts at y -400 with its swimming
 * clip already attached.
 */
import bucket from 'noto:bucket';
import cat from 'noto:cat';
import relaxed from 'noto:relieved-face';
import amazed from 'noto:star-struck';
import fishPicture from 'noto:tropical-fish';
import { level } from '../../component/level';
import { BaseLevel } from '../../component/level-base';
import { clip, node, picture, playing, use } from '../../engine';
import { grandpa, type Looks, says } from '../../look';
import { splash } from '../../sound';
import { jetty, lake, needle, rod, thread, wing } from './lake';
import { Level_232 } from './level';
import words from './words';

/**
 * The thread hangs from here. The man's own position is set separately, so his reaching arm
 * doesn't follow a change.
 */
const TIP = { x: 158, y: 212 };
/**
 * It shares the tip's x, which keeps the thread vertical.
 */
const HOOK = { x: TIP.x, y: 8 };

const looks: Looks = {
  hat: 'straw',
  wears: ['beard'],
  shirt: '#e9e1cf',
  detail: 'plain',
  trousers: '#7d8a76',
  arms: ['hang', 'reach'],
  legs: 'sit',
};
const angler = (name: string, face: Looks['face'], active: boolean) =>
  grandpa(name, { ...looks, face }, { x: -212, y: 52, scale: 1.06, active });
const face0 = angler('waiting', relaxed, true);
const face1 = angler('amazed', amazed, false);

/**
 * Each track ends on the value it began with, so a repeat shows no jump. The wings beat once in
 * the first 0.6 seconds and then rest until 2.4.
 */
const swims = clip(
  'swims',
  2.4,
  {
    body: {
      y: { 0: 0, 1.2: [12, 'sineInOut'], 2.4: [0, 'sineInOut'] },
      angle: {
        0: -4,
        0.6: [5, 'sineInOut'],
        1.2: [-4, 'sineInOut'],
        1.8: [5, 'sineInOut'],
        2.4: [-4, 'sineInOut'],
      },
    },
    'body/wing': { scaleY: { 0: 1, 0.3: [0.55, 'sineInOut'], 0.6: [1, 'sineInOut'], 2.4: 1 } },
    'body/other': { scaleY: { 0: 1, 0.3: [0.55, 'sineInOut'], 0.6: [1, 'sineInOut'], 2.4: 1 } },
  },
  0,
);
/** It has wings, and stays in the air as well as in the water. */
const fish = node('fish', { x: 96, y: -400, width: 150, height: 100, with: [playing(swims)] }, [
  picture('body', fishPicture, { width: 165 }, [
    picture('other', wing, { x: 26, y: 26, angle: -24, anchorX: 0.2, anchorY: 0 }),
    picture('wing', wing, { x: 2, y: 8, anchorX: 0.2, anchorY: 0 }),
  ]),
]);
const hook = picture('hook', needle, { ...HOOK, width: 30 });
/**
 * The thread is anchored at its top and is 212 - 8 - 36 = 168 long, so it ends at y 44, 36 above
 * the hook's position.
 */
const tackle = [
  picture('thread', thread, { ...TIP, width: 4, height: TIP.y - HOOK.y - 36, anchorY: 1 }),
  picture('rod', rod, { x: TIP.x + 12, y: TIP.y + 12, anchorX: 1, anchorY: 1 }),
  hook,
];
const calm = says(
  'calm',
  words.calm.zh,
  { x: 20, y: 263, active: false },
  { width: 320, height: 88, size: 34 },
);
const pail = picture('bucket', bucket, { x: -62, y: -30, width: 84 });
/** The hook's tip is in its mouth. */
const fishPos = node('caught', { x: HOOK.x + 72, y: HOOK.y - 34 });

export default level({
  words,
  scene: [
    lake,
    picture('jetty', jetty, { x: -375, y: -66, anchorX: 0, anchorY: 1 }),
    picture('cat', cat, { x: -332, y: -14, width: 110, scaleX: -1 }),
    face0,
    face1,
    ...tackle,
    calm,
    fishPos,
    pail,
    fish,
  ],
  mark: { x: -60, y: -400 },
  with: [use(BaseLevel, { bgNode: lake })],
  rules: [Level_232, { fish, fishPos, hook, tackle, calm, face0, face1, splashSound: splash }],
});
