import { type NodeData, node, type Picture, picture, prefab, Sprite, use } from '../../engine';
import type { LevelWords } from '../../language/text';
import { box, circle, drawn, line, oval, shade, shape } from '../../look';
import { type LevelScene, level } from '../level';
import { FlowFreeBallNode } from './ball';
import { FlowFreeBoardNode, SCALES } from './board';
import { FlowFreeBase } from './flow-free';
import { FlowFreeLineNode, THICK } from './line';
import { FlowFreeTouchImgNode } from './paint';

/** From one cell to the next, before the board is fitted to the screen. */
const CELL = 141;
/** The middle of the board on the screen, whatever its number of cells. */
const MIDDLE = { x: 0, y: -142 };
/** From the corner of the board's space to its cells, and how far the board reaches beyond these. */
const [LEFT, TOP, EDGE] = [16.5, 79.5, 14];

const WHITE = '#ffffff';

const cellPicture = drawn('cell', CELL, CELL, box(5, 5, CELL - 10, CELL - 10, 'rgba(255,255,255,.1)', 18));
const border = drawn('border', 4, CELL, box(0, 0, 4, CELL, 'rgba(255,255,255,.24)'));
const paint = drawn('paint', CELL, CELL, box(0, 0, CELL, CELL, 'rgba(255,255,255,.26)'));
const light = drawn('light', CELL, CELL, box(12, 12, CELL - 24, CELL - 24, 'rgba(255,255,255,.7)', 22));
const joint = drawn('joint', THICK, THICK, circle(THICK / 2, THICK / 2, THICK / 2, WHITE));
const upright = drawn('upright', THICK, CELL + THICK, box(0, 0, THICK, CELL + THICK, WHITE, THICK / 2));
const flat = drawn('flat', CELL + THICK, THICK, box(0, 0, CELL + THICK, THICK, WHITE, THICK / 2));
const finger = drawn('finger', 190, 190, circle(95, 95, 95, 'rgba(255,255,255,.45)'));

/** A round fellow, in white and greys: he takes on any colour. */
const fellow = drawn(
  'fellow',
  118,
  118,
  circle(59, 59, 59, '#c4c4c4'),
  circle(59, 55, 55, WHITE),
  oval(40, 24, 16, 8, '#ffffff'),
);
const INK = '#2d2430';
const asleep = drawn(
  'asleep',
  118,
  118,
  line('M28 54Q38 62 48 54M70 54Q80 62 90 54', INK, 6),
  oval(59, 77, 6, 5, INK),
);
const awake = drawn(
  'awake',
  118,
  118,
  circle(38, 50, 12, WHITE) + circle(80, 50, 12, WHITE) + circle(39, 51, 8, INK) + circle(79, 51, 8, INK),
  circle(42, 47, 3, WHITE) + circle(82, 47, 3, WHITE),
  shape('M42 70H76Q74 90 59 90T42 70Z', INK) + oval(59, 84, 8, 5, '#ff8a8a'),
);

/** What so many cells in each direction lie on. */
function ground(cells: number, colour: string): Picture {
  const [side, corner] = [cells * CELL + 2 * EDGE, 6 * cells];
  const thick = 2 * cells;
  return drawn(
    'ground',
    side,
    side + thick,
    box(0, thick, side, side, shade(colour), corner),
    box(0, 0, side, side, colour, corner),
  );
}

/** A board with so many cells in each direction, and nothing on it yet. */
function boardPrefab(cells: number, colour: string) {
  const sides = [0, 90].map((angle) =>
    picture(`side${angle}`, border, { angle, x: angle ? 0 : -CELL / 2, y: angle ? CELL / 2 : 0 }),
  );
  const boardItemNode = picture('cell', cellPicture, {}, sides);
  const imgBallNode = picture('imgBall', fellow);
  const face = picture('face', asleep);
  const ballNode = node(
    'ball',
    { with: [use(FlowFreeBallNode, { imgBallNode, face: face.get(Sprite), asleep, awake })] },
    [imgBallNode, face],
  );
  const layoutNode = node('layout', {}, [boardItemNode, ballNode]);

  const imgTouchNode = picture('paint', paint);
  const forgottenNode = picture('forgotten', light);
  const paints = { imgTouchNode, forgottenNode };
  const touches = node('touches', { with: [use(FlowFreeTouchImgNode, paints)] }, Object.values(paints));

  const end = THICK / 2 / (CELL + THICK);
  const pieces = {
    upLineItemNode: picture('up', upright, { anchorY: end }),
    rightLineItemNode: picture('right', flat, { anchorX: end }),
    turnItemNode: picture('turn', joint),
  };
  const lines = node('lines', { with: [use(FlowFreeLineNode, pieces)] }, Object.values(pieces));

  const curTouchImgNode = picture('finger', finger);
  const [scale, half] = [SCALES[cells], (cells * CELL) / 2];
  const corner = { x: MIDDLE.x - (half + LEFT) * scale, y: MIDDLE.y + (half + TOP) * scale };
  const size = { width: 2 * (half + LEFT), height: 2 * half + TOP + LEFT };
  const boardBg = node('boardBg', { ...corner, ...size, anchorX: 0, anchorY: 1 }, [
    picture('ground', ground(cells, colour), { x: LEFT - EDGE, y: EDGE - TOP, anchorX: 0, anchorY: 1 }),
    touches,
    lines,
    layoutNode,
    curTouchImgNode,
  ]);
  const rules = use(FlowFreeBoardNode, {
    curTouchImgNode,
    boardBg,
    layoutNode,
    boardItemNode,
    ballNode,
    lineNodeScript: lines.get(FlowFreeLineNode),
    touchImgNodeScript: touches.get(FlowFreeTouchImgNode),
  });
  return prefab(node('BoardNode', { width: 750, height: 1100, with: [rules] }, [boardBg]));
}

interface FlowLevel {
  words: LevelWords;
  place: NodeData;
  /** The colour of the board. */
  colour: string;
  /** The row of its table, and the rows and columns that it has there. */
  baseId: number;
  cells: number;
}

/** A level whose board is a row of the table, as wide as it is high. */
export function flowLevel({ words, place, colour, baseId, cells }: FlowLevel): LevelScene {
  return level({
    words,
    scene: [place],
    rules: [FlowFreeBase, { boardPrefab: boardPrefab(cells, colour), baseId }],
    mark: { x: 0, y: -535 },
  });
}
