/*
 * Puts together a cat in a wet jumper from a drawn body, a jumper that can be rubbed out, dripping
 * water and two ready-made heads. Level_693 measures the jumper; once enough is gone, show() turns
 * off the cloth group and swaps the heads. The body is complete under the jumper, so nothing has
 * to be added when it goes.
 */
import weary from 'noto:crying-cat';
import merry from 'noto:grinning-cat-with-smiling-eyes';
import { level } from '../../component/level';
import { erasable, Tessivo3_Daub } from '../../component/tessivo3';
import { node, picture } from '../../engine';
import { box, colours, drawn, line, oval, room, row, shade, shape, tint } from '../../look';
import { Level_693 } from './level';
import words from './words';

/**
 * Body, paws and tail take their tones from this one colour. The heads are finished pictures and
 * don't follow it.
 */
const FUR = '#fcc21b';
/**
 * The tail comes first and so lies behind the body. The shaded oval is 4 larger and 6 lower than
 * the plain one, which gives a darker lower edge.
 */
const body = drawn(
  'body',
  420,
  380,
  line('M320 310Q410 280 380 170', FUR, 30),
  oval(205, 210, 118, 150, shade(FUR)) + oval(205, 204, 114, 146, FUR),
  oval(205, 230, 66, 92, tint(FUR, 0.5)),
  oval(130, 348, 54, 28, FUR) + oval(280, 348, 54, 28, FUR),
  line('M116 342v16M138 342v16M268 342v16M290 342v16', shade(FUR), 6),
);
const WOOL = colours.blue;
/**
 * Drawn twice, shaded in place and plain 7 units higher, which leaves a dark edge below. One
 * string keeps both copies alike.
 */
const knit = 'M80 30Q150 4 220 30L292 110L258 160L234 138V268Q150 296 66 268V138L42 160L8 110Z';
/**
 * The wave lines start at x 74 and take four steps of 38, so they end at 226, inside the body of
 * the jumper, which is 66 to 234 wide. In SVG, "t" mirrors the last curve, so the arcs go up and
 * down in turn.
 */
const jumper = drawn(
  'jumper',
  300,
  300,
  `${shape(knit, shade(WOOL))}<g transform="translate(0 -7)">${shape(knit, WOOL)}</g>`,
  row(3, (i) => line(`M74 ${110 + i * 54}q19 -18 38 0t38 0t38 0t38 0`, tint(WOOL, 0.45), 9)),
  line('M104 32Q150 52 196 32', tint(WOOL, 0.3), 12),
);
const water = drawn(
  'water',
  340,
  120,
  row(5, (i) => shape(`M${60 + i * 54} ${8 + (i % 2) * 22}q13 20 0 28q-13 -8 0 -28Z`, '#58b9ee')),
  oval(170, 94, 160, 20, 'rgba(88,185,238,.6)'),
  box(90, 88, 60, 6, 'rgba(255,255,255,.6)', 3),
);

/**
 * The common height of body and jumper; the water hangs 200 below it. Moving the cat means moving
 * HEAD as well, which has its own y.
 */
const MIDDLE = -200;
/**
 * Follows neck, sleeves and hem a little inside the edge of the knit, in the picture's 300 by 300
 * units.
 */
const layer = erasable('jumper', jumper, { x: -5, y: MIDDLE }, [
  [84, 34],
  [216, 34],
  [284, 110],
  [256, 148],
  [230, 130],
  [230, 262],
  [70, 262],
  [70, 130],
  [44, 148],
  [16, 110],
]);
const dripping = picture('water', water, { y: MIDDLE - 200 });
/**
 * Water and jumper share a parent, so show() takes both away with one switch.
 */
const cloth = node('cloth', {}, [dripping, layer]);
/**
 * One place and width for both heads, so that the swap changes the expression and nothing else.
 */
const HEAD = { x: 0, y: 34, width: 270 };
const badFace = picture('weary', weary, HEAD);
const goodFace = picture('merry', merry, { ...HEAD, active: false });

/**
 * The heads come after the cloth and cover the collar: 270 wide, a head reaches down to about y
 * -101, while the jumper's picture begins at -50.
 */
export default level({
  words,
  scene: [
    room({ wall: '#f6dcc8', floor: '#b98a64', window: 'right', horizon: -215 }),
    picture('body', body, { y: MIDDLE }),
    cloth,
    badFace,
    goodFace,
  ],
  rules: [Level_693, { d3: layer.get(Tessivo3_Daub), m3: layer, cloth, badFace, goodFace }],
  mark: { x: 240, y: -440 },
});
