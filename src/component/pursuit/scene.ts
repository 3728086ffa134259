import { type NodeData, node, type Picture, picture } from '../../engine';
import { drawn } from '../../look';
import { type BoardRow, places } from './boards';

/** Spots are drawn in pictures of this size, their middle at `x` and `y`: above it there is room for who stands there. */
export const SPOT = { width: 150, height: 186, x: 75, y: 125 };

/** How a board looks. */
export interface BoardLook {
  spot: Picture;
  /** Draws the lines between the spots, given as an SVG path. */
  lines: (d: string) => string;
}

/** The lines of a board as one picture, whose middle is the level's (0, 0). */
function linesPicture(board: BoardRow, draw: BoardLook['lines']): Picture {
  const [width, height] = [750, 1300];
  const spots = places.get(board)!;
  const d = spots.flatMap((from, index) =>
    board.mapData[index]
      .filter((other) => other > index)
      .map((other) => {
        const to = spots[other];
        return `M${from.x + width / 2} ${height / 2 - from.y}L${to.x + width / 2} ${height / 2 - to.y}`;
      }),
  );
  return drawn('lines', width, height, draw(d.join('')));
}

/** A board as it stands in a scene. */
export function boardOf(board: BoardRow, { spot, lines }: BoardLook) {
  const spots = places.get(board)!.map((place, index): NodeData => {
    const anchors = { anchorX: SPOT.x / SPOT.width, anchorY: 1 - SPOT.y / SPOT.height };
    return picture(String(index), spot, { ...place, ...anchors });
  });
  const lidRoot = node('lidRoot', {}, spots);
  return { lines: picture('lines', linesPicture(board, lines)), lidRoot };
}
