/*
 * Puts together the camp scene and hands its movable parts to Level_490. The camper exists twice
 * at the same spot: face0 looks bored and is visible, face1 is dizzy, carries the circling stars
 * and starts inactive. Three clouds in goods each cover a hidden thing placed at the same entry of
 * PLACES. Scene order decides what covers what, so it matters as much as the coordinates.
 */
import bat from 'noto:bat';
import looking from 'noto:face-with-rolling-eyes';
import dizzy from 'noto:face-with-spiral-eyes';
import fire from 'noto:fire';
import saucer from 'noto:flying-saucer';
import moon from 'noto:new-moon-face';
import telescope from 'noto:telescope';
import tent from 'noto:tent';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { boy, colours } from '../../look';
import { gong } from '../../sound';
import { Level_490 } from './level';
import { camp, nightCloud, pot, ring, star } from './pictures';
import words from './words';

const HIM = { x: 20, y: -250 };
const SIZE = 1.3;
/** The middle of his face, above his own. */
const FACE = 62;

const camper = (name: string, face: typeof dizzy, arms: 'back' | 'out') =>
  boy(name, { face, arms, shirt: colours.orange, hair: undefined }, { scale: SIZE }, [
    picture('pot', pot, { x: 24, y: FACE + 68, width: 198 }),
  ]);

// ---- Stars go round his head ---------------------------------------------------------------------------

const [STARS, ROUND, STEPS] = [5, 1.6, 10];
/**
 * One clip moves the five stars along a flat ellipse, 190 wide and 46 high to each side, with
 * eleven keys per track. Star 1 starts at 72 degrees: x about 59, y about 44, scale about 0.69.
 */
const rounds = clip(
  'rounds',
  ROUND,
  Object.fromEntries(
    Array.from({ length: STARS }, (_, index) => {
      // Times are rounded to hundredths, giving keys such as 0.16 and 0.32. The last key lies one
      // full turn after the first, so the clip ends where it began.
      const track = (value: (angle: number) => number) =>
        Object.fromEntries(
          Array.from({ length: STEPS + 1 }, (_, step) => [
            Math.round((step / STEPS) * ROUND * 100) / 100,
            value((index / STARS + step / STEPS) * 2 * Math.PI),
          ]),
        );
      // These keys have to equal the names of the pictures inside the stars node. A star shrinks
      // to 0.68 at the top of its path and grows to 1.12 at the bottom, which reads as far and
      // near.
      return [
        `star${index}`,
        {
          x: track((angle) => Math.cos(angle) * 190),
          y: track((angle) => Math.sin(angle) * 46),
          scale: track((angle) => 0.9 - Math.sin(angle) * 0.22),
        },
      ];
    }),
  ),
  0,
);
const stars = node(
  'stars',
  { y: 204, with: [playing(rounds)] },
  Array.from({ length: STARS }, (_, index) => picture(`star${index}`, star)),
);

const face0 = node('before', HIM, [camper('camper', looking, 'back')]);
const face1 = node('after', { ...HIM, active: false }, [camper('dizzy', dizzy, 'out'), stars]);
/**
 * Has a size but no picture: an area of 230 by 250 around his face, centred at y -132.
 */
const head = node('head', { x: HIM.x, y: HIM.y + 118, width: 230, height: 250 });

// ---- The sky, and what is behind the clouds ------------------------------------------------------------

const PLACES = [
  { x: -236, y: 214 },
  { x: 16, y: 250 },
  { x: 246, y: 180 },
];
const hidden = [bat, moon, saucer].map((thing, index) =>
  picture(`hidden${index}`, thing, { ...PLACES[index], width: 112 }),
);
/**
 * The children are named 0 to 3, clouds first, then the telescope. At 236 wide, a cloud is more
 * than twice as wide as the thing of 112 behind it.
 */
const goods = node('goods', {}, [
  ...PLACES.map((place, index) =>
    picture(`${index}`, nightCloud(`night-cloud${index}`, ['#8e9cc4', '#a3afd2', '#7f8eb9'][index]), {
      ...place,
      width: 236,
    }),
  ),
  picture('3', telescope, { x: -244, y: -210, width: 190 }),
]);

const drop = clip(
  'drop',
  2.4,
  { '.': { scale: { 0: 0.1, 2.4: [1.3, 'quadOut'] }, opacity: { 0: 0, 0.3: 255, 2.4: 0 } } },
  0,
);

export default level({
  words,
  scene: [
    camp(),
    ...hidden,
    picture('tent', tent, { x: 256, y: -196, width: 260 }),
    picture('ring', ring, { x: -170, y: -552, with: [playing(drop)] }),
    picture('fire', fire, { x: 250, y: -410, width: 120 }),
    face0,
    goods,
    // Whatever was put before his face, one can knock there and sees him see stars.
    head,
    face1,
  ],
  mark: { x: -210, y: -440 },
  rules: [Level_490, { head, goods, face0, face1, potSound: gong }],
});
