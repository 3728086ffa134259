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
import { jetty, lake, needle, rod, thread } from './lake';
import { Level_232 } from './level';
import words from './words';

const TIP = { x: 202, y: 212 };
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
  },
  0,
);
const fish = node('fish', { x: 96, y: -400, width: 150, height: 100, with: [playing(swims)] }, [
  picture('body', fishPicture, { width: 165 }),
]);
const hook = picture('hook', needle, { ...HOOK, width: 30 });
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
const PAIL = { x: -62, y: -30 };
const pail = picture('bucket', bucket, { ...PAIL, width: 84 });
/** The hook's tip is in its mouth. */
const fishPos = node('caught', { x: HOOK.x + 72, y: HOOK.y - 34 });
/** Its head looks out of the bucket. */
const inBucket = node('inBucket', { x: PAIL.x, y: PAIL.y + 36, angle: -90, scale: 0.5 });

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
    inBucket,
    fish,
    pail,
  ],
  mark: { x: -60, y: -400 },
  with: [use(BaseLevel, { bgNode: lake })],
  rules: [
    Level_232,
    { fish, fishPos, inBucket, hook, takers: [face0, pail], tackle, calm, face0, face1, splashSound: splash },
  ],
});
