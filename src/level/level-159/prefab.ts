/*
 * Sets up the beach, with the dog's two clips, the man before and during his throw, and the things
 * on the blanket. Level_159 moves the dragged plate to the place of handPlate, swaps it for that
 * one, then swaps the waiting man for the thrower and finally sends the dog running. These swaps
 * go unnoticed only because places and sizes agree on both sides.
 */
import worried from 'noto:anxious-face-with-sweat';
import bone from 'noto:bone';
import cutlery from 'noto:fork-and-knife';
import relieved from 'noto:grinning-face-with-smiling-eyes';
import { level } from '../../component/level';
import { ClipPlayer, clip, Figure, node, picture, playing, use } from '../../engine';
import { basket, beach, boy } from '../../look';
import { bark, tap, whoosh } from '../../sound';
import { Level_159 } from './level';
import { blanket, dogBeach, eagerDog, fierceDog, growl, plate } from './pictures';
import words from './words';

// ---- The dog -------------------------------------------------------------------------------------------

const DOG = { x: 185, y: -165 };
/**
 * The dot stands for the node that carries the player, here the whole dog. It jerks 8 to the left
 * twice, and the growl shows for the first 0.6 of 1.6 seconds.
 */
const growls = clip(
  'growls',
  1.6,
  {
    '.': { x: { 0: DOG.x, 0.1: DOG.x - 8, 0.2: DOG.x, 0.3: DOG.x - 8, 0.4: DOG.x } },
    growl: { active: { 0: true, 0.6: false } },
  },
  0,
);
/**
 * Seven keys make three hops: even ones lie on the ground at -165, odd ones 46 higher at -119. The
 * last index, 6, is even, so the run ends on the ground. Easing slows the rise and speeds up the
 * fall.
 */
const bounds = (from: number, until: number) =>
  Object.fromEntries(
    Array.from({ length: 7 }, (_, i) => [
      from + ((until - from) * i) / 6,
      [DOG.y + (i % 2 ? 46 : 0), i % 2 ? 'quadOut' : 'quadIn'] as const,
    ]),
  );
/** It looks up, turns round and is off. */
const runs = clip('runs', 1.4, {
  '.': {
    x: { 0: DOG.x, 0.3: DOG.x, 1.4: [DOG.x + 460, 'quadIn'] },
    y: bounds(0.1, 1.4),
    scaleX: { 0: 1, 0.2: 1, 0.3: -1 },
  },
  dog: { frame: { 0: eagerDog } },
  growl: { active: { 0: false } },
});
/**
 * The clips move and mirror this outer node, so the growl goes along with the picture; only the
 * inner picture changes its frame.
 */
const dogNode = node('dog', { ...DOG, width: 330, height: 270, with: [playing(growls, runs)] }, [
  picture('dog', fierceDog),
  picture('growl', growl, { x: -196, y: 8 }),
]);

// ---- He who can throw ----------------------------------------------------------------------------------

const HIM = { x: -205, y: -150, scale: 1.4 };
/**
 * The target of the drag: the plate only has to overlap him when it is dropped.
 */
const startRoleNode = boy('him', { face: worried, arms: ['up', 'reach'] }, HIM);
/**
 * Shares its parent with the dragged plate, so the rule can use its position directly as the end
 * of that plate's slide.
 */
const handPlateNode = picture('handPlate', plate, { x: -70, y: -196, width: 150, active: false });

/**
 * At 0.16 the arm changes from windup to released and the disc leaves the hand. Its x of 620 is
 * scaled by 1.4 and ends near 663, beyond the right edge of the screen. From 0.2 on it is
 * flattened to 0.55, as if seen from the side.
 */
const swings = clip('reng', 0.8, {
  windup: { active: { 0: true, 0.16: false } },
  released: { active: { 0: false, 0.16: true } },
  disc: {
    x: { 0: -95, 0.16: -60, 0.8: 620 },
    y: { 0: 60, 0.16: 50, 0.8: [250, 'quadOut'] },
    angle: { 0: 30, 0.16: 8, 0.8: -14 },
    scaleY: { 0: 1, 0.2: 0.55, 0.8: 0.55 },
  },
});
/**
 * Uses HIM again, so he stays on his spot when he replaces the waiting man. The disc is 107 wide,
 * which at scale 1.4 is about the 150 of the plate in his hand.
 */
const roleDragonBones = node('thrower', { ...HIM, active: false, with: [use(Figure, { clips: [swings] })] }, [
  boy('windup', { face: relieved, arms: ['up', 'hips'] }),
  boy('released', { face: relieved, arms: ['hang', 'point'] }, { active: false }),
  picture('disc', plate, { width: 107 }),
]);

// ---- The beach -----------------------------------------------------------------------------------------

const plateNode = picture('plate', plate, { x: 42, y: -470 });
/**
 * The plate is left out, because the rule judges it separately from these goods.
 */
const picnic = [
  picture('basket', basket(), { x: -222, y: -418, width: 180 }),
  picture('cutlery', cutlery, { x: -95, y: -478, width: 96 }),
  picture('bone', bone, { x: 222, y: -470, width: 130 }),
];
const mapNode = beach({ horizon: 110 });

export default level({
  words,
  scene: [
    mapNode,
    picture('sign', dogBeach, { x: 25, y: -40, width: 234 }),
    picture('blanket', blanket, { y: -480 }),
    dogNode,
    startRoleNode,
    roleDragonBones,
    ...picnic,
    handPlateNode,
    plateNode,
  ],
  mark: { x: 205, y: -220 },
  rules: [
    Level_159,
    {
      plateNode,
      picnic,
      startRoleNode,
      handPlateNode,
      roleDragonBones: roleDragonBones.get(Figure),
      dogAnimation: dogNode.get(ClipPlayer),
      mapNode,
      flySound: whoosh,
      clickSound: tap,
      dogSound: bark,
    },
  ],
});
