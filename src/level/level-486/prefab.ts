/*
 * Builds the scene in which a sleeper sits behind a stack of boxes while two others carry theirs.
 * The sleeper, the rising letters and the stack share the right side, and the stack comes last in
 * the scene so that it covers him. The rules get the stack to drag, his face and the picture that
 * replaces it; the clip player on the level itself holds the clip that ends the snoring.
 */
import sweating from 'noto:anxious-face-with-sweat';
import awake from 'noto:flushed-face';
import straining from 'noto:persevering-face';
import { level } from '../../component/level';
import { ClipPlayer, clip, label, node, picture, playing, use } from '../../engine';
import { asleep, builder, carton, colours, hall, partOf } from '../../look';
import { Level_486 } from './level';
import words from './words';

const crate = carton();
const sleeper = builder(
  'sleeper',
  { face: asleep, hat: undefined, arms: 'crossed', legs: 'sit', shirt: colours.mint, hair: 'short' },
  { x: 215, y: -222, scale: 1.05 },
);

/** Sleep rises over the boxes. */
const snoring = clip(
  'snoring',
  2,
  Object.fromEntries(
    [0, 1, 2].map((index) => [
      `z${index}`,
      {
        x: { 0: index * 26, 2: index * 26 + 20 },
        y: { 0: index * 46, 2: index * 46 + 22 },
        opacity: { 0: 120, 1: 255, 2: 120 },
      } as const,
    ]),
  ),
  0,
);
/**
 * The labels are called z0, z1 and z2 because the clip finds them by these names. They grow from
 * 46 to 62 to 78 as they rise.
 */
const sleep = node(
  'sleep',
  { x: 190, y: 30, with: [playing(snoring)] },
  [0, 1, 2].map((index) =>
    label(`z${index}`, 'z', {
      size: 46 + index * 16,
      color: colours.purple,
      style: { plain: true, bold: true },
    }),
  ),
);

/** At the rim of the screen: there is only one way to push them. */
const touchNode = node('boxes', { x: 215, y: -210, width: 300, height: 400 }, [
  picture('low', crate, { x: -80, y: -106, width: 188 }),
  picture('lowToo', crate, { x: 80, y: -106, width: 188 }),
  picture('middle', crate, { x: -78, y: 14, width: 184 }),
  picture('middleToo', crate, { x: 80, y: 14, width: 184 }),
  picture('top', crate, { x: 2, y: 136, width: 190 }),
]);

const carrier = builder(
  'carrier',
  { face: sweating, arms: 'hold', legs: 'walk' },
  { x: -270, y: -30, scale: 0.95, with: [] },
  [picture('load', crate, { x: 0, y: -26, width: 130 })],
);
const other = builder(
  'other',
  { face: straining, arms: 'hold', legs: 'walk', hatColour: colours.cool },
  { x: -90, y: -10, scale: 0.85 },
  [picture('load', crate, { x: 0, y: -26, width: 130 })],
);
/**
 * The track addresses the node "sleep" by name and switches it off at once, so the letters vanish
 * as the face changes.
 */
const wakes = clip('wakes', 0.3, { sleep: { active: { 0: false } } });

export default level({
  words,
  scene: [hall({ horizon: -110 }), carrier, other, sleeper, sleep, touchNode],
  mark: { x: 0, y: -510 },
  rules: [Level_486, { touchNode, faceSp: partOf(sleeper), faceSpFrame: awake }],
  with: [use(ClipPlayer, { clips: [wakes] })],
});
