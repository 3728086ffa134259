/*
 * Sets out the girl, the sleeping dog, the bone and the heap of leaves, along with the pictures
 * that replace them later. Level_576 hides the later ones on load. When the bone lands on the
 * heap, the digger leaps there and smoke rises; then heap, digger, smoke and sad girl give way to
 * the found things and the happy girl. Each replacement stands where its forerunner stood, so the
 * change happens on the spot.
 */
import bonePicture from 'noto:bone';
import dogPicture from 'noto:dog';
import grinning from 'noto:grinning-face-with-big-eyes';
import key from 'noto:key';
import crying from 'noto:loudly-crying-face';
import sparkles from 'noto:sparkles';
import { level } from '../../component/level';
import { clip, label, node, picture, playing } from '../../engine';
import {
  at,
  circle,
  colours,
  drawn,
  line,
  meadow,
  oval,
  placed,
  puff,
  row,
  scattered,
  shade,
  shadow,
  thought,
  woman,
} from '../../look';
import { bark, giggle } from '../../sound';
import { Level_576 } from './level';
import words from './words';

/**
 * Shared by the heap, the scattered leaves and the smoke; the dog also leaps to this position.
 */
const LEAVES = { x: 170, y: -250 };
const HER = { x: -190, y: -110 };
const SIZE = 1.3;

const AUTUMN = ['#d98a3a', '#b9652c', '#e6b54c', '#9c5527', '#c9a04a'];
/**
 * The leaf is drawn about the origin and then turned and moved. Its vein runs on to 34, past the
 * tip at 27, as a stalk. Colours repeat after five, so leaf 7 has the third one.
 */
const leafAt = (x: number, y: number, index: number) =>
  at(
    x,
    y,
    oval(0, 0, 27, 14, AUTUMN[index % AUTUMN.length]) +
      line('M-24 0H34', shade(AUTUMN[index % AUTUMN.length]), 4),
    1,
    Math.round(scattered(index, 11) * 360),
  );
/** Leaves in a heap, or all over the place. */
const heap = drawn(
  'heap',
  330,
  200,
  shadow(165, 186, 155),
  oval(165, 140, 130, 48, '#9c5527'),
  row(70, (i) => {
    // Runs from 0 for the first leaf to 1 for the last of the 70, so the 69 must follow the number
    // of leaves.
    const share = i / 69;
    // The root rounds the heap into a dome: three quarters of the way up, the reach is still half,
    // 68 of 136, and at the top it is 0.
    const reach = 136 * Math.sqrt(1 - share);
    return leafAt(165 + (scattered(i) - 0.5) * 2 * reach, 164 - share * 116, i);
  }),
);
/**
 * Across and down use different second arguments; with the same one, the leaves would line up
 * along a slope.
 */
const scatteredLeaves = drawn(
  'scattered',
  420,
  210,
  row(22, (i) => leafAt(40 + scattered(i, 3) * 340, 30 + scattered(i, 7) * 150, i)),
);

/**
 * Shared by both figures so that she stays the same person; only face, arms and what she holds
 * differ.
 */
const look = { shirt: colours.purple, skirt: colours.purple, hairColour: '#3d2a22' } as const;
/**
 * The wish is her child, so it vanishes with her when the key is found.
 */
const m1 = node('sad', HER, [
  woman('crying', { ...look, face: crying, arms: 'hang' }, { scale: SIZE }),
  picture('wish', thought(170, 140, 'left'), { x: 150, y: 250 }, [picture('key', key, { y: 14, width: 76 })]),
]);
const m2 = node('happy', HER, [
  woman(
    'glad',
    { ...look, face: grinning, arms: ['hips', 'carry'], holds: key, holdsWidth: 84 },
    { scale: SIZE },
  ),
]);

const snores = clip(
  'snores',
  1.6,
  { '.': { scale: { 0: 0.8, 0.8: [1.15, 'sineInOut'], 1.6: [0.8, 'sineInOut'] } } },
  0,
);
/** Both eyes shut. */
const asleep = drawn(
  'dog-asleep',
  128,
  128,
  placed(dogPicture, 64, 64, 128),
  circle(36, 41, 6.5, '#ffd2b1') + circle(62, 41, 6.5, '#d27856'),
  line('M30 40Q36 46 42 40M56 40Q62 46 68 40', '#2d2430', 3),
);
/**
 * The empty first child keeps the snoring at index 1, where wakeUp looks for it; without it, that
 * lookup would find nothing and fail.
 */
const m3 = picture('dog', asleep, { x: 285, y: 20, width: 150 }, [
  node('ground'),
  label('dream', 'z z', {
    x: -20,
    y: 105,
    size: 54,
    color: colours.navy,
    style: { plain: true },
    with: [playing(snores)],
  }),
]);
const m4 = picture('bone', bonePicture, { x: -170, y: -490, width: 150 });
const dream = picture('bone-dream', thought(180, 140, 'right'), { x: 170, y: 150, active: false }, [
  picture('dreamt', bonePicture, { y: 20, width: 84 }),
]);
const digs = clip('digs', 0.24, { '.': { angle: { 0: -9, 0.12: 9, 0.24: -9 } } }, 0);
/**
 * Stands on the sleeping dog's spot, because it is shown 0.1 s before the sleeper's picture is
 * switched off.
 */
const m5 = picture('digger', dogPicture, {
  x: 285,
  y: 20,
  width: 170,
  with: [playing(digs)],
});
/**
 * Must stay the first child, for the bone is tested against it and not the heap. At 360 by 240 it
 * is larger than the drawing of 330 by 200, so a drop just beside the leaves counts too.
 */
const m7 = picture('leaves', heap, LEAVES, [
  node('top', { width: 360, height: 240 }),
  // Something is in there.
  picture('glint', sparkles, { x: 26, y: 34, width: 64 }),
]);
/**
 * Dog and bone are drawn anew here, since by now the digger is switched off and the dragged bone
 * is transparent.
 */
const m8 = picture('found', scatteredLeaves, LEAVES, [
  picture('paid', dogPicture, { x: 60, y: 20, width: 170 }),
  picture('pay', bonePicture, { x: 20, y: -66, width: 96, angle: -30 }),
]);

/**
 * The tracks find the puffs by name, so these names must match the children of the smoke.
 */
const billows = clip(
  'billows',
  0.5,
  Object.fromEntries(
    [0, 1, 2].map((index) => [
      `puff${index}`,
      {
        scale: { 0: 0.7, 0.25: [1.1, 'sineInOut'], 0.5: [0.7, 'sineInOut'] },
        angle: { 0: 0, 0.5: index % 2 ? 20 : -20 },
      } as const,
    ]),
  ),
  0,
);
const somke = node(
  'smoke',
  { ...LEAVES, with: [playing(billows)] },
  [0, 1, 2].map((index) =>
    picture(`puff${index}`, puff('#e9d3b4'), { x: (index - 1) * 100, y: index === 1 ? 20 : -50, width: 190 }),
  ),
);

/**
 * The order is from back to front: the digger lands on the leaves, and the smoke covers both.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: -10, sky: '#fbe2c4', grass: '#d9b866', flowers: false, trees: 'round', sun: 'none' }),
    m1,
    m2,
    m3,
    m8,
    m7,
    m5,
    somke,
    m4,
    dream,
  ],
  mark: { x: 130, y: -460 },
  rules: [Level_576, { m1, m2, m3, m4, m5, m7, m8, somke, dream, sister_laugh: giggle, dog: bark }],
});
