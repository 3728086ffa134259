import { type NodeData, node, type Picture, picture, use } from '../../engine';
import { at, box, drawn, line, row, shade, tint } from '../../look';
import { Chess, ChessType } from './chess';
import { CELL, EXIT_ROW, MAP_WIDTH, placesOf } from './map';

/** The letter of the piece that wants out. */
export const PRISONER = 'm';

/** The inner side of the board, and how thick its wall is. */
const [FIELD, WALL] = [6 * CELL, 34];
/** How far the way out leads beyond the field: to the edge of the screen. */
const EXIT = 75;

export interface BoardLook {
  /** What the pieces lie on, and the wall round them. */
  ground: string;
  wall: string;
  /** A piece that lies flat, so many cells long. `index` counts those of its length, so that they differ. */
  piece: (length: number, index: number) => Picture;
  prisoner: Picture;
}

/** The same from above, turned to stand upright. */
const upright = ({ name, width, height, svg }: Picture): Picture =>
  drawn(`${name}-upright`, height, width, at(height, 0, svg, 1, 90));

/** The field in its wall, with a way out on the right. */
function tray({ ground, wall }: BoardLook): Picture {
  const side = FIELD + 2 * WALL;
  const door = WALL + (EXIT_ROW - 1) * CELL;
  const path = WALL + FIELD - 20;
  return drawn(
    'tray',
    side + EXIT - WALL,
    side + 10,
    box(0, 10, side, side, shade(shade(wall)), 40),
    box(0, 0, side, side, wall, 40),
    box(34, 8, side - 68, 8, tint(wall, 0.35), 4),
    box(WALL - 8, WALL - 8, FIELD + 16, FIELD + 16, shade(wall), 18),
    box(path, door - 8, EXIT + 20, CELL + 16, shade(wall)),
    box(WALL, WALL, FIELD, FIELD, ground, 12),
    box(path, door, EXIT + 20, CELL, ground),
    row(36, (i) =>
      box(
        WALL + 6 + (i % 6) * CELL,
        WALL + 6 + Math.floor(i / 6) * CELL,
        CELL - 12,
        CELL - 12,
        tint(ground, 0.22),
        16,
      ),
    ),
    row(2, (i) => line(`M${path + 34 + i * 24} ${door + 32}l16 18l-16 18`, shade(ground), 9)),
  );
}

/** A board whose pieces are written as six rows of six letters. */
export function board(layout: readonly string[], look: BoardLook, top: number) {
  const drawnSoFar = new Map<number, number>();
  const pieces = placesOf(layout).map(({ letter, ...place }) => {
    const { leftX, leftY, lengthX, lengthY } = place;
    const length = Math.max(lengthX, lengthY);
    const index = drawnSoFar.get(length) ?? 0;
    if (letter !== PRISONER) drawnSoFar.set(length, index + 1);
    const isFlat = lengthY === 1;
    const flat = letter === PRISONER ? look.prisoner : look.piece(length, index);
    const chessType = isFlat ? ChessType.Horizontal : ChessType.Vertical;
    return picture(letter, isFlat ? flat : upright(flat), {
      x: leftX * CELL,
      y: -leftY * CELL,
      anchorX: 0,
      anchorY: 1,
      with: [use(Chess, { chessType, ...place })],
    });
  });
  const size = MAP_WIDTH * CELL;
  const corner = { x: -size / 2, y: top + CELL, anchorX: 0, anchorY: 1 };
  const touchNode: NodeData = node('pieces', { ...corner, width: size, height: size }, pieces);
  const ground = picture('tray', tray(look), {
    x: -FIELD / 2 - WALL,
    y: top + WALL,
    anchorX: 0,
    anchorY: 1,
  });
  return { ground, touchNode };
}
