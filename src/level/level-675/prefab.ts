/*
 * Draws a hedge with a way cut through it and lays plain nodes over it for the drawing component:
 * corners for the border, stops for the path, and a paper for the touches. Level_675 gets the
 * hedgehog, the apple and the hearts, which it changes after a good stroke. The picture follows
 * WAY, but the corners and the middle stops are written out as numbers, so a new WAY means
 * changing those by hand.
 */
import hedgehog from 'noto:hedgehog';
import apple from 'noto:red-apple';
import hearts from 'noto:two-hearts';
import { level } from '../../component/level';
import { Tessivo3_DrawPathCom, Tessivo3_LevelCommon } from '../../component/tessivo3';
import { Drawing, node, picture, Sprite, use } from '../../engine';
import { box, circle, colours, drawn, line, meadow, placed, row, shade, tint } from '../../look';
import { Level_675 } from './level';
import { HALF, WAY } from './path';
import words from './words';

const [WIDTH, HEIGHT, MIDDLE] = [730, 760, -160];
/**
 * Pictures count y downwards from their top left corner, so the start at (-250, -420) becomes 115
 * 640. MIDDLE goes in because the hedge itself is placed that much lower.
 */
const trail = `M${WAY.map(({ x, y }) => `${x + WIDTH / 2} ${HEIGHT / 2 - y + MIDDLE}`).join('L')}`;
/**
 * The pale way is 110 wide, so it shows 3 units more on either side than the border at HALF
 * allows. The darker line under it is 126 wide and leaves a rim of 8.
 */
const hedge = drawn(
  'hedge',
  WIDTH,
  HEIGHT,
  box(0, 10, WIDTH, HEIGHT - 10, shade(colours.green), 50) + box(0, 0, WIDTH, HEIGHT - 16, colours.green, 50),
  row(60, (i) =>
    circle(40 + ((i * 137) % 650), 36 + ((i * 211) % 670), 17, tint(colours.green, i % 2 ? 0.12 : 0.2)),
  ),
  line(trail, shade(colours.green), 2 * HALF + 22),
  line(trail, '#f0dcb0', 2 * HALF + 6),
);

/**
 * Added to the middle of the way, a gives its upper or right edge and b its lower or left one. The
 * border starts at (250, 152) and ends at (250, 48), 50 beyond the last place of WAY.
 */
const [a, b] = [HALF, -HALF];
/** Along its left side back to the start, round it, and along its right side. */
const corners = [
  [250, 100 + a],
  [-250 + b, 100 + a],
  [-250 + b, -160 + b],
  [250 + b, -160 + b],
  [250 + b, -420 + a],
  [-250 + b, -420 + a],
  [-250 + b, -420 + b],
  [250 + a, -420 + b],
  [250 + a, -160 + a],
  [-250 + a, -160 + a],
  [-250 + a, 100 + b],
  [250, 100 + b],
];
const borderNodeListParent = node(
  'border',
  {},
  corners.map(([x, y], index) => node(`corner${index}`, { x, y })),
);
/** Between the corners: those may be cut. */
const stops = [
  WAY[0],
  { x: 0, y: -420 },
  { x: 250, y: -290 },
  { x: 0, y: -160 },
  { x: -250, y: -30 },
  WAY[5],
];
const pathNodeListParent = node(
  'path',
  {},
  stops.map((place, index) => node(`stop${index}`, place)),
);
const pen = node('pen', { with: [use(Drawing, { lineWidth: 14, strokeColor: colours.orange })] });
const touchNode = node('paper', { width: 750, height: 1200 });

/**
 * The picture looks to the left, so it is mirrored for the first leg, which runs to the right; the
 * level sets the same -1 when it starts to run.
 */
const role = picture('hedgehog', hedgehog, { ...WAY[0], width: 104, scaleX: -1 });
const banSprite = picture('joy', hearts, { x: WAY[5].x + 10, y: WAY[5].y + 88, width: 76, active: false });
const food = picture('apple', apple, { x: WAY[5].x + 20, y: WAY[5].y, width: 90 });

/**
 * The pen comes after the apple and before the hedgehog, so the line runs over the one and under
 * the other. The paper is last, on top of them.
 */
export default level({
  words,
  scene: [
    meadow({ horizon: 190 }),
    picture('hedge', hedge, { y: MIDDLE }),
    food,
    pen,
    borderNodeListParent,
    pathNodeListParent,
    role,
    banSprite,
    touchNode,
  ],
  mark: { x: 200, y: -290 },
  with: [
    use(Tessivo3_LevelCommon),
    use(Tessivo3_DrawPathCom, {
      drawPen: pen.get(Drawing),
      pathNodeListParent,
      borderNodeListParent,
      touchNode,
    }),
  ],
  rules: [
    Level_675,
    {
      role: role.get(Sprite),
      role_happy: drawn('loaded', 128, 128, placed(hedgehog, 64, 64, 128), placed(apple, 78, 22, 52, 18)),
      banSprite: banSprite.get(Sprite),
      apple: food,
    },
  ],
});
