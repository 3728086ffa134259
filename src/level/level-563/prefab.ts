/*
 * Builds a court where a big boy holds the basketball and a small one cries, plus a second set of
 * figures for the time they get along. Two factories fix the clothes, so a boy looks like the same
 * person in each of his poses. The cheerful pair and the dunk scene start inactive, and the rules
 * receive them together with the quarrelling pair.
 */
import basketball from 'noto:basketball';
import blushing from 'noto:beaming-face-with-smiling-eyes';
import crying from 'noto:crying-face';
import joy from 'noto:grinning-face-with-big-eyes';
import proud from 'noto:grinning-squinting-face';
import smirking from 'noto:smirking-face';
import { level } from '../../component/level';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import { type Arms, boy, colours, type Legs, meadow } from '../../look';
import { Level_563 } from './level';
import { hoop, net } from './pictures';
import words from './words';

const GROUND = -440;

/**
 * The options are spread last, so a caller can replace scale or y. Without a y of his own the boy
 * stands at -440 + 207 = -233.
 */
const bigBoy = (name: string, face: Picture, arms: Arms, options = {}, holds?: Picture) =>
  boy(
    name,
    {
      build: 'adult',
      face,
      arms,
      holds,
      holdsWidth: 92,
      shirt: colours.plum,
      detailColour: '#c98bab',
      trousers: colours.steel,
      hair: 'spiky',
      hairColour: '#8a4a2a',
    },
    { scale: 1.3, y: GROUND + 207, ...options },
  );
const smallBoy = (name: string, face: Picture, arms: Arms, options = {}, legs: Legs = 'stand') =>
  boy(
    name,
    { face, arms, legs, shirt: colours.cool, detailColour: '#d3f0ff' },
    { y: GROUND + 132, ...options },
  );

const big = bigBoy('big', smirking, ['hips', 'up'], { x: -235, width: 214, anchorX: 0.35 }, basketball);
const small = smallBoy('small', crying, 'up', { x: 180 });
const bigPos = bigBoy('big-friend', blushing, ['hips', 'reach'], { x: -130, active: false });
const smallPos = smallBoy('small-friend', joy, ['reach', 'hips'], { x: 70, active: false });

const court = meadow({
  horizon: -120,
  grass: '#7fcdb0',
  sky: '#d5ecfb',
  trees: 'round',
  sun: 'left',
  flowers: false,
});
const pole = { x: 232, y: GROUND + 330 };
/**
 * Both nets and the dunk clip read this point. The ball peaks 70 above it, at y 266, and has
 * fallen to 126 by key 0.6, so moving the ring moves the throw along.
 */
const ring = { x: 162, y: 196 };

/** Up, over the ring, and down through it. */
const dunk = clip('dunk', 1, {
  ball: {
    x: { 0: 30, 0.35: [ring.x, 'quadOut'] },
    y: { 0: 262, 0.35: [ring.y + 70, 'quadOut'], 0.6: [ring.y - 70, 'quadIn'], 1: [GROUND + 60, 'quadIn'] },
  },
  net: { scaleY: { 0.5: 1, 0.6: 1.25, 0.8: 1 } },
});
/**
 * The dunk clip addresses its tracks to the names ball and net, so these children must keep them.
 * The small boy sits at y -440 + 530 = 90, right above the big one on the same x.
 */
const scene1 = node('friends', { active: false, with: [use(Figure, { clips: [dunk, clip('rest', 1)] })] }, [
  picture('ball', basketball, { x: 30, y: 262, width: 108 }),
  picture('net', net, { ...ring, anchorY: 0.9 }),
  smallBoy('small', proud, 'up', { x: -30, y: GROUND + 530 }, 'sit'),
  bigBoy('big', joy, 'up', { x: -30 }),
]);
const basket = picture('basket', net, { ...ring, anchorY: 0.9 });
const scene0 = node('quarrel', {}, [basket, big, small, bigPos, smallPos]);

export default level({
  words,
  scene: [court, picture('hoop', hoop, pole), scene0, scene1],
  mark: { x: 220, y: -200 },
  base: { bgNode: [court] },
  rules: [Level_563, { big, small, bigPos, smallPos, scene1 }],
});
