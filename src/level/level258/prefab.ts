/*
 * Builds a belt that is wider than the area around it, with three boxes in view and a fourth,
 * which carries a cat, beyond the right edge. Belt, boxes, cat and bubble are children of content,
 * so Level258 moves them all by its x, while the area stays still and takes the touches.
 */
import catPicture from 'noto:grinning-cat';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import {
  box,
  carton,
  circle,
  colours,
  drawn,
  drawnRound,
  hall,
  line,
  oval,
  row,
  says,
  shade,
  tint,
} from '../../look';
import { meow } from '../../sound';
import { Level258 } from './level';
import words from './words';

/**
 * Placed at x 560, the belt reaches from -390 to 1510. Pulled to the left by 750, it still ends at
 * 760, so no gap opens in an area of that width.
 */
const BELT = { width: 1900, y: -250 };
const belt = drawn(
  'belt',
  BELT.width,
  300,
  row(7, (i) => box(90 + i * 280, 60, 34, 236, shade(colours.steel), 6)),
  box(0, 0, BELT.width, 84, colours.steel, 42),
  box(0, 0, BELT.width, 18, tint(colours.steel, 0.25), 9),
  row(24, (i) => circle(42 + i * 79, 50, 21, colours.grey) + circle(42 + i * 79, 50, 9, shade(colours.grey))),
);

const UP = BELT.y + 240;
/**
 * Shifts the centre by 0.43 of the difference in width, so that all sizes stand on the belt: 215
 * goes up by 6.45, 190 down by 4.3.
 */
const carry = (name: string, x: number, colour: string, width = 200) =>
  picture(name, carton(false, colour), { x, y: UP + (width - 200) * 0.43, width });
const boxes = [
  carry('case1', -240, '#d9a765', 190),
  carry('case2', -5, '#c98f5a', 215),
  carry('case3', 232, '#e0b678', 190),
  carry('case4', 610, '#d9a765', 215),
];

/** It hangs down from the cat, and only its tip can be seen from here. */
const FUR = '#ffb52e';
/**
 * Anchored at its upper right corner, it swings from the cat. Its left edge is at 610 - 300 = 310,
 * inside the area's edge at 375, while the fourth box only starts at 502.5.
 */
const tail = picture(
  'tail',
  drawnRound(
    'tail',
    { left: -300, top: 10, right: -40, bottom: 208 },
    line('M-56 30Q-122 30 -120 110Q-116 188 -190 192Q-244 192 -282 158', FUR, 24),
    line('M-272 168L-282 158', '#e8863a', 24),
  ),
  { x: -40, y: -10, anchorX: 1, anchorY: 1 },
);
const cat = node('cat', { x: 610, y: UP + 150 }, [
  tail,
  picture('body', drawn('body', 150, 120, oval(75, 70, 70, 50, FUR)), { y: -20 }),
  picture('head', catPicture, { y: 40, width: 150 }),
]);
/**
 * Centred over the box at 232, it would reach 412 and leave the area; at 165 it ends at 345.
 */
const doubt = says(
  'doubt',
  words.doubt.zh,
  { x: 165, y: UP + 165, active: false },
  { width: 360, height: 100, tail: 'middle', size: 42 },
);
/**
 * The path starts at content, where the clip plays, so both names have to match the nodes. The
 * tail is back at 0 after 0.8 and then rests until 1.6.
 */
const wagging = clip(
  'wagging',
  1.6,
  { 'cat/tail': { angle: { 0: 0, 0.4: [-7, 'sineInOut'], 0.8: [0, 'sineInOut'] } } },
  0,
);

const content = node('content', { with: [playing(wagging)] }, [
  picture('belt', belt, { x: 560, y: BELT.y }),
  ...boxes,
  cat,
  doubt,
]);
const area = node('area', { width: 750, height: 1100 }, [content]);

export default level({
  words,
  scene: [hall({ wall: '#d3dccb', floor: '#a99f8a', light: false }), area],
  rules: [
    Level258,
    {
      touchNode: area,
      content,
      case1: boxes[0],
      case2: boxes[1],
      case3: boxes[2],
      case4: boxes[3],
      doubt,
      cat,
      meow,
    },
  ],
  mark: { x: -60, y: -250 },
});
