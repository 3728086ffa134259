/*
 * Builds one bedroom twice, dark with a monster and lit with a coat stand, and lays the lit one
 * over the dark one. The lit room starts inactive; Level_144 switches it on once the cord is long
 * enough. Shared positions keep lamp, torch, stand and girl in place when that happens.
 */
import afraid from 'noto:fearful-face';
import torchPicture from 'noto:flashlight';
import glad from 'noto:grinning-face-with-sweat';
import { level } from '../../component/level';
import {
  button,
  ClipPlayer,
  clip,
  Figure,
  type NodeData,
  node,
  type Picture,
  picture,
  use,
} from '../../engine';
import { bed, bedroom, dimmed, girl, redrawn, silhouette, veil } from '../../look';
import { lever } from '../../sound';
import { Level_144 } from './level';
import { cord, EYES, eye, light, monster, stand, wallLamp } from './pictures';
import words from './words';

const LAMP = { x: -250, y: 246 };
const TORCH = { x: 210, y: -490, width: 130, angle: 20 };
const THING = { x: 196, y: -80 };

/** The same room twice: in the dark, and in the light. */
const furniture = (face: Picture): NodeData[] => [
  girl('girl', { face, shirt: '#b99cf0', skirt: '#b99cf0', arms: 'heart' }, { x: -90, y: -268, scale: 1.1 }),
  picture('bed', bed('#7fa8e8', 460), { x: -120, y: -420 }),
];

/**
 * The lids close within 0.1 seconds and open within 0.15, near the end of 3.2 seconds. Both eyes
 * need the same keys to blink together.
 */
const stares = clip(
  'stares',
  3.2,
  {
    eye0: { scaleY: { 0: 1, 2.6: 1, 2.7: 0.1, 2.85: 1 } },
    eye1: { scaleY: { 0: 1, 2.6: 1, 2.7: 0.1, 2.85: 1 } },
  },
  0,
);
/**
 * The veil lies behind the furniture and doesn't darken it, so each piece is dimmed on its own.
 */
const inTheDark = node('dark', {}, [
  picture('veil', veil(), { opacity: 130, color: '#8f9cff' }),
  ...furniture(afraid).map((thing) => redrawn(thing, dimmed)),
  picture('monster', monster, { ...THING, with: [use(Figure, { clips: [stares] })] }, [
    picture('eye0', eye, { x: -EYES.apart / 2, y: EYES.y }),
    picture('eye1', eye, { x: EYES.apart / 2, y: EYES.y }),
  ]),
  picture('lamp', wallLamp(false), LAMP),
]);
/**
 * It brings its own walls and torch, since it covers the dark room and the first torch instead of
 * replacing them. The level test finds it by the name light.
 */
const gui = node('light', { active: false }, [
  bedroom({ window: false, wall: '#cf8563' }),
  picture('glow', light, LAMP),
  picture('stand', stand, THING),
  ...furniture(glad),
  picture('lamp', wallLamp(true), LAMP),
  picture('torchInLight', torchPicture, TORCH),
]);

/**
 * The lamp's rim is lowest at 141 of 150 in its picture, 66 below the middle, and there the cord
 * begins. Anchored at its top, it grows downwards; sliced, it keeps its knob in shape.
 */
const lineNode = picture('cord', cord, {
  x: LAMP.x,
  y: LAMP.y - 66,
  anchorY: 1,
  height: 220,
  width: 96,
  sprite: { kind: 'sliced' },
});
/**
 * Three flashes, at 0.05, 0.25 and 0.55, then out.
 */
const lastSpark = clip('lastSpark', 1.2, {
  lit: { opacity: { 0: 0, 0.05: 255, 0.15: 40, 0.25: 255, 0.4: 60, 0.55: 255, 0.7: 160, 1.2: 0 } },
});
/** Its battery is as good as empty. */
const torch = picture(
  'torch',
  silhouette(torchPicture, '#454d85'),
  { ...TORCH, with: [button(), use(ClipPlayer, { clips: [lastSpark] })] },
  [picture('lit', torchPicture, { width: 130, opacity: 0 })],
);

/**
 * The cord comes last, so it stays in view and in reach in both rooms.
 */
export default level({
  words,
  scene: [bedroom({ night: true, window: false }), inTheDark, torch, gui, lineNode],
  rules: [Level_144, { lineNode, torch, gui, dianSound: lever }],
  mark: { x: 0, y: 130 },
});
