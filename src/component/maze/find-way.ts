import { type Hands, type Move, type Place, stroke, type Tile, TiledMap, wait } from '../../engine';
import { WAY } from './plan';
import { TiledmapMaze } from './tiledmap-maze';

/** Seconds that a finger takes from one corner to the next. */
const PER_CORNER = 0.1;
/** From the middle of one way to that of the next, in tiles. */
const STEP = WAY + 1;
const SIDES = [
  { column: 1, row: 0 },
  { column: -1, row: 0 },
  { column: 0, row: 1 },
  { column: 0, row: -1 },
];

const keyOf = ({ column, row }: Tile): string => `${column},${row}`;

/** The shortest way through a map, as the tiles in the middle of its ways. */
function tilesBetween(map: TiledMap, from: Tile, to: Tile): Tile[] {
  const before = new Map<string, Tile | null>([[keyOf(from), null]]);
  const queue = [from];
  for (const tile of queue) {
    for (const side of SIDES) {
      const wall = { column: tile.column + side.column * 2, row: tile.row + side.row * 2 };
      const next = { column: tile.column + side.column * STEP, row: tile.row + side.row * STEP };
      if (map.at('wall', wall) || before.has(keyOf(next))) continue;
      before.set(keyOf(next), tile);
      queue.push(next);
    }
  }
  const way: Tile[] = [];
  for (let tile: Tile | null | undefined = to; tile; tile = before.get(keyOf(tile))) way.unshift(tile);
  return way;
}

/** Only where the way turns: a finger goes straight in between. */
const turns = (way: readonly Tile[]): Tile[] =>
  way.filter((_, index) => {
    const [before, after] = [way[index - 1], way[index + 1]];
    return !before || !after || (before.row !== after.row && before.column !== after.column);
  });

/** Draws the shortest way from the player to a thing in the maze. */
export const wayTo =
  (goal: string): Move =>
  async (hands: Hands) => {
    const maze = hands.find('maze');
    // Who walks can't be led, and stands on no way's middle.
    await hands.until(() => !hands.find('tmMgr').get(TiledmapMaze).isTween);
    const map = maze.get(TiledMap);
    const tileOf = (name: string) => map.tileAt(hands.find(name).worldPosition);
    const way = turns(tilesBetween(map, tileOf('player'), tileOf(goal)));
    const places = way.map((tile): Place => ({ on: 'maze', ...maze.toLocal(map.placeOf(tile)) }));
    await stroke(places, places.length * PER_CORNER)(hands);
  };

/** Every maze's answer, and what lies nearer. */
export const answer = {
  undecided: 'one sees only at its end whether a way is right',
  // The longest walks take a while.
  solve: [wayTo('target'), wait(1.5)],
  tempting: [wayTo('disturbance')],
};
