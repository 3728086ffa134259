/*
 * Builds the camp at night: a hungry man on a log, a pot over the fire, and two goods to drag.
 * Most places are offsets from `FIRE` or `HIM`, so a group moves as one. Man and food each exist
 * in two states, of which the second starts inactive until the food reaches the fire.
 */
import can from 'noto:canned-food';
import yummy from 'noto:face-savoring-food';
import flames from 'noto:fire';
import tent from 'noto:tent';
import exhausted from 'noto:tired-face';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { man, night } from '../../look';
import { Level_448 } from './level';
import { glow, grilled, hearth, log, poles, pot as potPicture, raw } from './pictures';
import words from './words';

const FIRE = { x: 140, y: -226 };
/** The food's place over the fire, as the rules know it. */
const PLACE = { x: 193.707, y: -7.819 };

const HIM = { x: -196, y: -44, scale: 1.2 };
const looks = {
  shirt: '#c9634f',
  trousers: '#7a6a52',
  hair: 'curly',
  legs: 'sit',
} as const;
const face0 = man('hungryMan', { ...looks, face: exhausted, arms: 'crossed' }, HIM);
const face1 = man('fedMan', { ...looks, face: yummy, arms: 'up' }, { ...HIM, active: false });

/**
 * Both scales start and end at 1, so the flame doesn't jump between rounds.
 */
const flicker = clip(
  'flicker',
  0.7,
  { '.': { scaleY: { 0: 1, 0.2: 1.07, 0.4: 0.96, 0.7: 1 }, scaleX: { 0: 1, 0.3: 0.96, 0.7: 1 } } },
  0,
);
/**
 * Anchored near its foot, so the flicker stretches the flame upwards and its base stays on the
 * hearth.
 */
const fire = picture('fire', flames, {
  x: FIRE.x,
  y: FIRE.y - 64,
  width: 170,
  anchorY: 0.1,
  with: [use(Figure, { clips: [flicker] })],
});

/** It hangs by its handle. */
const pot = picture('pot', potPicture, { x: FIRE.x, y: FIRE.y + 154, anchorY: 0.855 });
/**
 * Marks where the pot hangs at first; the rules measure from here how far it has been pulled.
 */
const potPos = node('potPlace', { x: pot.values.x, y: pot.values.y });

const food0 = picture('0', raw, { x: -150, y: -260, width: 210 });
/**
 * Shifted so that `PLACE`, counted from this node, falls over the fire: 140 - 193.707 + 193.707 =
 * 140 across, and -226 + 56 = -170 up. `PLACE` has to equal `OVER_FIRE` in the rules.
 */
const moveResetNode = node('goods', { x: FIRE.x - PLACE.x, y: FIRE.y + 56 - PLACE.y }, [
  food0,
  picture('1', can, { x: 110, y: -262, width: 118 }),
]);
/**
 * At the same point, (140, -170), where the raw food's glide ends, so the swap doesn't shift it.
 */
const food1 = node('grilled', { x: FIRE.x, y: FIRE.y + 56, active: false }, [
  picture('sausages', grilled, { width: 250, with: [use(FloatEffect, { duration: 1, delayRand: 0 })] }),
]);

export default level({
  words,
  scene: [
    night({ horizon: -40, sky: '#31506e', ground: '#35654f', moon: false }),
    picture('tent', tent, { x: 236, y: 20, width: 250 }),
    picture('glow', glow, { x: FIRE.x, y: FIRE.y + 20 }),
    picture('log', log, { x: HIM.x, y: HIM.y - 116, width: 270 }),
    face0,
    face1,
    picture('hearth', hearth, { x: FIRE.x, y: FIRE.y - 66 }),
    fire,
    picture('poles', poles, { x: FIRE.x, y: FIRE.y + 98 }),
    potPos,
    pot,
    food1,
    moveResetNode,
  ],
  mark: { x: 236, y: -440 },
  rules: [Level_448, { pot, potPos, face0, face1, food0, food1, fire, moveResetNode }],
});
