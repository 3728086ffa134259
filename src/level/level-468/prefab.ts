/*
 * Piles a dog, a pot and a tuft of grass on one spot so that together they pass for a wolf. When
 * the grass is gone, the rules fade out the pot, bring the dog to its true colours and start its
 * own clip. The win then plays a second clip, on the girl and the heart. The drum and the shield
 * are loose things that the rules never ask for.
 */
import basket from 'noto:basket';
import dogPicture from 'noto:dog';
import drum from 'noto:drum';
import afraid from 'noto:fearful-face';
import relieved from 'noto:grinning-face-with-smiling-eyes';
import heart from 'noto:red-heart';
import shield from 'noto:shield';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { forest, girl, groundShadow } from '../../look';
import { Level_468 } from './level';
import { grass as grassPicture, hood, pot as potPicture } from './pictures';
import words from './words';

const GIRL = { x: -206, y: -60, scale: 1.2 };
/**
 * The shadow, the pot, the grass and the dog's jump all take their place from here, so the whole
 * disguise moves with it: the pot comes to (140, 14), the grass to (160, -132).
 */
const DOG = { x: 160, y: -70 };

const child = girl(
  'girl',
  { face: afraid, hair: 'bob', shirt: '#fbf4e6', skirt: '#5f86c9', cape: '#d8433f', arms: 'hold' },
  GIRL,
  [picture('hood', hood, { y: 44, width: 186 }), picture('basket', basket, { x: 4, y: -84, width: 84 })],
);

/** Glad to be found. */
const glad = clip('glad', 0.9, {
  '.': {
    y: hops(DOG.y, 44),
    angle: { 0: 0, 0.15: 7, 0.45: -7, 0.6: 0 },
  },
});
/**
 * The dark colour leaves just an outline until the rules tween it to white. The clip player is on
 * the dog itself, which is why the clip addresses it as '.'.
 */
const dog = picture('dog', dogPicture, {
  ...DOG,
  width: 270,
  color: '#2f2947',
  with: [use(ClipPlayer, { clips: [glad] })],
});
const pot = picture('pot', potPicture, { x: DOG.x - 20, y: DOG.y + 84, width: 262 });

const GRASS = { x: DOG.x, y: DOG.y - 62 };
const grass = picture('grass', grassPicture, GRASS);
/**
 * Marks where the grass grew. It stays behind when the grass is dragged, and the rules measure the
 * 120 from it.
 */
const potPos = node('roots', GRASS);

/** Things to drive a wolf away with. */
const goods = node('goods', {}, [
  picture('0', drum, { x: -160, y: -430, width: 150 }),
  picture('1', shield, { x: 90, y: -436, width: 140 }),
]);

/**
 * The paths are node names as seen from the scene, so 'girl/face' is the face inside the girl. The
 * heart waits in the scene at scale 0 and is at full size after 0.4 s.
 */
const friends = clip('friends', 0.5, {
  'girl/face': { frame: { 0: relieved } },
  heart: { scale: { 0: 0, 0.4: [1, 'backOut'] } },
});

export default level({
  words,
  scene: [
    forest({ horizon: 40, light: '#f4c9a0', ground: '#87a05a' }),
    child,
    picture('shadow', groundShadow(180), { x: DOG.x, y: DOG.y - 122 }),
    dog,
    pot,
    potPos,
    grass,
    goods,
    picture('heart', heart, { x: -20, y: 130, width: 100, scale: 0 }),
  ],
  mark: { x: 250, y: -510 },
  base: { looseNode: goods },
  rules: [Level_468, { pot, potPos, dog, grass }],
  atTheWin: friends,
});
