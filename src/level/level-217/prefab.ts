/*
 * Sets up a shaving level in which smooth legs lie as a brush layer over the picture of hairy
 * ones, and the razor's blade is the point that daubs. The Shaving rule gets that layer, the razor
 * and the nest as obstacle. The winning clip then finds its targets by node name, so 'mammoth',
 * 'coat' and 'nest' must be spelt alike in clip and scene.
 */
import chick from 'noto:hatching-chick';
import nest from 'noto:nest-with-eggs';
import { StaysPut } from '../../component/action-utils';
import { brush, Daub } from '../../component/daub';
import { level } from '../../component/level';
import { BLADE, razor, Shaving } from '../../component/shaving';
import { CircleCollider, clip, picture, use } from '../../engine';
import { groundShadow, snow } from '../../look';
import { shaver } from '../../sound';
import { coat, elephant, HAIRY, legs, mammoth } from './mammoth';
import words from './words';

/** The middle of her legs, and how large they stand there. */
const PLACE = { x: 0, y: -190 };
/**
 * The brush is enlarged by scale, the hairy picture by width. Both take this factor, or the two
 * pairs of legs would no longer coincide.
 */
const SIZE = 1.5;

const shaved = brush('hair', legs.smooth, { ...PLACE, scale: SIZE }, HAIRY);
const tool = razor(-265, -475);
/** On the outer side, off the way from one leg to the other. */
const home = { x: PLACE.x + 172, y: PLACE.y + 56 };
/**
 * Sits at (172, -134), the point where the level's own collider of radius 32 is also centred. The
 * picture is 112 wide, so the razor may graze its rim.
 */
const nestNode = picture('nest', nest, { ...home, width: 112, with: [use(StaysPut)] });

/**
 * The clip squashes the mammoth and swaps its frame at 0.3 but has no y for it, so the elephant
 * appears at this same height.
 */
const BODY = 100;
/** Off with the coat; the neighbours have a family. */
const undressed = clip('undressed', 1, {
  mammoth: {
    frame: { 0: mammoth, 0.3: elephant },
    scaleY: { 0: 1, 0.15: 0.94, 0.35: [1.04, 'quadOut'], 0.55: 1 },
  },
  coat: {
    opacity: { 0: 0, 0.3: 255 },
    x: { 0.3: 150, 0.9: 245 },
    y: { 0.3: 100, 0.6: [150, 'quadOut'], 1: [-395, 'quadIn'] },
    angle: { 0.3: 30, 1: 0 },
  },
  nest: { frame: { 0: nest, 0.6: chick }, y: { 0: home.y, 0.6: home.y, 0.75: home.y + 16, 0.9: home.y } },
});

export default level({
  words,
  scene: [
    snow({ horizon: -120 }),
    picture('shadow', groundShadow(540), { y: -362 }),
    picture('legs', legs.hairy, { ...PLACE, width: legs.hairy.width * SIZE }),
    shaved,
    picture('mammoth', mammoth, { y: BODY, width: 560 }),
    nestNode,
    picture('coat', coat, { x: 150, y: 100, width: 240, opacity: 0 }),
    tool,
  ],
  mark: { x: 0, y: -480 },
  rules: [
    Shaving,
    {
      daubs: [shaved.get(Daub)],
      daubOffset: [BLADE],
      items: [tool],
      cutHairSound: shaver,
      enough: 0.75,
      obstacles: [nestNode],
    },
  ],
  atTheWin: undressed,
  with: [use(CircleCollider, { offset: home, radius: 32 })],
});
