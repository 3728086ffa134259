/*
 * Sets up an astronaut in space with four rocks around him. Bodies and looks are kept apart: balls
 * and a solid carry the physics, and the pictures inside them only float. The nodes are built
 * first, since the rules for Level_53 pull their RigidBody, Man and ClipPlayer out of the same
 * objects that stand in the scene. Level_53 then sends the rocks towards the man once the line is
 * drawn.
 */
import scared from 'noto:fearful-face';
import dizzy from 'noto:grinning-face-with-sweat';
import satellite from 'noto:satellite';
import { FloatEffect } from '../../component/float-effect';
import { ball, bang, lineLevel, solid } from '../../component/line-game';
import { Man } from '../../component/protect-men';
import { ClipPlayer, picture, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { circle, colours, drawn, line, man, partOf, shade, shape, space } from '../../look';
import { hit } from '../../sound';
import { Level_53 } from './level';
import words from './words';

/**
 * The colour is part of the name, so differently coloured rocks get different names. The lighter
 * shape lies over the darker one and leaves a shaded edge at the right and below.
 */
const rockPicture = (colour: string) =>
  drawn(
    `space-rock${colour}`,
    130,
    130,
    shape('M20 40Q30 10 66 8Q104 6 118 40Q130 76 106 104Q76 130 40 116Q4 96 20 40Z', shade(colour)),
    shape('M20 40Q30 10 66 8Q98 8 104 40Q108 76 86 96Q60 112 34 104Q6 88 20 40Z', colour),
    circle(52, 40, 13, shade(colour)) + circle(76, 72, 10, shade(colour)) + circle(40, 80, 8, shade(colour)),
  );
/**
 * Listed as x, y, width and colour; the casts are needed because mixed rows are typed as string or
 * number. The first rock is 305 across and 210 up from the man, about 370 away, so at 130 units a
 * second it needs about 2.8 seconds to his middle if nothing slows it.
 */
const rocks = [
  [-305, 60, 104, '#9c8fb5'],
  [300, 60, 92, '#b59a8f'],
  [-290, -440, 88, '#8fa5b5'],
  [280, -470, 110, '#a98fb5'],
].map(([x, y, width, colour], i) =>
  ball(
    `rock${i}`,
    { x: x as number, y: y as number, width: width as number },
    { type: 'dynamic', tag: 1, restitution: 0.4 },
    [
      picture('look', rockPicture(colour as string), {
        width: (width as number) * 1.04,
        with: [use(FloatEffect)],
      }),
    ],
  ),
);

const SUIT = '#eef2f7';
const traveller = man(
  'traveller',
  {
    face: scared,
    hair: undefined,
    shirt: SUIT,
    trousers: SUIT,
    shoes: colours.grey,
    arms: 'up',
    legs: 'run',
    shadow: false,
    detail: 'belt',
    detailColour: colours.go,
  },
  { scale: 0.72, angle: 14, with: [use(FloatEffect)] },
  [
    picture(
      'helmet',
      drawn(
        'helmet',
        200,
        200,
        circle(100, 100, 92, 'rgba(190,230,255,.28)'),
        `<circle cx="100" cy="100" r="90" fill="none" stroke="${SUIT}" stroke-width="14"/>`,
        line('M44 76Q58 44 90 38', '#ffffff', 9),
      ),
      { y: 90, width: 182 },
    ),
  ],
);
/**
 * The upright box is what rocks meet; the tilted traveller inside is only its look. Rocks aim at
 * this node, so moving it moves their target too.
 */
const astronaut = solid('man', { x: 0, y: -150, width: 110, height: 210, angle: 0 }, {}, [traveller], Man);

const bombAnim = bang();

/**
 * The first rock is passed as stone and the rest as others, so a rock added to the list joins the
 * others by itself.
 */
export default lineLevel({
  words,
  scene: [
    space({ sky: '#23305e', planet: colours.mint }),
    picture('satellite', satellite, { x: 70, y: 250, width: 100, angle: 10, with: [use(FloatEffect)] }),
    astronaut,
    ...rocks,
    bombAnim,
  ],
  ink: '#8fe3ff',
  watch: { x: -318, y: 290 },
  mark: { x: 0, y: 150 },
  rules: [
    Level_53,
    {
      stone: rocks[0].get(RigidBody),
      others: rocks.slice(1).map((one) => one.get(RigidBody)),
      man: astronaut.get(Man),
      bombAnim: bombAnim.get(ClipPlayer),
      stoneSoundContact: hit,
      face: partOf(traveller),
      glad: dizzy,
    },
  ],
});
