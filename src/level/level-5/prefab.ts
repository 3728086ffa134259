/*
 * Builds a room where a portrait on a rail covers a hole in the wall and the raccoon in it. The
 * eyes are children of the portrait, so they travel with it until Level_5 switches them off, 16
 * units from the start. Once the portrait is past OPEN, Level_5 slides it to its right end and
 * fades in endWordNode.
 */
import cactus from 'noto:cactus';
import cat from 'noto:cat';
import raccoon from 'noto:raccoon';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { at, box, circle, colours, drawn, faded, line, oval, room, shade, shape, woman } from '../../look';
import { doorOpen } from '../../sound';
import { Level_5 } from './level';
import words from './words';

/**
 * START has to lie within the rail's ends in level.ts, -290 and 0, and left of OPEN at -60. From
 * here the portrait must go more than 165 to the right.
 */
const [START, Y] = [-225, 40];

/** A lady of long ago. Where her eyes should be, there are holes. */
const portrait = drawn(
  'portrait',
  300,
  380,
  box(0, 8, 300, 372, shade('#c9973b'), 16),
  box(0, 0, 300, 372, '#c9973b', 16),
  box(24, 24, 252, 324, '#5f7f73', 6),
  shape('M40 348Q60 250 150 246Q240 250 260 348Z', '#7d3f5d'),
  oval(150, 150, 88, 100, '#5b3a29'),
  oval(150, 168, 62, 78, '#f4cfa8'),
  shape('M88 150Q100 84 150 96Q204 84 212 150Q180 112 150 112Q116 112 88 150Z', '#5b3a29'),
  line('M136 212Q150 222 166 210', '#b4534c', 6),
  line('M148 172L142 192L152 194', '#dba980', 5),
  oval(124, 160, 16, 11, '#2a2020') + oval(178, 160, 16, 11, '#2a2020'),
  circle(150, 262, 10, colours.yellow),
);
/** It hangs from a rail, and can be slid along it. */
const rail = drawn(
  'rail',
  750,
  24,
  box(0, 4, 750, 14, shade(colours.wood)),
  box(0, 2, 750, 10, colours.wood),
);
/**
 * At y 202 in the portrait these straps bridge the gap between the frame's top edge and the rail.
 */
const hangers = drawn(
  'hangers',
  200,
  44,
  box(6, 0, 12, 44, shade('#c9973b'), 5),
  box(182, 0, 12, 44, shade('#c9973b'), 5),
);
/**
 * Slightly smaller than the dark oval in the portrait, 14 by 9 against 16 by 11, so a dark edge
 * remains round the white.
 */
const eye = drawn('eye', 30, 20, oval(15, 10, 14, 9, '#ffffff'), circle(15, 10, 6, '#2a2020'));
/** They look to and fro, wherever one stands. */
const wandering = clip(
  'wandering',
  3,
  { '.': { x: { 0: -3, 1: [4, 'sineInOut'], 1.6: 4, 2.4: [-3, 'sineInOut'], 3: -3 } } },
  0,
);
/**
 * The offsets come from the holes in the drawing. Its middle is at 150, 190 and the left hole at
 * 124, 160, which gives x -26 and y 30, as y grows upwards here. Move the holes and these must
 * follow.
 */
const eyes = node('eyes', { with: [playing(wandering)] }, [
  picture('left', eye, { x: -26, y: 30 }),
  picture('right', eye, { x: 28, y: 30 }),
]);
const roleNode = picture('portrait', portrait, { x: START, y: Y }, [
  picture('hangers', hangers, { y: 202 }),
  eyes,
]);

/** What the picture was to hide. */
const hole = drawn(
  'hole',
  250,
  290,
  shape('M30 40L96 8L190 20L240 100L226 220L150 282L50 262L8 160Z', shade('#d3a184')),
  shape('M42 50L98 22L184 32L226 104L212 212L148 266L60 250L22 158Z', '#3b2a33'),
  faded(0.5, at(0, 0, line('M8 160L-6 190M240 100L262 92M150 282L160 300', '#a97c63', 5))),
);
/**
 * Starts transparent, and Level_5 raises its opacity to 255 on winning. It hangs at the hole and
 * not on the portrait, so it stays with the raccoon when the portrait slides away.
 */
const endWordNode = node('caught', { x: START - 6, y: Y + 6, opacity: 0 }, [
  picture('blush', drawn('wow', 300, 320, line('M32 61L8 42M150 30V8M268 61L292 42', colours.yellow, 10))),
]);

/**
 * Hole, raccoon and yellow strokes must come before roleNode, or they would show in front of the
 * portrait from the start.
 */
export default level({
  words,
  scene: [
    room({ wall: '#f1c9b1', window: 'none', horizon: -240 }),
    picture('rail', rail, { y: Y + 216 }),
    picture('hole', hole, { x: START, y: Y }),
    picture('raccoon', raccoon, { x: START - 20, y: Y + 16, width: 190 }),
    endWordNode,
    roleNode,
    woman('aunt', { arms: 'hips' }, { x: 235, y: -250 }),
    picture('cat', cat, { x: -40, y: -420, width: 170 }),
    picture('cactus', cactus, { x: -290, y: -340, width: 130 }),
  ],
  mark: { x: 110, y: -525 },
  rules: [Level_5, { roleNode, eyes, endWordNode, slideSound: doorOpen }],
});
