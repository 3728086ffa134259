/*
 * Builds a street with a blank sign, a garage, a parked car and its angry owner. The question is
 * part of the scene, and its middle words are a separate node lying over a gap, so that they can
 * be dragged away. When loaded, Level13 makes the gap as wide as the words and shifts the question
 * under them. Once they are let go on the ring, the owner's face changes and the clip drives the
 * car off.
 */
import bucket from 'noto:bucket';
import brush from 'noto:paintbrush';
import angry from 'noto:pouting-face';
import glad from 'noto:relieved-face';
import { level } from '../../component/level';
import { TouchDragger } from '../../component/touch-dragger';
import { TouchSound } from '../../component/touch-sound';
import { ClipPlayer, clip, Layout, label, node, type Picture, picture, use } from '../../engine';
import {
  box,
  car as carPicture,
  circle,
  colours,
  drawn,
  line,
  man,
  partOf,
  row,
  shade,
  street,
  tint,
} from '../../look';
import { horn } from '../../sound';
import { Level13 } from './level';
import words from './words';

/**
 * The three labels share this size, so that the loose words look like part of the sentence.
 */
const SIZE = 46;

// ---- The question, in three parts ----------------------------------------------------------------------

const gap = node('gap', { height: SIZE });
/**
 * Level13 has the layout updated after widening the gap, and only then reads where the gap lies.
 * The height of 377 must match that of PLACE in the level, or the words leave their line.
 */
const question = node('question', { y: 377, with: [use(Layout, { spacingX: 10, grows: true })] }, [
  label('before', words.before.zh, { size: SIZE, color: colours.ink }),
  gap,
  label('after', words.after.zh, { size: SIZE, color: colours.ink }),
]);
/**
 * The label must stay the first child: its width sets that of the gap and the scale of the words
 * on the sign.
 */
const noParking = node('words', { width: 290, height: 96, with: [use(TouchDragger), use(TouchSound)] }, [
  label('label', words.noParking.zh, { size: SIZE, color: '#9c3a2a' }),
]);

// ---- The street ----------------------------------------------------------------------------------------

const RADIUS = 165;
/**
 * Ring and post share this point. The post hangs from it by its top end, and the ring, later in
 * the scene, covers that end.
 */
const SIGN = { x: -190, y: 70 };
/**
 * The picture is 8 taller than wide, for the darker disc that shows below as an edge. The white
 * disc is 2 * (165 - 28) = 274 across, so words fitted to 250 leave 12 free on either side.
 */
const ring = picture(
  'ring',
  drawn(
    'ring',
    2 * RADIUS,
    2 * RADIUS + 8,
    circle(RADIUS, RADIUS + 8, RADIUS, shade(colours.red)),
    circle(RADIUS, RADIUS, RADIUS, colours.red),
    circle(RADIUS, RADIUS, RADIUS - 28, colours.white),
  ),
  SIGN,
);
const post = drawn(
  'post',
  150,
  360,
  `<ellipse cx="75" cy="344" rx="68" ry="12" fill="rgba(0,0,0,.14)"/>`,
  box(62, 0, 26, 344, '#8d97a5', 6),
  box(62, 0, 9, 344, '#b4bcc8', 5),
);

const WALL = '#f3d9a4';
const garage = drawn(
  'garage',
  380,
  380,
  box(10, 40, 360, 340, WALL),
  box(346, 40, 24, 340, shade(WALL)),
  box(0, 10, 380, 44, '#b5655c', 10),
  box(0, 10, 380, 14, tint('#b5655c', 0.25), 7),
  box(44, 96, 290, 284, '#6d7f99', 8),
  row(5, (i) => box(54, 106 + i * 55, 270, 47, '#93a6c2', 5)),
  line('M168 344H210', '#55657f', 9),
);

/**
 * The clip finds the car by this name and starts it from x 182, so a new place here needs the same
 * number there. At x 900 its left end is at 900 - 185 = 715, well past the edge at 375.
 */
const car = picture('car', carPicture('#8f6fd1'), { x: 182, y: -350, width: 370 });
const owner = man('owner', { face: angry, arms: 'hips', shirt: colours.fresh }, { x: 175, y: -180 });

/**
 * These can be dragged just like the words, but Level13 isn't given them, so they have no effect
 * on the outcome.
 */
const tool = (name: string, frame: Picture, x: number, y: number) =>
  picture(name, frame, { x, y, width: 130, with: [use(TouchDragger), use(TouchSound)] });
const tools = [tool('bucket', bucket, -255, -440), tool('brush', brush, -130, -455)];

/** The car thinks better of it. */
const leaves = clip('leaves', 1.6, {
  car: { x: { 0.3: 182, 1.5: [900, 'quadIn'] }, angle: { 0: 0, 0.15: 3, 0.3: 0 } },
});

export default level({
  words,
  scene: [
    street({ horizon: -200, sky: '#dcd6f7', houses: ['#e7a0a8', '#f6c585', '#a9c7e8', '#b9a4dd'] }),
    picture('garage', garage, { x: 185, y: -20 }),
    picture('post', post, { x: SIGN.x, y: SIGN.y, anchorY: 1 }),
    ring,
    owner,
    car,
    ...tools,
    question,
    noParking,
  ],
  rules: [
    Level13,
    {
      textNode: noParking,
      middleNode: gap,
      redCircleNode: ring,
      neighbour: partOf(owner),
      gladNeighbour: glad,
      honk: horn,
    },
  ],
  prompt: null,
  mark: { x: -40, y: -110 },
  with: [use(ClipPlayer, { clips: [leaves] })],
});
