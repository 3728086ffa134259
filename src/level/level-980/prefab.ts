/*
 * Builds six iron blocks with faces and hands their common parent to Level_980, which makes each
 * child heavy and ready to be dragged. A block starts as a list of corners around its own centre;
 * the same list gives both the drawing and the solid outline, so what is seen and what collides
 * agree.
 */
import { level } from '../../component/level';
import { solidShape } from '../../component/line-game';
import { toyBoxWalls } from '../../component/toy-box';
import { node, type Point, picture } from '../../engine';
import { circle, colours, drawn, line, room, shade, shape, tint } from '../../look';
import { anvil } from '../../sound';
import { Level_980 } from './level';
import words from './words';

/**
 * The corners run counterclockwise from the right, turned by some degrees. A turn of 90 puts the
 * first one on top: the wedge with radius 116 gets about (0, 116), (-100, -58) and (100, -58).
 */
const regular = (corners: number, radius: number, turn = 0): Point[] =>
  Array.from({ length: corners }, (_, index) => {
    const angle = ((index / corners) * 360 + turn) * (Math.PI / 180);
    return { x: Math.cos(angle) * radius, y: Math.sin(angle) * radius };
  });
/**
 * Gives corner points in the same counterclockwise order, and draws nothing.
 */
const box = (width: number, height: number): Point[] => [
  { x: -width / 2, y: -height / 2 },
  { x: width / 2, y: -height / 2 },
  { x: width / 2, y: height / 2 },
  { x: -width / 2, y: height / 2 },
];

/** An iron block with a face: asleep, until it is thrown. */
function block(name: string, outline: readonly Point[], colour: string, place: Point) {
  // The picture is a square around the farthest corner, so its middle is the block's centre
  // whatever the shape. The bar of 250 by 96 needs about 268.
  const size = 2 * Math.max(...outline.map(({ x, y }) => Math.hypot(x, y)));
  const middle = size / 2;
  // Measures from the centre and not from edge to edge: the wedge is 174 high, but gets 2 * 116 =
  // 232, which keeps its centre where the outline has it.
  const reach = (side: 'x' | 'y') => 2 * Math.max(...outline.map((corner) => Math.abs(corner[side])));
  // Pictures count y downwards and the outline upwards, hence the minus. An inset below 1 pulls
  // the corners towards the middle, for the face and the line inside the rim.
  const path = (inset: number) =>
    `M${outline.map(({ x, y }) => `${middle + x * inset} ${middle - y * inset}`).join('L')}Z`;
  const eye = (x: number) => circle(middle + x, middle - 6, 8, '#2d3340');
  const look = drawn(
    name,
    size,
    size,
    shape(path(1), shade(colour)),
    shape(path(0.9), colour),
    line(path(0.78), tint(colour, 0.35), 5),
    eye(-22),
    eye(22),
    line(`M${middle - 10} ${middle + 14}q10 8 20 0`, '#2d3340', 5),
  );
  return solidShape(
    name,
    { ...place, width: reach('x'), height: reach('y') },
    outline,
    { type: 'dynamic', restitution: 0.15 },
    [picture('look', look)],
  );
}

/**
 * Level_980 treats every child of this node as a block with a body, so nothing else belongs in
 * here.
 */
const boxs = node('blocks', {}, [
  block('nut', regular(6, 92), '#9fb0c2', { x: -220, y: -200 }),
  block('block', box(170, 170), '#c3a27e', { x: 20, y: -200 }),
  block('wedge', regular(3, 116, 90), '#8fa3a0', { x: 240, y: -200 }),
  block('bar', box(250, 96), '#b7bfca', { x: -130, y: 60 }),
  block('coin', regular(10, 76), '#d1b26a', { x: 170, y: 60 }),
  block('plate', regular(5, 96, 90), '#a7a0bb', { x: 20, y: 220 }),
]);

export default level({
  words,
  scene: [room({ horizon: -395, wall: tint(colours.cool, 0.72), window: 'none' }), ...toyBoxWalls(), boxs],
  severalFingers: true,
  rules: [Level_980, { boxs, colliderSound: anvil }],
});
