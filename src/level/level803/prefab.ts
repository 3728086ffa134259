/*
 * Sets up a level that is won by drawing a glass bowl round an astronaut's head. The blue-faced
 * astronaut belongs to the state before the stroke, the relieved one and the helmet to the state
 * after it. `drawable` turns these and the places to be reached into scene nodes and rules, and
 * `level` puts the nodes behind which space, rope, rocket and dog are listed.
 */
import dogFace from 'noto:dog-face';
import relieved from 'noto:relieved-face';
import rocket from 'noto:rocket';
import { drawable } from '../../component/draw-answer';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { node, type Picture, picture, use } from '../../engine';
import { drawn, line, space } from '../../look';
import { snap } from '../../sound';
import { breathless, helmet, suit } from './suit';
import words from './words';

/** The middle of his head. */
const HEAD = { x: -40, y: 50 };
/** From there to the middle of the glass bowl. */
const RADIUS = 140;

const astronaut = (name: string, face: Picture) =>
  node(name, HEAD, [picture('suit', suit, { y: -222 }), picture('head', face, { width: 216 })]);

/**
 * The hint refers to this dog, which already wears a helmet. Its face and glass are half the size
 * of the astronaut's: 108 against 216, and 150 against the drawn 300.
 */
const dog = node('dog', { x: 255, y: -420, angle: -16, with: [use(FloatEffect, { duration: 2 })] }, [
  picture('suit', suit, { y: -96, width: 190 }),
  picture('face', dogFace, { width: 108 }),
  picture('glass', helmet, { y: -4, width: 150 }),
]);

const rope = drawn('rope', 400, 300, line('M8 262C100 320 150 180 230 220S330 120 392 20', '#9fb1d6', 9));

/**
 * The glass in the helmet picture is centred at 148 of 310, 7 above the picture's middle, so
 * placing it at HEAD.y - 6 = 44 puts the glass at 51, round the head at 50. The places work out at
 * (-180, 50), (-40, 190) and (100, 50).
 */
const { scene, rules } = drawable({
  before: [astronaut('blue', breathless)],
  after: [astronaut('free', relieved), picture('helmet', helmet, { ...HEAD, y: HEAD.y - 6 })],
  // An arch from ear to ear is as good as a whole bowl.
  places: [
    { x: HEAD.x - RADIUS, y: HEAD.y },
    { x: HEAD.x, y: HEAD.y + RADIUS },
    { x: HEAD.x + RADIUS, y: HEAD.y },
  ],
  reach: 62,
  pencil: { x: -180, y: -420 },
  moment: { place: HEAD, sound: snap },
});

export default level({
  words,
  scene: [
    space({ sky: '#3b2a66', planet: '#f08fb0' }),
    picture('rope', rope, { x: 190, y: -60, width: 330 }),
    picture('rocket', rocket, { x: 300, y: 110, width: 150 }),
    dog,
    ...scene,
  ],
  rules,
  mark: { x: 0, y: -480 },
});
