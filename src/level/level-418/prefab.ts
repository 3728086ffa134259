/*
 * Places the two fighters, their health bars and a cake between them, and connects it all to
 * `Level_418`. Taps land on plain nodes laid over the fighters, not on the fighters themselves.
 * Left parts go to the fields with 0, right ones to those with 1, and a swapped pair would make
 * the wrong fighter react.
 */
import flash from 'noto:collision';
import cakePicture from 'noto:shortcake';
import { level } from '../../component/level';
import { Figure, node, picture } from '../../engine';
import { barFilling, barGround, colours, room, table } from '../../look';
import { splash, thud, whoosh } from '../../sound';
import { fighter } from './fighters';
import { Level_418 } from './level';
import words from './words';

/**
 * Distance of each fighter from the middle. Touch areas, health bars and flashes use it too and
 * stay in line with her.
 */
const APART = 190;
const a = fighter('a', -APART, { hair: 'ponytail', shirt: colours.cool, skirt: colours.cool, arms: 'hips' });
const b = fighter('b', APART, {
  hair: 'bob',
  hairColour: '#c9823d',
  shirt: colours.green,
  skirt: colours.green,
  arms: 'hips',
});
/**
 * 300 wide with centres 380 apart, so the two areas leave a gap of 80 and no tap can hit both.
 */
const touch = (name: string, x: number) => node(name, { x, y: -120, width: 300, height: 420 });
const [girl0, girl1] = [touch('left', -APART), touch('right', APART)];

/**
 * Anchored at its left end, the filling shrinks from the right as its width falls. Its 250 must
 * equal `HEALTH` in `level.ts`; the ground is 16 wider and leaves a rim of 8 on either side.
 */
const health = (name: string, x: number, colour: string) => {
  const filling = picture('filling', barFilling(250, 36, colour), { x: -125, anchorX: 0 });
  return { filling, bar: picture(name, barGround(266, 44), { x, y: 250 }, [filling]) };
};
const [health0, health1] = [health('health0', -APART, colours.cool), health('health1', APART, colours.green)];
/**
 * Hidden until a hit: `Level_418` shows it when the blow lands and hides it when the clip ends.
 */
const light = (name: string, x: number) => picture(name, flash, { x, y: 70, width: 190, active: false });
const [hitLightNode0, hitLightNode1] = [light('hit0', -APART), light('hit1', APART)];
const bgNode = room({
  wall: '#fbe0b4',
  pattern: 'dots',
  floor: '#c98b6a',
  window: 'none',
  rug: colours.plum,
  horizon: -210,
});

export default level({
  words,
  scene: [
    bgNode,
    picture('table', table(210, 150, '#a8694a'), { y: -250 }),
    picture('cake', cakePicture, { y: -140, width: 120 }),
    health0.bar,
    health1.bar,
    a,
    b,
    hitLightNode0,
    hitLightNode1,
    girl0,
    girl1,
  ],
  mark: { x: 0, y: -450 },
  rules: [
    Level_418,
    {
      girl0,
      girl1,
      girl0Sp: a.get(Figure),
      girl1Sp: b.get(Figure),
      girl0Progress: health0.filling,
      girl1Progress: health1.filling,
      hitLightNode0,
      hitLightNode1,
      girlHit0: thud,
      girlHit1: splash,
      attackAudioClip: whoosh,
      bgNode: [bgNode],
    },
  ],
});
