/*
 * Builds the scales: a node at the pivot carries the beam and two pans, with three melons on the
 * left and two pineapples on the right. The beam picture slopes by 11 degrees inside that node, so
 * the node itself starts at 0, which is also what TILT holds for this load. Level229 turns the
 * node and the pans in opposite directions, which keeps the pans upright.
 */
import dizzy from 'noto:confounded-face';
import melon from 'noto:melon';
import pineapple from 'noto:pineapple';
import relieved from 'noto:relieved-face';
import { level } from '../../component/level';
import { TouchDragger } from '../../component/touch-dragger';
import { type NodeData, node, type Picture, picture, Sprite, use } from '../../engine';
import { box, circle, colours, drawn, kitchen, line, shade, shape, tint, WORKTOP } from '../../look';
import { Level229 } from './level';
import words from './words';

/** The beam hangs down on the left at first. The pans hang from its ends, and stay upright. */
const ARM = 215;
const SLOPE = (11 * Math.PI) / 180;
/**
 * The right end, about 211 across and 41 up; the left end has both signs turned.
 */
const END = { x: ARM * Math.cos(SLOPE), y: ARM * Math.sin(SLOPE) };
const PIVOT = { x: 0, y: 205 };

/**
 * The knobs sit at 20 and 450, which is twice ARM apart, so the pans hang from their centres.
 */
const beam = drawn(
  'beam',
  2 * ARM + 40,
  60,
  box(0, 18, 2 * ARM + 40, 24, colours.warm, 12),
  box(0, 18, 2 * ARM + 40, 9, tint(colours.warm, 0.4), 5),
  circle(20, 30, 17, shade(colours.warm)),
  circle(2 * ARM + 20, 30, 17, shade(colours.warm)),
);
const PAN = { width: 290, height: 270 };
const pan = drawn(
  'pan',
  PAN.width,
  PAN.height,
  line('M145 4L16 218M145 4L274 218', shade(colours.warm), 5),
  shape('M0 214H290Q270 266 145 266Q20 266 0 214Z', colours.warm),
  shape('M0 214H290L284 228H6Z', tint(colours.warm, 0.4)),
);
const post = drawn(
  'post',
  300,
  560,
  box(132, 30, 36, 480, colours.warm, 10),
  box(132, 30, 13, 480, tint(colours.warm, 0.4), 8),
  shape('M40 556Q46 500 150 496Q254 500 260 556Z', shade(colours.warm)),
);

/** Side by side on the plate, from the middle of a pan's upper edge. */
const loaded = (name: string, frame: Picture, places: readonly number[]): NodeData[] =>
  places.map((x, index) =>
    picture(`${name}${index}`, frame, { x, y: -190, width: 94, with: [use(TouchDragger)] }),
  );
/**
 * Named pear but showing pineapples. The answers and the test find them by these names, so a new
 * name has to be changed there too.
 */
const pears = loaded('pear', pineapple, [-58, 58]);
const melons = loaded('melon', melon, [-92, 0, 92]);
/**
 * The plate has to be the first child: Level229 compares a thing that is let go with children[0],
 * and takes a pan with a single child as empty.
 */
const hanging = (name: string, side: number, load: readonly NodeData[]) =>
  node(name, { x: side * END.x, y: side * END.y }, [
    picture(`${name}-plate`, pan, { y: -PAN.height / 2 }),
    ...load,
  ]);
const left = hanging('left', -1, melons);
const right = hanging('right', 1, pears);
const scales = node('scales', PIVOT, [picture('beam', beam, { angle: 11 }), left, right]);
/**
 * Stands outside the scales node, so it stays upright while the beam turns.
 */
const face = picture('face', dizzy, { ...PIVOT, width: 124 });

export default level({
  words,
  scene: [
    kitchen({ horizon: -330, cupboards: '#8cb8d9', wall: '#eef3e2' }),
    picture('post', post, { x: PIVOT.x, y: -330 + WORKTOP + 270 - 30 }),
    scales,
    face,
  ],
  rules: [
    Level229,
    {
      btn1: pears[0],
      btn2: pears[1],
      btn3: melons[0],
      btn4: melons[1],
      btn5: melons[2],
      scaleNode: scales,
      scaleLeft: left,
      scaleRight: right,
      face: face.get(Sprite),
      relieved,
    },
  ],
  mark: { x: 0, y: -420 },
});
