/*
 * Puts a beaming face under two layers that can be rubbed off, clown's paint and then cream on
 * top. The layers share a place, a size and an outline. DaubGame gets them in the order of
 * rubbing, while the scene lists them the other way round, because what comes later lies on top.
 * The stars wait unseen for the second layer to be done.
 */
import balloon from 'noto:balloon';
import beaming from 'noto:smiling-face-with-smiling-eyes';
import sparkles from 'noto:sparkles';
import { Daub, ovalOutline, wiped } from '../../component/daub';
import { DaubGame } from '../../component/daub-game';
import { level } from '../../component/level';
import { node, picture, use } from '../../engine';
import { box, circle, colours, drawn, hairPicture, oval, room, row, shape, tint } from '../../look';
import { star } from '../../sound';
import { Level_391 } from './level';
import words from './words';

/**
 * The head and both layers stand here, so that they move together.
 */
const HEAD = { x: 0, y: 10 };
const SIZE = 360;
const MIDDLE = SIZE / 2;

/**
 * The pairs are 136 apart, at 112 and 248, which is 68 to either side of the middle.
 */
const paint = drawn(
  'paint',
  SIZE,
  SIZE,
  circle(MIDDLE, MIDDLE, 166, '#fffdf8'),
  row(2, (i) =>
    shape(
      `M${112 + i * 136} 66L${138 + i * 136} 136L${112 + i * 136} 206L${86 + i * 136} 136Z`,
      colours.cool,
    ),
  ),
  row(2, (i) => circle(112 + i * 136, 136, 15, '#3a2a2c')),
  circle(MIDDLE, 190, 34, colours.red) + circle(MIDDLE - 10, 178, 9, tint(colours.red, 0.5)),
  shape('M82 226Q180 330 278 226Q270 300 180 306Q90 300 82 226Z', colours.red),
);
/**
 * Eleven dabs at steps of 0.571 radians, a full turn divided by 11, so the ring closes. They reach
 * 116 + 52 = 168 from the middle, just past the paint's 166.
 */
const cream = drawn(
  'cream',
  SIZE,
  SIZE,
  circle(MIDDLE, MIDDLE, 160, '#ffe9f0'),
  row(11, (i) =>
    circle(
      MIDDLE + 116 * Math.cos(i * 0.571),
      MIDDLE + 116 * Math.sin(i * 0.571),
      52,
      i % 2 ? '#fff6f9' : '#ffdbe7',
    ),
  ),
  circle(MIDDLE, MIDDLE, 74, '#fff6f9'),
  circle(136, 120, 22, colours.red) +
    circle(236, 214, 22, colours.red) +
    oval(190, 150, 26, 9, '#8a5a33') +
    oval(130, 226, 24, 9, '#8a5a33'),
);
/**
 * A circle of 158, a little inside the cream's disc of 160 and the paint's of 166.
 */
const outline = ovalOutline(MIDDLE, MIDDLE, 158, 158);
/**
 * Index 0 for the rules, with the threshold 0.6. The paint is index 1, with 0.7.
 */
const first = wiped('cream', cream, HEAD, outline);
const second = wiped('paint', paint, HEAD, outline);

/**
 * onFull(1) turns it on, together with the sound and the win.
 */
const starNode = picture('stars', sparkles, { x: 190, y: 190, width: 150, active: false });
/** It ends below the screen. */
const dress = drawn(
  'dress',
  420,
  1000,
  shape('M110 30Q210 74 310 30Q400 80 414 420V1000H6V420Q20 80 110 30Z', colours.purple),
  row(24, (i) => circle(90 + (i % 3) * 120, 150 + Math.floor(i / 3) * 100, 17, tint(colours.purple, 0.4))),
  box(176, 0, 68, 70, '#fcc21b', 20),
);

/**
 * Kept by name because the rules take it as bgNode besides the scene.
 */
const ground = room({ wall: '#ffe0a6', pattern: 'dots', floor: '#c98a5e', window: 'none', horizon: -330 });

/**
 * The hair is enlarged by 340 / 146, about 2.3, to go with a face 340 wide. A new order in daubs
 * would break onFull(), which goes by index.
 */
export default level({
  words,
  scene: [
    ground,
    picture('balloon', balloon, { x: -270, y: 170, width: 140 }),
    picture('dress', dress, { y: -630 }),
    node('head', HEAD, [
      picture('face', beaming, { width: 340 }),
      picture('hair', hairPicture('bob', '#7a4a2e'), { y: -5, scale: 340 / 146 }),
    ]),
    second,
    first,
    starNode,
  ],
  rules: [Level_391, { bgNode: [ground], starNode, starSound: star }],
  with: [use(DaubGame, { daubs: [first.get(Daub), second.get(Daub)] })],
  mark: { x: 250, y: -430 },
});
