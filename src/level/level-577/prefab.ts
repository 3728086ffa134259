/*
 * Lays out eight cones, some stacked, with a counter below them. Level_577 makes the cones
 * draggable, so stacks can be taken apart, and compares the counter with its own answer of 8,
 * which has to match the number of places here.
 */
import { counter } from '../../component/counter';
import { level } from '../../component/level';
import { Label, Layout, node, picture, use } from '../../engine';
import { box, builder, colours, drawn, shade, shape, street } from '../../look';
import { Level_577 } from './level';
import words from './words';

/**
 * The white bands follow the slanting sides, so they must change with the slant. The dark strip
 * comes last to shade the bands as well.
 */
const cone = drawn(
  'cone',
  150,
  170,
  box(0, 142, 150, 26, shade(colours.orange), 10),
  box(0, 136, 150, 24, colours.orange, 10),
  shape('M60 6Q75 -4 90 6L124 140H26Z', colours.orange),
  shape('M50 46H100L108 78H42Z', colours.white),
  shape('M36 100H114L121 130H29Z', colours.white),
  shape('M82 4Q88 4 90 8L124 140H104Z', 'rgba(150,60,0,.16)'),
);

/** Three lie on a heap, and two on another one; from afar that looks like five cones. */
const PLACES = [
  [-240, -60],
  [-240, -44],
  [-240, -28],
  [-70, 60],
  [20, -90],
  [110, 50],
  [110, 66],
  [250, -40],
] as const;

/**
 * The layout stays off until the number is right; then eight cones of 150, overlapping by 74, take
 * 1200 - 518 = 682 and just fit into one row of 690.
 */
const m = node(
  'cones',
  {
    y: -90,
    width: 690,
    height: 370,
    // In one line along the road, so that nobody stands behind them.
    with: [use(Layout, { kind: 'grid', spacingX: -74, paddingTop: 200, enabled: false })],
  },
  PLACES.map(([x, y], index) => picture(`cone${index}`, cone, { x, y })),
);
const keys = counter({ x: 0, y: -360 }, true);
const { reduce, add, confirm, clear, value } = keys;

export default level({
  words,
  scene: [
    street({ horizon: -40, storeys: 1 }),
    builder('worker', {}, { x: -270, y: 50, scale: 0.9 }),
    m,
    keys.scene,
  ],
  mark: { x: 40, y: 165 },
  rules: [Level_577, { reduce, add, confirm, clear, value: value.get(Label), m }],
});
