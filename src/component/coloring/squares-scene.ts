import {
  add,
  Drawing,
  drag,
  type Move,
  middleOf,
  type NodeData,
  node,
  type Picture,
  type Point,
  PolygonCollider,
  picture,
  type Sprite,
  subtract,
  touch,
  use,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import { card, colours, greyed } from '../../look';
import { sparkle, tap } from '../../sound';
import { type LevelScene, level } from '../level';
import { PolygonMask } from '../polygon-mask';
import { SearchGlass } from '../search-glass';
import { TouchSound } from '../touch-sound';
import { glassOf, rectangle, together } from './boards';
import { ColoringFollowItem } from './follow-item';
import { SquaresLevel } from './level';
import { Adsorbent, CELL, ColoringSquare } from './squares';

const SIDE = 5 * CELL;
/** The picture's lower left corner. */
const CORNER = { x: -SIDE / 2, y: -402 };

type Cell = readonly [column: number, row: number];

/** Row by row from the top, a letter for each board: "AAABB AAABB ..." */
function boardsOf(map: string): Map<string, Cell[]> {
  const boards = new Map<string, Cell[]>();
  for (const [down, line] of map.split(' ').entries())
    for (const [column, letter] of [...line].entries())
      boards.set(letter, [...(boards.get(letter) ?? []), [column, 4 - down]]);
  return new Map([...boards].sort());
}

const cornerOf = (cells: readonly Cell[]): Cell => [
  Math.min(...cells.map(([column]) => column)),
  Math.min(...cells.map(([, row]) => row)),
];

/** Walks round the cells with the board on the left hand, from the board's lower left corner. */
function outlineOf(cells: readonly Cell[]): Point[] {
  const [left, bottom] = cornerOf(cells);
  const has = (x: number, y: number) => cells.some(([column, row]) => column === x && row === y);
  const next = new Map<string, string>();
  const join = (...ends: [number, number, number, number]) =>
    next.set(`${ends[0]} ${ends[1]}`, `${ends[2]} ${ends[3]}`);
  for (const [x, y] of cells) {
    if (!has(x, y - 1)) join(x, y, x + 1, y);
    if (!has(x + 1, y)) join(x + 1, y, x + 1, y + 1);
    if (!has(x, y + 1)) join(x + 1, y + 1, x, y + 1);
    if (!has(x - 1, y)) join(x, y + 1, x, y);
  }
  const [first] = next.keys();
  const corners = [first];
  for (let corner = next.get(first)!; corner !== first; corner = next.get(corner)!) corners.push(corner);
  return corners.map((corner) => {
    const [x, y] = corner.split(' ').map(Number);
    return { x: (x - left) * CELL, y: (y - bottom) * CELL };
  });
}

const homeOf = (cells: readonly Cell[]): Point => {
  const [column, row] = cornerOf(cells);
  return { x: CORNER.x + column * CELL, y: CORNER.y + row * CELL };
};

interface SquarePuzzle {
  words: LevelWords;
  ground: NodeData<Sprite>;
  /** 654 wide and high. */
  coloured: Picture;
  /** Which cells make a board, row by row. */
  map: string;
  /** Where the boards lie at first, by their lower left corners, in the order of the letters. */
  found: readonly Point[];
  colours: readonly string[];
}

const ORIGIN = { anchorX: 0, anchorY: 0 };

/** A board's outline from its lower left corner, and its size. */
function shapeOf(cells: readonly Cell[]) {
  const outline = outlineOf(cells);
  const size = {
    width: Math.max(...outline.map(({ x }) => x)),
    height: Math.max(...outline.map(({ y }) => y)),
  };
  return { outline, size };
}

/** A board's rim and glass, over all pictures. */
function rimOf(cells: readonly Cell[], index: number, at: Point, colour: string): NodeData {
  const { outline, size } = shapeOf(cells);
  const fromMiddle = outline.map(({ x, y }) => ({ x: x - size.width / 2, y: y - size.height / 2 }));
  const glass = glassOf({ x: 0, y: 0, ...size, colour, outline: fromMiddle });
  const drawnLine = [
    use(PolygonCollider, { points: outline, enabled: false }),
    use(Drawing, { strokeColor: colour }),
    use(ColoringFollowItem),
  ];
  return picture(`rim${index}`, glass, { ...ORIGIN, ...at, ...size, with: drawnLine });
}

/** A board through which one sees the picture's colours. */
function boardOf(
  cells: readonly Cell[],
  index: number,
  at: Point,
  coloured: Picture,
  rim: NodeData,
): NodeData {
  const { outline, size } = shapeOf(cells);
  const seen = picture('colours', coloured, ORIGIN);
  const parts = [
    use(PolygonCollider, { points: outline, enabled: false }),
    use(PolygonMask),
    use(Adsorbent),
    use(SearchGlass, { seen: [seen], rim: [rim] }),
    use(TouchSound, { clickSound: tap }),
  ];
  return node(String(index), { ...ORIGIN, ...at, ...size, with: parts }, [seen]);
}

/** Takes a board by a cell that can be seen, and lays it where another one, or it itself, belongs. */
const bring =
  (index: number, home: Point): Move =>
  async (hands) => {
    const board = hands.find(`boards/${index}`);
    const middles = board.children.filter(({ name }) => name === 'item').map((item) => item.worldPosition);
    const grip = middles.find((point) => touch.takerAt(point) === board) ?? middles[0];
    const way = subtract(home, board.position);
    const { x, y } = subtract(grip, middleOf(board));
    await drag({ on: `boards/${index}`, x, y }, add(hands.root.toLocal(grip), way), 0.6)(hands);
  };

/** A grey picture, and boards of squares that bring its colours back. */
export function squarePuzzle({ words, ground, coloured, map, found, colours: rims }: SquarePuzzle): {
  scene: LevelScene;
  answer: { solve: Move[]; tempting: Move[] };
} {
  const boards = [...boardsOf(map).values()];
  const followNode = node(
    'rims',
    {},
    boards.map((cells, index) => rimOf(cells, index, found[index], rims[index])),
  );
  const colorBoardNode = node(
    'boards',
    {},
    boards.map((cells, index) => boardOf(cells, index, found[index], coloured, followNode.children[index])),
  );
  // Only the inside of each cell is looked at: a board that lies nearly in place covers it.
  const middles = Array.from({ length: 25 }, (_, cell) =>
    rectangle((0.25 + (cell % 5)) * CELL, (0.25 + Math.floor(cell / 5)) * CELL, CELL / 2, CELL / 2),
  );
  const area = node(
    'area',
    { ...CORNER, with: [use(PolygonCollider, { points: together(...middles), enabled: false })] },
    [picture('faded', greyed(coloured), ORIGIN)],
  );
  const adsorbentNode = node('grid', { ...CORNER, ...ORIGIN, width: SIDE, height: SIDE });
  const finished = picture('finished', coloured, { ...CORNER, ...ORIGIN, opacity: 0 });
  const kind = use(ColoringSquare, {
    colorBoardNode,
    followNode,
    adsorbentNode,
    colorAreaPolygonCollider: area.get(PolygonCollider),
    debugDistance: CELL / 3,
  });
  const homes = boards.map(homeOf);
  const last = boards.length - 1;
  return {
    scene: level({
      words,
      scene: [
        ground,
        picture('paper', card(SIDE + 30, SIDE + 30, colours.white, 20), { y: CORNER.y + SIDE / 2 }),
        area,
        adsorbentNode,
        colorBoardNode,
        finished,
        followNode,
      ],
      mark: { x: 0, y: -500 },
      rules: [SquaresLevel, { endWordNode: finished, doneSound: sparkle }],
      with: [kind],
    }),
    answer: {
      // The one on top first.
      solve: homes.map((home, index) => bring(index, home)).reverse(),
      tempting: [bring(last, homes[0]), bring(last - 1, homes[last - 1])],
    },
  };
}
