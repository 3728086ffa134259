/*
 * Shows a dancer held back by her train, and the same dancer turning in the air once it is rubbed
 * out. Both figures come from one function, so they differ in face, arms and legs alone. Level_695
 * measures the train, then hides it and swaps the figures.
 */
import unhappy from 'noto:disappointed-face';
import note from 'noto:musical-notes';
import blissful from 'noto:smiling-face-with-smiling-eyes';
import { level } from '../../component/level';
import { erasable, Tessivo3_Daub } from '../../component/tessivo3';
import { clip, node, picture, playing } from '../../engine';
import { colours, type Looks, silhouette, stage, woman } from '../../look';
import { Level_695 } from './level';
import { TRAIN, train, tutu } from './train';
import words from './words';

const FLOOR = -420;
/**
 * Sets both her scale and HALF. Her centre is therefore FLOOR + 230.55 = -189.45, and her soles
 * stay on the floor if the size changes.
 */
const SIZE = 1.45;
/** Half of her, from the soles up. */
const HALF = 159 * SIZE;

/**
 * The looks are spread last, so a caller can override the clothes too. There is no skirt because
 * the tutu is added as a picture of its own.
 */
const dancer = (name: string, looks: Looks) =>
  woman(
    name,
    {
      shirt: '#f59ac0',
      skirt: undefined,
      trousers: '#ffe4ee',
      shoes: colours.pink,
      hair: 'bun',
      detail: 'heart',
      ...looks,
    },
    { y: FLOOR + HALF, scale: SIZE },
    [picture(`${name}-tutu`, tutu, { y: -62, width: 210 })],
  );

/**
 * Squeezed to about 271 high, it spans y -495 to -225. That covers the tutu, which appears when
 * the train is rubbed away.
 */
const dress = erasable('train', train, { y: FLOOR + 60, scaleY: 0.82 }, TRAIN);
const badFace = dancer('stuck', { face: unhappy, arms: 'hang' });

/** Freed of the train, she steps into the light in front of it. */
const IN_LIGHT = 66;
/**
 * A jump of 56 with its peak at 0.45 seconds. She faces the other way at the peak and is back at
 * 0.9. The keys set y itself, so IN_LIGHT has to be in all three. First and last keys agree, so
 * nothing jerks on a repeat.
 */
const turning = clip(
  'turning',
  0.9,
  {
    '.': {
      y: { 0: -IN_LIGHT, 0.45: [56 - IN_LIGHT, 'quadOut'], 0.9: [-IN_LIGHT, 'quadIn'] },
      scaleX: { 0: 1, 0.2: 1, 0.45: [-1, 'sineInOut'], 0.9: [1, 'sineInOut'] },
    },
  },
  0,
);
/**
 * The clip moves this outer node, so the dancer inside keeps her own height and scale.
 */
const goodFace = node('dancing', { active: false, with: [playing(turning)] }, [
  dancer('dancer', { face: blissful, arms: 'up', legs: 'run' }),
]);

/**
 * The train comes last and lies over the dancer, where the finger can reach it.
 */
export default level({
  words,
  scene: [
    stage({ curtain: '#3f8f9c', wall: '#29495e', horizon: -330 }),
    picture('music', silhouette(note, colours.paper), { x: -225, y: 110, width: 100 }),
    badFace,
    goodFace,
    dress,
  ],
  rules: [Level_695, { dressCom: dress.get(Tessivo3_Daub), badFace, goodFace }],
  mark: { x: 235, y: 120 },
});
