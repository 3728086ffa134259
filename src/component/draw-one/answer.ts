import { type Hands, type Move, type Place, stroke } from '../../engine';
import { coveringWay } from './cover';
import { DrawOneGame } from './game';
import type { MapData } from './map';

/** Seconds from one cell to the next. */
const PER_CELL = 0.05;

/** Draws a way over the board as it was at first. */
const draw =
  (wayOn: (data: MapData) => readonly number[]): Move =>
  async (hands: Hands) => {
    const board = hands.find('LineLayer');
    const game = hands.find('game').get(DrawOneGame);
    const { scale } = hands.find('game');
    const places = wayOn(game.mapData).map((cell): Place => {
      const { x, y } = game.middleOf(cell);
      return { on: board.name, x: x * scale, y: y * scale };
    });
    // The line begins anew under the walker.
    const old = game.drawnPieces.map((piece) => hands.changes(piece, { opacity: 0 }));
    await Promise.all([stroke(places, places.length * PER_CELL)(hands), ...old]);
  };

/** Takes the shortest covering way; or stops one coin short of it. */
export const answer: { solve: Move[]; tempting: Move[] } = {
  solve: [draw((data) => coveringWay(data) ?? [])],
  tempting: [draw((data) => coveringWay(data)?.slice(0, -1) ?? [])],
};
