/*
 * Puts a second frog above the one from `frogAndFlies` and plays the kiss once the level is won.
 * The shared component supplies the hunt for flies, both its nodes and its rules; what is added
 * here is the bride, her refusal and the closing clip. That clip finds its nodes by name, so a
 * renamed node needs the same change in the clip's keys.
 */
import kiss from 'noto:kiss-mark';
import heart from 'noto:red-heart';
import { frogAndFlies, frogBody, frogEyes, pond, seat, swarm } from '../../component/frog';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { clip, node, picture } from '../../engine';
import { hatPicture, says } from '../../look';
import { pop } from '../../sound';
import words from './words';

/** She sits above him, and flies buzz between them. */
const HER = { x: 0, y: 175 };
/** So far below her is the middle of her lily pad. */
const PAD = 84;
const bride = node('bride', { ...HER, scale: 0.72 }, [
  picture('body', frogBody, { color: '#ffe0f0' }),
  ...frogEyes().eyes,
  picture('bow', hatPicture('flower'), { x: 6, y: 142, width: 170 }),
]);
const flies = swarm([
  { x: -235, y: -20 },
  { x: -85, y: 5 },
  { x: 95, y: -5 },
  { x: 245, y: -30 },
]);
/**
 * Both parts come from one call and belong together: the scene is spread between the bride and the
 * kiss mark, the rules go in whole.
 */
const { scene, rules } = frogAndFlies(flies, heart, pop);
const refusal = says('refusal', words.flies.zh, { x: 225, y: 265 }, { width: 250, height: 116, size: 34 });
const love = hearts('love', { width: 320, rise: 260 }, { y: -120, active: false });

/** Her lily pad drifts over to his, and she with it, until her mouth is at his cheek. */
const WITH_HIM = { x: 205, y: -300 };
/**
 * Seat and bride share times and easings, and her seat stays `PAD` lower at both ends: 175 and 91
 * at the start, -300 and -384 at 0.5. Change one track without the other and she slides off her
 * pad. The kiss mark and the hearts wait until she has arrived.
 */
const kisses = clip('kisses', 1.6, {
  refusal: { active: { 0: false } },
  'her-seat': {
    x: { 0: HER.x, 0.5: [WITH_HIM.x, 'quadOut'] },
    y: { 0: HER.y - PAD, 0.5: [WITH_HIM.y - PAD, 'quadIn'] },
  },
  bride: {
    x: { 0: HER.x, 0.5: [WITH_HIM.x, 'quadOut'] },
    y: { 0: HER.y, 0.5: [WITH_HIM.y, 'quadIn'] },
    angle: { 0: 0, 0.5: 0, 0.7: 16, 0.9: 6, 1.1: 14 },
  },
  smack: { scale: { 0: 0, 0.5: 0, 0.7: [1, 'backOut'] } },
  love: { active: { 0: false, 0.6: true } },
});

export default level({
  words,
  scene: [
    pond({ horizon: 165 }),
    picture('seat', seat, { y: -440 }),
    picture('her-seat', seat, { x: HER.x, y: HER.y - PAD, width: 300 }),
    bride,
    ...scene,
    picture('smack', kiss, { x: 112, y: -322, width: 76, angle: -16, scale: 0 }),
    refusal,
    love,
  ],
  mark: { x: -220, y: -480 },
  rules: [...rules],
  atTheWin: kisses,
});
